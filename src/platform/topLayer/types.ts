import type { ReactNode } from 'react';

/** Draws its children above all screens. Touches beside them reach what lies below. */
export type TopLayerComponent = (props: { children: ReactNode }) => ReactNode;
