import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import paused from '@/assets/images/activities/paused.svg';
import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { useUser } from '@/core/user/useUser';
import { FormattedText } from '@/design-system/content/FormattedText';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn, widestPhone } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { useDates } from '@/localisation/useDates';

/** The calendar day that a point in time has in UTC, as noon of that day here: its weekday is the same everywhere. */
function dayInUTC(instant: string): Date {
  const utc = new Date(instant);
  return new Date(utc.getUTCFullYear(), utc.getUTCMonth(), utc.getUTCDate(), 12);
}

/** Stands in the place of Today while the treatment is paused. */
export default function PausedTreatmentScreen() {
  const ends_at = useUser().treatment_pause?.ends_at;
  const navigation = useNavigation();
  const appConfig = useAppConfig();
  const dates = useDates();
  const { width } = useWindowDimensions();

  function openLink(target: string) {
    if (target !== 'SUPPORT') return;
    const title = 'TRANSLATION.PAUSED_TREATMENT.CONTACT_SUPPORT_HEADER';
    const url = getAppContactSupportUrl(appConfig);
    go(navigation, 'WebView', { title, url, showCloseButton: true, showBackButton: false, analyticsParams: { title, url } });
  }

  const text = { onLinkPress: openLink, color: dark_blue._70 };
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.header, { minHeight: Math.min(width, widestPhone) / 1.25 }]}>
          <H2 role="heading" aria-level={1} translate="TRANSLATION.PAUSED_TREATMENT.HEADER" />
          {ends_at ? (
            <FormattedText
              {...text}
              translate="TRANSLATION.PAUSED_TREATMENT.WITH_END_DATE"
              translateParams={{ date: `${dates.dayOfWeek(dayInUTC(ends_at))} ${dates.localizedBirthDate(ends_at)}` }}
            />
          ) : (
            <FormattedText {...text} translate="TRANSLATION.PAUSED_TREATMENT.NO_END_DATE" />
          )}
        </View>
        <Image source={paused} contentFit="contain" aria-hidden style={styles.picture} />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: blue._10 },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: SpacingScale.lg },
  header: { ...readingColumn, justifyContent: 'center', gap: SpacingScale.md, padding: SpacingScale.lg },
  picture: { width: '100%', maxWidth: 320, aspectRatio: 320 / 260 },
});
