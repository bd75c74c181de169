import { held, useHeld } from '@/platform/held';

import { textLocale, translate } from './translate';

// A new function for each language: what was drawn with the former one is drawn again.
const current = held(translate);
textLocale.subscribe(() => current.set(translate.bind(null) as typeof translate));

/** `translate` for components and hooks. */
export const useTranslate = () => useHeld(current);
