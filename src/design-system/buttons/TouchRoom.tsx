import { View } from 'react-native';

/** Lets a small control be pressed a little beside its edge, in browsers too, where `hitSlop` does nothing. */
export function TouchRoom({ x = 0, y = 0 }: { x?: number; y?: number }) {
  return <View style={{ position: 'absolute', top: -y, bottom: -y, left: -x, right: -x }} />;
}
