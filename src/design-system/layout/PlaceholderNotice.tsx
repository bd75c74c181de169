import { StyleSheet, View } from 'react-native';

import { useAppConfig } from '@/core/root/contexts';
import { languageCode } from '@/localisation/locales';

import { Body } from '../typography/Body';

const notice: Record<string, string> = {
  sv: 'Den här delen av appen är inte klar än.',
  fr: 'Cette partie de l’application n’est pas encore prête.',
  es: 'Esta parte de la aplicación aún no está lista.',
};

/** Says that something is still to be built. */
export function PlaceholderNotice() {
  const { locale } = useAppConfig();
  return (
    <View style={styles.text}>
      <Body style={styles.centred}>{notice[languageCode(locale)] ?? 'This part of the app is not ready yet.'}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
