import { View } from 'react-native';

import { SpacingScale } from '../tokens/spacing';

/** Room between the items of a row. */
export function HorizontalSpace({ size = SpacingScale.md }: { size?: number }) {
  return <View style={{ width: size }} />;
}
