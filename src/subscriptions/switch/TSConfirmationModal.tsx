import type { StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import summit from '@/assets/images/subscriptions/summit.svg';
import { useHardwareBack } from '@/core/device/useHardwareBack';
import { useRootActions } from '@/core/root/actions';
import { useApi } from '@/core/server/useApi';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { usePressGuard } from '@/design-system/buttons/usePressGuard';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** Welcomes the patient to the treatment of another joint, and starts the app anew with it. */
export default function TSConfirmationModal({ route }: StaticScreenProps<{ mostPainfulJoint: string }>) {
  const { mostPainfulJoint } = route.params;
  const { api, escalateError } = useApi();
  const { refreshUserAndResetNavigation } = useRootActions();

  const showNewPlan = usePressGuard(async () => {
    try {
      await refreshUserAndResetNavigation(api);
    } catch (error) {
      escalateError(error, null); // the next press tries again
    }
  });
  // Nothing leads back to the former plan.
  useHardwareBack(
    useCallback(() => {
      void showNewPlan(undefined);
      return true;
    }, [showNewPlan]),
  );

  return (
    <StickyFooterLayout
      footer={<CTAButton translationKey="TRANSLATION.OK" onPress={showNewPlan} testID="TSConfirmationButton" style={styles.button} />}
    >
      <View style={styles.page}>
        <Image source={summit} contentFit="contain" aria-hidden style={styles.picture} />
        <H3
          aria-level={1}
          translate="TRANSLATION.PROFILE.ME.CARE_LOOP.CONFIRMATION_HEADER"
          translateParams={{ mostPainfulJoint }}
          style={styles.centred}
        />
        <Body translate="TRANSLATION.PROFILE.ME.CARE_LOOP.CONFIRMATION_BODY" style={styles.centred} />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, flexGrow: 1, justifyContent: 'center', gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  picture: { width: '100%', height: 180, marginBottom: SpacingScale.md },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
