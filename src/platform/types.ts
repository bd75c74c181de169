/** Ends a subscription; calling it again does no harm. */
export type Unsubscribe = () => void;
