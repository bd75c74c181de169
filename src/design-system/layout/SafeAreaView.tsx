import { HeaderShownContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type Edge = 'top' | 'right' | 'bottom' | 'left';

interface SafeAreaViewProps extends ViewProps {
  /** The edges of the display that it reaches: all, or below a header all but the upper one. */
  edges?: readonly Edge[];
}

export const allEdges: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

/**
 * Keeps its content clear of the notch and the system's bars. The package has a view of this name too, but on an iPhone that one
 * finds no insets in a screen that lies over another: the way out of it would lie under the clock.
 */
export function SafeAreaView({ edges = allEdges, style, ...rest }: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const isBelowHeader = useContext(HeaderShownContext);
  const inset = (edge: Edge) => (edges.includes(edge) && !(edge === 'top' && isBelowHeader) ? insets[edge] : 0);

  const own = StyleSheet.flatten(style ?? {}) as Record<string, number | undefined>;
  const { padding = 0, paddingVertical = padding, paddingHorizontal = padding } = own;
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  const { paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal } = own;
  const clear = {
    paddingTop: paddingTop + inset('top'),
    paddingRight: paddingRight + inset('right'),
    paddingBottom: paddingBottom + inset('bottom'),
    paddingLeft: paddingLeft + inset('left'),
  };
  return <View {...rest} style={[style, clear]} />;
}
