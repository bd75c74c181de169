import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import signedUp from '@/assets/images/onboarding/signed-up.svg';
import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import type { OnboardingNavigation } from './onboardingStack';

/** All is done: the physiotherapist will now book the first call. */
export default function RegistrationCompleteScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  useDisabledAndroidBackButton();

  return (
    <View testID="physioOutro" style={styles.page}>
      <StickyFooterLayout
        header={<WidePicture source={signedUp} />}
        headerSafeArea
        footer={
          <StandardButton
            translate="TRANSLATION.ONBOARDING.PHYSIO_OUTRO.BUTTON"
            onPress={() => navigation.push('PlanBuilding')}
            style={Shadows.button}
            testID="continueButton"
          />
        }
      >
        <View style={styles.content}>
          <CheckmarkBadge />
          <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.PHYSIO_OUTRO.HEADER" style={styles.text} />
          <Body translate="TRANSLATION.ONBOARDING.PHYSIO_OUTRO.BODY" style={styles.text} />
        </View>
      </StickyFooterLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    ...readingColumn,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingScale.md,
    paddingVertical: SpacingScale.lg,
  },
  text: { textAlign: 'center' },
});
