import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import formatter, { createDates } from './dates';
import { languageChanged, onLanguageChange } from './languageChange';

let current = formatter;
onLanguageChange(() => {
  current = createDates();
});

// After a journey an appointment would otherwise stand there with the former place's time.
const offsetNow = () => new Date().getTimezoneOffset();
let offset = offsetNow();
AppState.addEventListener('change', () => {
  if (offset === offsetNow()) return;
  offset = offsetNow();
  languageChanged();
});

/** The date formatters for components and hooks. */
export const useDates = () =>
  useSyncExternalStore(
    onLanguageChange,
    () => current,
    () => current,
  );
