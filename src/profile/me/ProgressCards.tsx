import { useNavigation } from '@react-navigation/native';
import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useCurrentWeekStats } from '@/activities/queries';
import { useActivities } from '@/core/activities/activitiesContext';
import { useHealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { go, push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { getUserPrimaryJoint, isFeatureFlagEnabled, isUserActiveSelfCare } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';

import { GoalCard } from '../goals/GoalCard';
import { currentGoal } from '../goals/goal';
import { ActivityCard } from './ActivityCard';
import { AppointmentsCard } from './AppointmentsCard';
import { FunctionReportCard, PainReportCard } from './ReportCards';
import { TreatmentPlanCard } from './TreatmentPlanCard';
import { isLibraryLocked, showLibraryLocked } from './activityLibrary';
import { cardState } from './cardState';
import { useGoalFulfilled } from './useGoalFulfilled';
import { useProfileInfo } from './useProfileInfo';
import type { Section } from './useSectionViews';

/** The functional tests of these joints are reported as a figure. */
const withFunctionReports = ['hip', 'knee', 'lower_back'];
/** Before this week patients are asked whether they have given their treatment time enough. */
const timeToSwitch = 12;

interface ProgressCardsProps {
  /** Told where each card stands. */
  onLayout: (section: Section, event: LayoutChangeEvent) => void;
}

/** What the patient in treatment has done, wants to reach and has reached. */
export function ProgressCards({ onLayout }: ProgressCardsProps) {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const user = useUser();
  const { currentActivities } = useActivities();
  const { isLoaded, loadRepository } = useHealthQuestionsContext();
  const weekStats = useCurrentWeekStats();
  const protocolWeek = useCurrentProtocolWeek();
  const weekNumber = protocolWeek.data?.week_number;
  const info = useProfileInfo();
  const { goals, painReports, functionReports } = info;
  useRefetchOnFocus(weekStats, goals, painReports, functionReports);

  const primaryJoint = getUserPrimaryJoint(user);
  const goal = useMemo(
    () => currentGoal(goals.data, painReports.data, functionReports.data),
    [goals.data, painReports.data, functionReports.data],
  );
  useGoalFulfilled(goal, info, weekNumber);

  /** A chart waits for its goal, but not for one that fails to come. */
  const goalIsLate = goals.isPending && goals.failureCount === 0;
  const reportState = (reports: typeof painReports) => {
    const state = cardState(reports);
    return { ...state, loading: state.loading || goalIsLate };
  };

  function openLibrary() {
    if (isLibraryLocked(user, currentActivities)) return showLibraryLocked(navigation);
    analytics.track(AnalyticEvents.ACTIVITY_LIBRARY.VIEWED, { location: AnalyticEvents.ACTIVITY_LIBRARY.LOCATION_MY_PAGE });
    go(navigation, 'ActivityLibrary');
  }

  function editGoal() {
    analytics.track(AnalyticEvents.MY_PAGE.GOAL.UPDATE);
    go(navigation, 'UpdateGoal', {
      goalId: goal?.id,
      painValue: goal?.pain ?? undefined,
      functionValue: goal?.functionality?.toString(),
      goalDescription: goal?.free_text || undefined,
    });
  }

  async function switchTreatment() {
    try {
      if (!isLoaded) await loadRepository(true);
    } catch (error) {
      return escalateError(error);
    }
    if (!navigation.isFocused()) return; // the patient has gone on to another tab meanwhile
    analytics.track(AnalyticEvents.TREATMENT_SWICHING.INITIATED, { location: 'my_page' });
    if (weekNumber !== undefined && weekNumber < timeToSwitch) push(navigation, 'TSTimeToSwitchConfirmation');
    else push(navigation, 'KvPremium', { screen: 'TSHealthQuestions', params: { analyticsParams: { questionName: 'SEEK_HELP_FOR' } } });
  }

  const section = (name: Section, card: ReactNode) => <View onLayout={event => onLayout(name, event)}>{card}</View>;

  return (
    <View style={styles.column}>
      <AppointmentsCard />
      {isFeatureFlagEnabled(user, 'TREATMENT_SWITCHING_ENABLED') &&
        section('treatmentPlan', <TreatmentPlanCard onChange={switchTreatment} />)}
      {section(
        'activity',
        <ActivityCard
          {...cardState(weekStats, protocolWeek)}
          statistics={weekStats.data}
          weekNumber={weekNumber}
          isPaused={user.treatment_pause?.currently_active ?? false}
          onPressActivityLibrary={openLibrary}
        />,
      )}
      {section(
        'goal',
        <GoalCard
          {...cardState(goals, painReports, functionReports)}
          goal={goal}
          primaryJoint={primaryJoint}
          isActiveSelfCare={isUserActiveSelfCare(user)}
          onUpdate={editGoal}
        />,
      )}
      {section('pain', <PainReportCard {...reportState(painReports)} goal={goal} reports={painReports.data} primaryJoint={primaryJoint} />)}
      {primaryJoint &&
        withFunctionReports.includes(primaryJoint.location) &&
        section('function', <FunctionReportCard {...reportState(functionReports)} goal={goal} reports={functionReports.data} />)}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: DefaultScreenPadding } });
