import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { go } from '@/core/navigation/go';
import { TextButton } from '@/design-system/buttons/TextButton';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { setting } from '@/platform/settings';

/** Leads to the developers' pages, in builds made for them. */
export function DebugLink() {
  const navigation = useNavigation();
  if (setting('DEBUG_INFO') !== 'true') return null;
  return (
    <View style={styles.corner}>
      <TextButton onPress={() => go(navigation, 'Debug')}>Debug</TextButton>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', left: 0, bottom: 0, padding: SpacingScale.md, paddingLeft: SpacingScale.xl },
});
