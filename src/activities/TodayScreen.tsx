import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import nothingToday from '@/assets/images/today/nothing-today.svg';
import { useActivities } from '@/core/activities/activitiesContext';
import type { Activity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import { useCurrentAppointments } from '@/core/appointments/queries';
import { useIsOffline } from '@/core/device/useIsOffline';
import { push } from '@/core/navigation/go';
import { BadgeManager } from '@/core/push/badgeManager';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useCurrentProtocolWeek, useCurrentWeekAndDay } from '@/core/treatment/protocolWeek';
import { getUserPrimaryJoint, getUserMarket } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { LoadingView, type LoadingMessage } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { useGroups } from '@/groups/queries';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';

import { ActivityItem } from './cards/ActivityItem';
import { GroupsActivityCard } from './cards/GroupsActivityCard';
import { Invitation } from './cards/Invitation';
import { ActivityHeader } from './header/ActivityHeader';
import { EndTreatmentHeader } from './header/EndTreatmentHeader';
import { TodayPopUps } from './popups/TodayPopUps';
import { ActivitiesOffline } from './today/ActivitiesOffline';
import { MissedActivityContainer } from './today/MissedActivityContainer';
import type { TodayProps } from './today/navigation';
import { hasPaymentLock, isDayCompleted, isDone, lastUnlocked, visibleActivities } from './today/todayRules';
import { useHidesHeadsUp } from './today/useHidesHeadsUp';
import { useProgressAnalytics } from './today/useProgressAnalytics';
import { useRequestedActivity } from './today/useRequestedActivity';
import { useTodayReload } from './today/useTodayReload';

const waitingMessages: readonly LoadingMessage[] = [
  { translateMessage: 'TRANSLATION.LOADING.SHORTER_DELAY', displayAfter: 2000 },
  { translateMessage: 'TRANSLATION.LOADING.LONGER_DELAY', displayAfter: 5000 },
];

/** The patient's day: what the plan asks of them today, and how far they have come. */
export default function TodayScreen(props: TodayProps) {
  const { navigation, route } = props;
  const user = useUser();
  const { onboarding } = useAppConfig();
  const { currentActivities, fetchFailed, fetchActivities } = useActivities();
  const { onPressActivityItem } = useActivityActions();
  const { waitingForWebHook } = useSelfCareContext();
  const { showGroupsActivity } = useGroups();
  const isOffline = useIsOffline();
  const isFocused = useIsFocused();
  useTodayReload(navigation, isOffline);
  const protocolWeek = useCurrentProtocolWeek();
  const { currentWeek, currentDay } = useCurrentWeekAndDay(protocolWeek.data);
  const { data: appointments } = useCurrentAppointments();
  const hidesHeadsUp = useHidesHeadsUp(currentActivities, isFocused);
  const [appointmentCancelled, setAppointmentCancelled] = useState(false);
  if (route.params?.isAppointmentCancelled && !appointmentCancelled) setAppointmentCancelled(true);

  const meetsAtClinic = appointments?.[0]?.mode === 'physical';
  const lists = useMemo(
    () =>
      currentActivities && {
        ...currentActivities,
        activities: visibleActivities(currentActivities.activities, { hidesHeadsUp, meetsAtClinic }),
      },
    [currentActivities, hidesHeadsUp, meetsAtClinic],
  );
  const activities = lists?.activities ?? [];
  const missed = lists?.yesterdays_exercises ?? [];
  const exercises = lists?.todays_exercises;
  const isEmpty = lists !== null && Object.values(lists).every(list => list.length === 0);
  const dayCompleted = lists !== null && isDayCompleted(lists);
  const isPaymentLocked = hasPaymentLock(getUserMarket(user), activities);
  // Until the week is loaded, a patient in the introduction counts as being in week 0.
  const orderedWeek = protocolWeek.isPending && user.state === 'in_introduction' ? 0 : currentWeek;
  const lastOpen = lastUnlocked(activities, orderedWeek, onboarding.weekZeroUnlocked);
  const primaryJoint = getUserPrimaryJoint(user);
  const hasEnded = user.state === 'treatment_ended';
  const cannotLoad = !lists && !hasEnded && (isOffline || fetchFailed);
  const Failure = isOffline ? ActivitiesOffline : LoadFailed;

  useProgressAnalytics(dayCompleted, currentWeek, currentDay);
  useRequestedActivity(props, lists?.activities);

  const weekFailureTold = useRef(false);
  useEffect(() => {
    if (!protocolWeek.isLoadingError) weekFailureTold.current = false;
    // Told once, if there is no week at all. Not over another screen, nor over the page that already says that nothing can be loaded.
    if (!protocolWeek.isLoadingError || cannotLoad || !isFocused || weekFailureTold.current) return;
    weekFailureTold.current = true;
    push(navigation, 'Error', {
      translateHeader: 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER',
      translateMessage: 'TRANSLATION.ERROR_MESSAGES.DEFAULT',
    });
  }, [protocolWeek.isLoadingError, cannotLoad, isFocused, navigation]);
  useEffect(() => {
    if (currentWeek === 1 && currentDay === 1) analytics.track(AnalyticEvents.ONBOARDING.WEEK1_DAY1_VIEWED);
  }, [currentWeek, currentDay]);
  useEffect(() => BadgeManager.getInstance().updateBadgeWithActivities(user, exercises), [user, exercises]);

  async function retry() {
    if (protocolWeek.isError) void protocolWeek.refetch();
    await fetchActivities();
  }

  const card = (activity: Activity, locked: boolean, selfcarePolling = false) => (
    <ActivityItem key={activity.id} activity={activity} onPress={onPressActivityItem} locked={locked} selfcarePolling={selfcarePolling} />
  );

  function content() {
    if (isOffline) return <ActivitiesOffline />;
    if (hasEnded) return <EndTreatmentHeader navigation={navigation} patientName={user.preferred_name || user.first_name} />;
    return (
      <ScrollView testID="activitiesList" contentContainerStyle={styles.list}>
        <ActivityHeader
          data={{
            day: currentDay,
            week: currentWeek,
            dayCompleted,
            alerts: user.account_alerts ?? [],
            notifyUpdateCoverage: currentWeek !== 0 && activities.some(activity => activity.type === 'subscription' && !isDone(activity)),
            treatmentPause: user.treatment_pause,
            appointmentCancelled,
            currentAppointment: appointments?.[0] ?? null,
          }}
          selfCareLocked={isPaymentLocked}
          selfCareActivityPresent={activities.some(({ type }) => type === 'self_care_activation' || type === 'update_payment_method')}
          navigation={navigation}
        />
        <View style={styles.column}>
          {activities.map((activity, index) => card(activity, isPaymentLocked || index > lastOpen, waitingForWebHook))}
          {missed.length > 0 && (
            <MissedActivityContainer activities={missed} onPressActivity={onPressActivityItem} locked={isPaymentLocked} />
          )}
          {exercises?.map(activity => card(activity, isPaymentLocked))}
          {lists?.health_questionnaires.map(activity => card(activity, isPaymentLocked))}
          <Invitation week={currentWeek} day={currentDay} />
          {showGroupsActivity && <GroupsActivityCard />}
          {isEmpty && <Image source={nothingToday} contentFit="contain" aria-hidden style={styles.empty} />}
        </View>
      </ScrollView>
    );
  }

  return (
    <View testID="activityListTab" style={styles.page}>
      <TransparentStatusBar />
      <TodayPopUps navigation={navigation} week={currentWeek} day={currentDay} dayCompleted={dayCompleted} primaryJoint={primaryJoint} />
      {cannotLoad ? (
        <Failure onRetry={retry} />
      ) : (
        <LoadingView loading={!lists && !hasEnded} message={waitingMessages}>
          {content()}
        </LoadingView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._5 },
  list: { paddingBottom: SpacingScale.md },
  empty: { alignSelf: 'center', width: 320, height: 240, marginTop: SpacingScale.xl },
  column: { ...readingColumn },
});
