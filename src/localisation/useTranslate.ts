import { useSyncExternalStore } from 'react';

import { onLanguageChange } from './languageChange';
import { translate } from './translate';

type Translate = typeof translate;

// A new function for each language: what was drawn with the former one is drawn again.
let current: Translate = translate;
onLanguageChange(() => {
  current = translate.bind(null) as Translate;
});

/** `translate` for components and hooks. */
export const useTranslate = (): Translate =>
  useSyncExternalStore(
    onLanguageChange,
    () => current,
    () => current,
  );
