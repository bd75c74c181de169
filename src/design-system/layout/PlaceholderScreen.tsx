import { useNavigation, useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAppConfig } from '@/core/root/contexts';
import { languageCode } from '@/localisation/locales';

import { StandardButton } from '../buttons/StandardButton';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';

const notice: Record<string, string> = {
  sv: 'Den här delen av appen är inte klar än.',
  fr: 'Cette partie de l’application n’est pas encore prête.',
  es: 'Esta parte de la aplicación aún no está lista.',
};

/** Stands where a screen is still to be built: says so, and leads back. */
export default function PlaceholderScreen() {
  const navigation = useNavigation();
  const hasWayBack = useNavigationState(({ index }) => index > 0);
  const { locale } = useAppConfig();
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.text}>
        <Body style={styles.centred}>{notice[languageCode(locale)] ?? 'This part of the app is not ready yet.'}</Body>
      </View>
      {hasWayBack && <StandardButton translate="TRANSLATION.CLOSE" onPress={() => navigation.goBack()} testID="placeholderBack" />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: SpacingScale.lg, backgroundColor: Colors.white },
  text: { flex: 1, justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
