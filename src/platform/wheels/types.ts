import type { ReactElement } from 'react';

export interface DateWheelProps {
  /** "YYYY-MM-DD", as `min` and `max`. */
  value: string;
  min: string;
  max: string;
  /** Names the months, and says whether they come first. */
  locale: string;
  onChange(value: string): void;
  testID?: string;
}

export interface TimeWheelProps {
  /** "HH:mm", whatever clock the patient sees. */
  value: string;
  onChange(value: string): void;
  testID?: string;
}

/** Drawn in place; every turn reports. The texts never shift by a time zone. */
export type DateWheelComponent = (props: DateWheelProps) => ReactElement;
export type TimeWheelComponent = (props: TimeWheelProps) => ReactElement;

/** Does what a press is for: at once, or with the value at which a wheel stops that still turns. */
export type OnceAtRest = (act: (stoppedAt?: string) => void) => void | Promise<void>;
