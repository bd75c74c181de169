import type { ReactNode, RefAttributes } from 'react';
import type { ScrollViewProps } from 'react-native';

type Settings = Pick<ScrollViewProps, 'testID' | 'contentContainerStyle' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps'>;

export interface UpwardScrollerProps extends Settings {
  /** Told after every move and every change of size while less than two of its heights lie above what is in view. */
  onNearStart: () => void;
  /** Told after every move. */
  onMove: () => void;
  /** Stands above the rows, and may come and go. */
  header: ReactNode;
  children: ReactNode;
}

export interface UpwardScrollerHandle {
  /** Is there at once. */
  scrollToEnd(): void;
}

/** Opens at its end, follows it while it is in view, and otherwise leaves in place what is read, whatever is added above. */
export type UpwardScrollerComponent = (props: UpwardScrollerProps & RefAttributes<UpwardScrollerHandle>) => ReactNode;
