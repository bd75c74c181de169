import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { useAppConfig } from '@/core/root/contexts';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { Glyph } from '@/design-system/icons/Glyph';
import { Card } from '@/design-system/layout/Card';
import { fadeTo } from '@/design-system/layout/fadeTo';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { H4 } from '@/design-system/typography/H4';
import { Subtitle } from '@/design-system/typography/Subtitle';

import { Biography } from './Biography';
import { TherapistPhoto } from './TherapistPhoto';
import { useMeetYourPhysioContext } from './meetYourPhysioContext';

const type = 'meet_your_pt';

/** The physiotherapist's photo, name and story. Without them, the patient can still go on. */
export function MeetYourPhysioIntroScreen() {
  const { activity, routeKey } = useMeetYourPhysioContext();
  const user = useUser();
  const { market } = useAppConfig();
  const completeActivity = useCompleteActivity(routeKey);
  const { data: therapist, isLoading } = useActiveTherapistQuery();
  const { paddingBottom } = useScreenPadding();

  if (isLoading) return <ActivityIndicator size="large" style={styles.waiting} />;

  const complete = () =>
    completeActivity({
      activity: { id: activity.id, type },
      tracking: { activity_type: ActivityTypeForLegacyTracking[type] },
      analyticsScreenName: AnalyticScreens.MEET_YOUR_PHYSIO.COMPLETED,
      popup: { translateHeader: 'TRANSLATION.MEET_YOUR_PHYSIO_COMPLETED.TITLE' },
    });

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[readingColumn, { paddingBottom }]}>
        <TherapistPhoto address={therapist?.avatars?.large} />
        <View style={styles.texts}>
          <View>
            <H3 aria-level={2}>{therapist && `${therapist.first_name} ${therapist.last_name}`}</H3>
            <Subtitle
              translate="TRANSLATION.THERAPIST_ROLE"
              translateParams={{ profession: therapist?.profession ?? '' }}
              color={Colors.secondary}
            />
          </View>
          <Card>
            <H4 aria-level={3} translate="TRANSLATION.ABOUT_THERAPIST" translateParams={{ therapist: therapist?.first_name ?? '' }} />
            <VerticalSpace size={SpacingScale.sm} />
            {therapist?.bio && <Biography text={therapist.bio} />}
          </Card>
          {market !== 'SE' && (
            <Card style={styles.note}>
              <Glyph name="information" color={blue._100} />
              <Body
                translate="TRANSLATION.ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.WELL_DONE"
                translateParams={{ name: user.preferred_name || user.first_name }}
                style={styles.noteText}
              />
            </Card>
          )}
        </View>
        <VerticalSpace size={SpacingScale.xxxl + SpacingScale.xxl + SpacingScale.md} />
      </ScrollView>
      <LinearGradient colors={fadeTo(blue._10)} style={styles.fade} />
      <View style={[styles.button, { bottom: paddingBottom }]}>
        <StandardButton
          translate="TRANSLATION.ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.GO_TO_EXERCISE"
          rightIcon={<Glyph name="check" size={16} solid color={Colors.white} />}
          onPress={complete}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  waiting: { flex: 1, backgroundColor: blue._10 },
  texts: { gap: SpacingScale.md, padding: SpacingScale.md },
  note: { flexDirection: 'row', gap: SpacingScale.sm2 },
  noteText: { flex: 1 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 88, pointerEvents: 'none' },
  button: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
