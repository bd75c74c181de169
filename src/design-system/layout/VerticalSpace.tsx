import { View } from 'react-native';

import { SpacingScale } from '../tokens/spacing';

/** Room between the items of a column. */
export function VerticalSpace({ size = SpacingScale.md }: { size?: number }) {
  return <View style={{ height: size }} />;
}
