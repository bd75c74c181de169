import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useActivities } from '@/core/activities/activitiesContext';
import type { Appointment } from '@/core/appointments/appointment';
import { go, type Navigation } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import type { TreatmentPause } from '@/core/user/user';
import { useUser } from '@/core/user/useUser';
import { TextButton } from '@/design-system/buttons/TextButton';
import { HTML } from '@/design-system/content/HTML';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';
import { TypographyStyles, TypographyType } from '@/design-system/typography/TypographyStyles';
import { TodayTools } from '@/developer/routes';
import { useTranslate } from '@/localisation/useTranslate';
import { setting } from '@/platform/settings';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { hasGuidedCare } from '@/core/subscriptions/subscription';

import { AlertArea } from '../alerts/AlertArea';
import { dayCounts } from './dayCounts';
import { EndTreatmentAlert } from './EndTreatmentAlert';
import { besideSun, Sky } from './Sky';
import { todayHeaders } from './todayHeaders';
import { TopCard } from './TopCard';
import { UsTrialCounter } from './UsTrialCounter';

interface TodayHeaderData {
  day?: number;
  week?: number;
  dayCompleted: boolean;
  alerts?: readonly string[];
  notifyUpdateCoverage: boolean;
  treatmentPause: TreatmentPause | null;
  appointmentCancelled: boolean;
  currentAppointment: Appointment | null;
}

interface ActivityHeaderProps {
  data: TodayHeaderData;
  /** An open payment holds everything else back. */
  selfCareLocked?: boolean;
  selfCareActivityPresent: boolean;
  navigation: Navigation;
}

/** The top of Today: a greeting, where the day stands, what comes next, and below it what needs attention. */
export function ActivityHeader({ data, selfCareLocked = false, selfCareActivityPresent, navigation }: ActivityHeaderProps) {
  const { day, week, dayCompleted, alerts = [] } = data;
  const user = useUser();
  const { market } = useAppConfig();
  const { currentActivities } = useActivities();
  const { isActiveSelfcare, selfCareSubscription, planState } = useSelfCareContext();
  const translate = useTranslate();
  const [trialExpired, setTrialExpired] = useState(false);

  const { stripe_subscription_status: subscription, in_self_care: inSelfCare, end_treatment_at: endsAt } = user.patient_profile;
  const isWaitingForCustomTreatment = user.current_course_strategy === 'custom' && user.state === 'in_introduction';
  const counts = dayCounts(currentActivities);
  const { header, subHeader, subHeaderExtra, subHeaderParam } = todayHeaders({
    ...counts,
    state: user.state,
    week,
    day,
    alerts,
    dayCompleted,
    stripeSubscription: subscription,
    inSelfCare,
    isWaitingForCustomTreatment,
  });
  const summary = [
    translate(subHeader, { activities: subHeaderParam }),
    translate(subHeaderExtra, { activities: counts.missedExercisesTodo }),
  ];
  const offersGuidedCare = isActiveSelfcare && !hasGuidedCare(selfCareSubscription);
  const hasEnded = planState === 'none' && (subscription === 'incomplete_expired' || subscription === 'canceled');

  const openGuidedCare = () =>
    go(navigation, 'KvPremium', {
      screen: 'GuidedCareAbout',
      params: { location: 'Today', analyticsParams: { location: 'Today' } },
    });

  return (
    <View style={styles.header}>
      <Sky isEvening={dayCompleted && !isWaitingForCustomTreatment} hidesSun={offersGuidedCare}>
        <View style={styles.row}>
          <H2
            aria-level={1}
            translate={header}
            translateParams={{ name: user.preferred_name || user.first_name }}
            style={[styles.greeting, !offersGuidedCare && besideSun]}
          />
          {offersGuidedCare && <TextButton translate="TRANSLATION.GUIDED_CARE.CTA" onPress={openGuidedCare} />}
        </View>
        <HTML source={{ html: summary.filter(Boolean).join(' ') }} only={['b']} baseStyle={TypographyStyles[TypographyType.BODYLONG]} />
        <TopCard
          currentAppointment={data.currentAppointment}
          appointmentCancelled={data.appointmentCancelled}
          isWaitingForCustomTreatment={isWaitingForCustomTreatment}
          navigation={navigation}
        />
        <View style={styles.foot}>
          <View style={styles.day}>
            {week === 0 && <Overline translate="TRANSLATION.ACTIVITIES_TODAY.INTRODUCTION" color={dark_blue._70} />}
            {week !== undefined && week > 0 && (
              <Overline color={dark_blue._70}>
                {`${translate('TRANSLATION.ACTIVITIES_TODAY.DAY')} ${day} • ${translate('TRANSLATION.ACTIVITIES_TODAY.WEEK')} ${week}`}
              </Overline>
            )}
          </View>
          {market === 'US' && <UsTrialCounter onTrialExpired={setTrialExpired} navigation={navigation} />}
          {endsAt && <EndTreatmentAlert endsAt={endsAt} />}
        </View>
      </Sky>
      <View style={styles.column}>
        <AlertArea
          alerts={alerts}
          localAlerts={{
            selfCareLocked,
            trialExpired,
            updateCoverage: data.notifyUpdateCoverage,
            paymentFailure: planState === 'failed' && !selfCareActivityPresent,
            subscriptionAlert: hasEnded && selfCareActivityPresent,
          }}
          treatmentPause={data.treatmentPause}
          notCompletedActivitiesToday={counts.notCompletedActivitiesToday}
          week={week}
          treatmentEndAlert={Boolean(endsAt)}
        />
      </View>
      {setting('DEBUG_INFO') && <TodayTools />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: SpacingScale.md2 },
  column: { ...readingColumn },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacingScale.sm2, marginBottom: SpacingScale.sm },
  greeting: { flex: 1, minWidth: 150 }, // browsers would keep it as wide as a long name
  day: { flexGrow: 1 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: SpacingScale.sm,
    minHeight: 32,
    marginTop: SpacingScale.md,
  },
});
