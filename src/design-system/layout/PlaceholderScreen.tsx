import { useNavigation, useNavigationState } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { StandardButton } from '../buttons/StandardButton';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { PlaceholderNotice } from './PlaceholderNotice';

/** Stands where a screen is still to be built: says so, and leads back. */
export default function PlaceholderScreen() {
  const navigation = useNavigation();
  const hasWayBack = useNavigationState(({ index }) => index > 0);
  return (
    <SafeAreaView style={styles.page}>
      <PlaceholderNotice />
      {hasWayBack && <StandardButton translate="TRANSLATION.CLOSE" onPress={() => navigation.goBack()} testID="placeholderBack" />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: SpacingScale.lg, backgroundColor: Colors.white },
});
