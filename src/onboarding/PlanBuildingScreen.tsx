import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import planBuilding from '@/assets/animations/plan-building.json';
import { useHardwareBack } from '@/core/device/useHardwareBack';
import { useProgress } from '@/design-system/content/useProgress';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H3 } from '@/design-system/typography/H3';
import { VectorAnimation } from '@/platform/vectorAnimation';

import type { OnboardingNavigation } from './onboardingStack';

/** The plan takes shape. Then the app opens, and nothing leads back. */
export default function PlanBuildingScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const openApp = useCallback(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Main' }] })), [navigation]);
  const progress = useProgress({ duration: 5000, onEnd: openApp });

  // Who presses back has seen enough.
  useHardwareBack(
    useCallback(() => {
      openApp();
      return true;
    }, [openApp]),
  );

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
