import { StyleSheet, View } from 'react-native';

import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { TextButton } from '@/design-system/buttons/TextButton';

/** Saves developers the wait. */
export function DebugSkipButton({ onPress }: { onPress: () => void }) {
  const isShown = useShowDeveloperTools();
  if (!isShown) return null;
  return (
    <View style={styles.place}>
      <TextButton onPress={onPress}>Skip</TextButton>
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', bottom: 100, alignSelf: 'center' } });
