import type { Unsubscribe } from '@/platform/types';

const listeners = new Set<() => void>();

/** Tells the screens that stand that their words and dates are now another language's. */
export const languageChanged = () => listeners.forEach(listener => listener());

export function onLanguageChange(listener: () => void): Unsubscribe {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
