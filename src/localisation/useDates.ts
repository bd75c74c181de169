import { useSyncExternalStore } from 'react';

import formatter from './dates';
import { onLanguageChange } from './languageChange';

// A new record for each language: dates that were drawn with the former one are drawn again.
let current = formatter;
onLanguageChange(() => {
  current = { ...formatter };
});

/** The date formatters for components and hooks. */
export const useDates = () =>
  useSyncExternalStore(
    onLanguageChange,
    () => current,
    () => current,
  );
