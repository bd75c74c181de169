import { StatusBar } from 'expo-status-bar';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { useAppConfig } from '@/core/root/contexts';
import { timeout } from '@/core/timeout';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { Locked } from '@/design-system/forms/Locked';
import { PageIndicator } from '@/design-system/guided/PageIndicator';
import { TitleBar, titleBarHeight } from '@/design-system/guided/TitleBar';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { HoldableScroll } from '@/platform/heldScroll';

import { useHealthReport } from '../healthReportContext';
import { NotDoneYet, SaveButton } from '../kit/Footer';
import { HealthVASForm } from '../kit/HealthVASForm';
import { HealthVASInfo } from '../kit/HealthVASInfo';
import { Section } from '../kit/Section';
import { useQuestionForm } from '../kit/useQuestionForm';
import { CompleteForm } from './CompleteForm';
import { Consent } from './Consent';
import type { LongReport } from './longReport';
import { useConsents } from './useConsents';
import { useSteps } from './useSteps';

/** The steps of a long report. It keeps all answers until they have been saved, so that a failed save loses none of them. */
export function ReportForm({ report }: { report: LongReport }) {
  const { steps, type, analyticsScreenName, onStepShown, Offer } = report;
  const { activity, weekNumber, routeKey } = useHealthReport();
  const joint = getUserPrimaryJoint(useUser());
  const { market } = useAppConfig();
  const { top, bottom } = useSafeAreaInsets();
  const completeActivity = useCompleteActivity(routeKey);
  const page = useRef<ScrollView>(null);
  const [form, onUpdateForm, forgetAnswers] = useQuestionForm(activity.id);
  const consents = useConsents();
  const { step, visit, wasLeft, validationVisible, forward, back, forget, close } = useSteps(steps.length, activity.id, forgetEntries);
  const showLoading = useIsCompleting({ id: activity.id, type });

  function forgetEntries() {
    forgetAnswers();
    consents.forget();
  }
  useEffect(() => onStepShown?.(step), [step, onStepShown]);

  const current = steps[step - 1];
  if (!current) throw new Error(`This report has no step ${step}`);
  const { heading, content } = current;
  // Kept from answer to answer, so that an answer redraws only its own question.
  const rows = useMemo(
    () => (joint && typeof content === 'function' ? content({ report: report.name, joint, market }) : []),
    [content, joint, market, report.name],
  );

  function onNext(valid: boolean) {
    if (forward(valid)) page.current?.scrollTo({ y: 0, animated: true });
  }

  async function save() {
    if (!joint || showLoading) return; // the patient may have gone back and forth meanwhile
    const isSaved = await completeActivity({
      activity: { id: activity.id, type },
      body: report.cleanReport(form.selections, joint),
      async save(send) {
        const saves = [timeout(500), consents.save(), send()];
        await Promise.allSettled(saves); // when one fails, wait for the other: Today then shows whether the report has arrived
        return Promise.all(saves);
      },
      tracking: { activity_id: activity.id, activity_type: report.trackedType, week_number: weekNumber },
      analyticsScreenName,
    });
    if (isSaved) forget();
  }

  async function quickComplete() {
    if (!joint && report.name === 'followUp') return; // the first report goes out empty then
    const { sampleReports } = await import('../developer/sampleReports');
    await completeActivity({
      activity: { id: activity.id, type },
      body: sampleReports[report.name][joint?.location ?? ''] ?? {},
      save: send => Promise.all([timeout(500), send()]),
      tracking: null,
      analyticsScreenName,
    });
  }

  const end = (valid: boolean) =>
    valid ? (
      <>
        {Offer && <Offer form={form} />}
        {consents.data.showConsent && <Consent {...consents} />}
        <SaveButton loading={showLoading} onPress={save} />
      </>
    ) : (
      <NotDoneYet />
    );

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <TitleBar testID={`titleBar-${heading}`} header={heading} step={visit} back={back} close={close} />
      <HoldableScroll>
        <KeyboardAwareScrollView
          ref={page}
          testID="scrollViewHealthForm"
          style={styles.fill}
          contentContainerStyle={[styles.content, { paddingTop: top + titleBarHeight, paddingBottom: bottom + SpacingScale.md }]}
        >
          <PageIndicator currentStep={step} totalSteps={steps.length} />
          <Locked key={visit} when={showLoading} testID={joint && current.testID?.(joint)}>
            {step === 1 && <CompleteForm complete={quickComplete} />}
            {content === 'aboutScale' && <HealthVASInfo onNext={onNext} />}
            {content === 'scale' && <HealthVASForm {...{ form, onUpdateForm, onNext }} />}
            {typeof content === 'function' && (
              <Section {...{ rows, form, onUpdateForm, onNext, validationVisible }} userWentBack={current.offersNextAgain && wasLeft}>
                {step === steps.length ? end : undefined}
              </Section>
            )}
          </Locked>
        </KeyboardAwareScrollView>
      </HoldableScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  fill: { flex: 1 },
  content: { ...readingColumn, flexGrow: 1 },
});
