import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import planBuilding from '@/assets/animations/plan-building.json';
import { useHardwareBack } from '@/core/device/useHardwareBack';
import { useApi } from '@/core/server/useApi';
import { hasUserCompletedOnboarding } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { usePressGuard } from '@/design-system/buttons/usePressGuard';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { useProgress } from '@/design-system/content/useProgress';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H3 } from '@/design-system/typography/H3';
import { VectorAnimation } from '@/platform/vectorAnimation';

import type { OnboardingNavigation } from './onboardingStack';
import { useOnboarding } from './useOnboarding';

/** An animation of the plan being built. Then the app opens, without a way back. */
export default function PlanBuildingScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const user = useUser();
  const { welcomePatient } = useOnboarding();
  const { escalateError } = useApi();
  const [hasFailed, setHasFailed] = useState(false);

  async function openApp() {
    try {
      if (!hasUserCompletedOnboarding(user)) await welcomePatient();
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Main' }] }));
    } catch (error) {
      escalateError(error, null); // told in place of the animation
      setHasFailed(true);
    }
  }
  const openAppOnce = usePressGuard(openApp);
  const progress = useProgress({ duration: 5000, onEnd: () => void openAppOnce(undefined) });

  // The back button skips the animation.
  useHardwareBack(
    useCallback(() => {
      void openAppOnce(undefined);
      return true;
    }, [openAppOnce]),
  );

  if (hasFailed) return <LoadFailed onRetry={openApp} />;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <VectorAnimation source={planBuilding} progress={progress} style={styles.animation} />
      <H3 aria-level={1} role="heading" translate="TRANSLATION.ONBOARDING.PLAN_BUILDING.TITLE" style={styles.title} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 300, height: 300 },
  title: { textAlign: 'center', marginHorizontal: SpacingScale.xxl, marginBottom: SpacingScale.md },
});
