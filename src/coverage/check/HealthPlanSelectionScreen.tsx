import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import type { Insurer } from '@/core/insurance/insurers';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { LoadingView } from '@/design-system/content/LoadingView';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { readingColumn } from '@/design-system/tokens/widths';

import { InsurerList } from '../parts/InsurerList';
import { InsurerSearch } from '../parts/InsurerSearch';
import { useInsurers } from '../parts/useInsurers';
import type { CoverageStack } from './coverageStack';

/** Lets the patient find their insurer among all that the service knows, and takes it back to the form. */
export function HealthPlanSelectionScreen({ navigation, route }: NativeStackScreenProps<CoverageStack, 'HealthPlanSelection'>) {
  const { coverageType } = route.params;
  const { escalateError } = useApi();
  const { data: insurers = [], error, isPending } = useInsurers();
  const [query, setQuery] = useState('');
  const searchInput = useRef<TextInput>(null);
  useFocusEffect(useCallback(() => searchInput.current?.focus(), []));

  const tell = useEffectEvent((failure: Error) => {
    Keyboard.dismiss();
    escalateError(failure);
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  function select(healthPlan: Insurer) {
    analytics.track(AnalyticEvents.COVERAGE.HEALTH_PLAN_SELECTED, { label: healthPlan.name || null });
    navigation.popTo('CoverageIntro', { healthPlan, coverageType }, { merge: true });
  }

  return (
    <View style={styles.page}>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.header}>
        <NavigationBar translateTitle="TRANSLATION.COVERAGE_ACTIVITY.HEALTH_PLAN_SELECTION.HEADER_TITLE" />
        <InsurerSearch ref={searchInput} value={query} onChangeText={setQuery} onCancel={() => navigation.goBack()} />
      </SafeAreaView>
      <View style={styles.list}>
        <LoadingView loading={isPending}>
          <InsurerList insurers={insurers} search={query} onPress={select} />
        </LoadingView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: { zIndex: 1, backgroundColor: Colors.white, ...Shadows.titleBar },
  list: { ...readingColumn, flex: 1 },
});
