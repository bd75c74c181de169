import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';

import type { TopRoutes } from '@/core/navigation/routes';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyLong } from '@/design-system/typography/BodyLong';
import { H3 } from '@/design-system/typography/H3';

/** Slides over the lower half of the screen and explains what the patient is waiting for. */
export default function WaitingForTreatmentSheet({ route }: NativeStackScreenProps<TopRoutes, 'WaitingForTreatment'>) {
  const close = usePopOwnRoute();
  return (
    <BottomSheet label="TRANSLATION.WAITING_FOR_TREATMENT.INFO_TITLE" height={0.5} onClose={close}>
      <ScrollView contentContainerStyle={styles.words}>
        <H3 translate="TRANSLATION.WAITING_FOR_TREATMENT.INFO_TITLE" />
        <BodyLong translate="TRANSLATION.WAITING_FOR_TREATMENT.INFO" translateParams={{ name: route.params.physioName }} />
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <CTAButton translationKey="TRANSLATION.OK" onPress={close} style={styles.button} />
      </SafeAreaView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  words: { gap: SpacingScale.sm2, paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.md },
  footer: { paddingHorizontal: SpacingScale.md, paddingBottom: SpacingScale.md },
  button: { flexGrow: 1, maxWidth: '100%' },
});
