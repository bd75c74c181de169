import type { ReactNode } from 'react';

/** Draws its children above all screens. Touches beside them reach what lies below. */
export type TopLayerComponent = (props: { children: ReactNode }) => ReactNode;

/** Lays what the layer shows also above the date wheel and the windows of the platform that are open in a browser. */
export type RaiseTopLayer = () => void;
