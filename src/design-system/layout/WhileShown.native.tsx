import type { ReactNode } from 'react';

/** Phones leave a hidden screen its size and its effects. */
export const WhileShown = ({ children }: { children: ReactNode }) => children;
