import type { ReactElement, RefObject } from 'react';
import type { View } from 'react-native';

/** Stands around a scroll view in which something can be dragged. */
export interface HoldableScrollProps {
  children: ReactElement<{ scrollEnabled?: boolean }>;
}

/**
 * While the element is held, the page around it neither scrolls along nor takes the finger away. Where the first touch already holds it,
 * return true from the responder's grant as well: Android then leaves it the finger at once, however long the page takes to rest.
 */
export type UseHeldScroll = (element: RefObject<View | null>, isHeld: boolean) => void;
