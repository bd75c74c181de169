import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { ActivityIntroPage } from '@/design-system/activity-headers/ActivityIntroPage';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';

import { useAttestationContext, type AttestationStack } from './attestationContext';

/** Why the patient is asked. */
export function AttestationIntro({ navigation }: NativeStackScreenProps<AttestationStack, 'Intro'>) {
  const { intro } = useAttestationContext().activityConfiguration.layout;
  return (
    <ActivityIntroPage activityType="attestation_form" heading={intro.header} body={intro.body}>
      <StandardButton
        translate="TRANSLATION.ATTESTATION.CONTINUE"
        rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
        onPress={() => navigation.navigate('UnderCareQuestion')}
      />
    </ActivityIntroPage>
  );
}
