import { View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';

/** Room between the items of a column. */
export function VerticalSpace({ size = SpacingScale.md }: { size?: number }) {
  return <View style={{ height: size }} />;
}
