import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import type { Insurer } from '@/core/insurance/insurers';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { useWhileOpen } from '@/core/useWhileOpen';
import { plainEntry } from '@/core/validation/plainEntry';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Locked } from '@/design-system/forms/Locked';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H2 } from '@/design-system/typography/H2';

import { CoverageInput } from './CoverageInput';
import type { CoverageEntry, CoverageStack, CoverageType } from './coverageStack';
import { PersonalInformationCard } from './PersonalInformationCard';
import { useCoverageCheck } from './useCoverageCheck';
import { useInsurerOnRecord } from './useInsurerOnRecord';

interface Entries {
  /** Null: the patient has emptied the field. */
  chosen: Partial<Record<CoverageType, Insurer | null>>;
  memberIds: Record<CoverageType, string>;
  hasSecond: boolean;
}
const nothing: Entries = { chosen: {}, memberIds: { Primary: '', Secondary: '' }, hasSecond: false };

/** Asks for the patient's health plan and checks what it pays. */
export function CoverageIntroScreen({ navigation, route }: NativeStackScreenProps<CoverageStack, 'CoverageIntro'>) {
  const { activity, healthPlan, coverageType } = route.params ?? {};
  const { escalateError } = useApi();
  const whileOpen = useWhileOpen();
  const checkCoverage = useCoverageCheck(activity);
  const onRecord = useInsurerOnRecord();
  const [{ chosen, memberIds, hasSecond }, setEntries, forget] = useKeptState('coverage', nothing);
  const [showValidation, setShowValidation] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const { paddingBottom } = useScreenPadding();
  useDisabledAndroidBackButton();

  useEffect(() => analytics.track(AnalyticEvents.COVERAGE.COVERAGE_INTRO_SCREEN_VIEWED), []);

  const change = (type: CoverageType, plan: Insurer | null) => setEntries(held => ({ ...held, chosen: { ...held.chosen, [type]: plan } }));
  const [taken, setTaken] = useState<typeof route.params>();
  if (route.params !== taken) {
    setTaken(route.params);
    if (healthPlan && coverageType) change(coverageType, healthPlan);
  }

  const plans = { Primary: chosen.Primary === undefined ? onRecord : chosen.Primary, Secondary: chosen.Secondary };
  const entryOf = (type: CoverageType): CoverageEntry | undefined => {
    const plan = plans[type];
    const memberId = plainEntry(memberIds[type]);
    return plan && memberId ? { healthPlan: plan, memberId } : undefined;
  };
  const primary = entryOf('Primary');
  const secondary = hasSecond ? entryOf('Secondary') : undefined;
  const isComplete = Boolean(primary && (secondary || !hasSecond));

  async function check() {
    if (!primary || !isComplete) return setShowValidation(true);
    setChecking(true);
    try {
      const page = await whileOpen(checkCoverage(primary, secondary));
      if (page) {
        // The other pages lead back here with the entries kept: to correct them after an error, or because nothing was sent yet.
        if (page[0] === 'Confirmation' || page[0] === 'TrialIntro') forget();
        navigation.dispatch(StackActions.push(page[0], page[1]));
      }
    } catch (error) {
      escalateError(error);
    }
    setChecking(false);
  }

  const input = (type: CoverageType) => (
    <CoverageInput
      coverageType={type}
      healthPlan={plans[type] ?? null}
      memberId={memberIds[type]}
      showValidation={showValidation}
      onChooseHealthPlan={() => navigation.push('HealthPlanSelection', { coverageType: type })}
      onClearHealthPlan={() => change(type, null)}
      onChangeMemberId={memberId => setEntries(held => ({ ...held, memberIds: { ...held.memberIds, [type]: memberId } }))}
    />
  );

  return (
    <KeyboardAwareScrollView testID="coverageIntro" style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <H2 translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.TITLE" />
      <Locked when={isChecking} style={styles.entries}>
        <PersonalInformationCard onEdit={() => navigation.push('EditPersonalInformation')} />
        {input('Primary')}
        {hasSecond && input('Secondary')}
        <TextButton
          translate={`TRANSLATION.COVERAGE_ACTIVITY.INTRO.${hasSecond ? 'REMOVE' : 'ADD'}_SECONDARY_COVERAGE`}
          dangerous={hasSecond}
          onPress={() => setEntries(held => ({ ...held, hasSecond: !hasSecond }))}
        />
        <TextButton
          translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.NO_HEALTH_PLAN_CTA"
          style={styles.none}
          onPress={() =>
            navigation.push('TrialIntro', {
              activity,
              healthPlan: { state: 'NO_HEALTH_PLAN' },
              analyticsParams: { label: 'NO_HEALTH_PLAN' },
            })
          }
        />
      </Locked>
      <SubmitButton translationKey="TRANSLATION.TEXT_LESSON.CONTINUE" icon="arrow" isComplete={isComplete} onPress={check} />
      {isChecking && <BodySmall translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.CHECKING" aria-live="polite" style={styles.centred} />}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.lg, paddingTop: SpacingScale.sm, paddingHorizontal: SpacingScale.md },
  entries: { gap: SpacingScale.lg },
  none: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
});
