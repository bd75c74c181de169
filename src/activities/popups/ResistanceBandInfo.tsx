import { Image } from 'expo-image';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import band from '@/assets/images/activities/resistance_band.png';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/layout/Card';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

interface ResistanceBandInfoProps {
  week: number;
  joint: string;
  picture: number;
  onClose: () => void;
  onGoToStore: () => void;
}

const { RESISTANCE_BAND, WENT_TO_RESISTANCE_BAND_STORE, NO_TO_RESISTANCE_BAND_STORE } = AnalyticEvents.ACTIVITY_INFO_MODAL;

/** Where the service has a shop, it offers the band that the plan will need. */
export function ResistanceBandInfo({ week, joint, picture, onClose, onGoToStore }: ResistanceBandInfoProps) {
  const padding = useScreenPadding();

  useEffect(() => analytics.track(RESISTANCE_BAND, { joint, week }), [joint, week]);

  function goToStore() {
    analytics.track(WENT_TO_RESISTANCE_BAND_STORE, { joint, week });
    onGoToStore();
  }
  function decline() {
    analytics.track(NO_TO_RESISTANCE_BAND_STORE, { joint, week });
    onClose();
  }

  return (
    <ScrollView alwaysBounceVertical={false} style={styles.page} contentContainerStyle={padding}>
      <WidePicture source={picture} />
      <View style={styles.content}>
        <H2 role="heading" aria-level={1} translate="TRANSLATION.ACTIVITIES_INFO.RESISTANCE_BAND.HEADER" />
        <Card style={styles.card}>
          <Body translate="TRANSLATION.ACTIVITIES_INFO.RESISTANCE_BAND.INFO" style={styles.centred} />
          <Image source={band} contentFit="contain" aria-hidden style={styles.band} />
        </Card>
        <Body translate="TRANSLATION.ACTIVITIES_INFO.RESISTANCE_BAND.TEXT" />
        <CTAButton translationKey="TRANSLATION.ACTIVITIES_INFO.RESISTANCE_BAND.GO_TO_STORE" onPress={goToStore} style={styles.button} />
        <TextButton translate="TRANSLATION.ACTIVITIES_INFO.RESISTANCE_BAND.NOT_NOW" onPress={decline} style={styles.button} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.lg, padding: SpacingScale.lg },
  card: { alignItems: 'center', gap: SpacingScale.md },
  centred: { textAlign: 'center' },
  band: { width: '100%', aspectRatio: 1.8 },
  button: { alignSelf: 'center' },
});
