import { createListeners } from '@/platform/listeners';

const listeners = createListeners();

/** Tells the screens that stand that their words and dates are now another language's, or their times another place's. */
export const languageChanged = () => listeners.tell();

export const onLanguageChange = listeners.add;
