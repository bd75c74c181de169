import type { ReactNode } from 'react';

/** Phones leave a hidden screen its size. */
export const WhileShown = ({ children }: { children: ReactNode }) => children;
