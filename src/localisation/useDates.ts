import { AppState } from 'react-native';

import { held, useHeld } from '@/platform/held';

import formatter, { createDates } from './dates';
import { timeLocale } from './timeLocale';

const current = held(formatter);
const drawAnew = () => current.set(createDates());
timeLocale.subscribe(drawAnew);

// After a journey an appointment would otherwise stand there with the former place's time.
const offsetNow = () => new Date().getTimezoneOffset();
let offset = offsetNow();
AppState.addEventListener('change', () => {
  if (offset === offsetNow()) return;
  offset = offsetNow();
  drawAnew();
});

/** The date formatters for components and hooks. */
export const useDates = () => useHeld(current);
