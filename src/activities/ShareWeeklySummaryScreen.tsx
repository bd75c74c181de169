import { useNavigation, type StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import shareFacebook from '@/assets/images/activities/share-facebook.svg';
import shareInstagram from '@/assets/images/activities/share-instagram.svg';
import shareSystem from '@/assets/images/activities/share-system.svg';
import bronze from '@/assets/images/activities/share_progress_bronze.jpg';
import gold from '@/assets/images/activities/share_progress_gold.jpg';
import silver from '@/assets/images/activities/share_progress_silver.jpg';
import { pageAddress } from '@/core/config/pages';
import type { TopRoutes } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';
import { links } from '@/platform/links';
import { share } from '@/platform/share';
import { useSharing } from '@/profile/queries';

const location = 'WeeklySummary';

/** The badge of a week, and the page that tells others about it. */
function badgeOf(ratio: number) {
  if (ratio === 1) return { picture: gold, page: 'framsteg/gold' } as const;
  if (ratio > 0.7) return { picture: silver, page: 'framsteg/silver' } as const;
  return { picture: bronze, page: 'framsteg/bronze' } as const;
}

async function shareWith(activityType: 'Facebook' | 'Instagram', open: () => Promise<{ success: boolean }>) {
  const { SHARE, SHARE_DISMISSED } = AnalyticEvents.WORD_OF_MOUTH;
  try {
    const { success } = await open();
    if (success) analytics.track(SHARE, { location, activityType });
    else analytics.track(SHARE_DISMISSED, { location });
  } catch (error) {
    console.warn(`sharing to ${activityType} failed`, error);
  }
}

/** A good week, passed on as a badge. */
export default function ShareWeeklySummaryScreen({ route }: StaticScreenProps<TopRoutes['ShareWeeklySummaryScreen']>) {
  const { goBack } = useNavigation();
  const translate = useTranslate();
  const padding = useScreenPadding();
  const { market } = useAppConfig();
  const { onShareNative } = useSharing();
  const [hasInstagram, setHasInstagram] = useState(false);
  const { picture, page } = badgeOf(route.params.ratio);
  const link = pageAddress(page, market);

  useEffect(() => {
    links.canOpen('instagram://app').then(setHasInstagram, () => {});
  }, []);

  const { facebook, instagramStory } = share;
  const story = { picture, topColor: dark_blue._100, bottomColor: blue._100, link };
  const ways = [
    facebook && { name: 'Facebook', icon: shareFacebook, onPress: () => shareWith('Facebook', () => facebook(link)) },
    instagramStory &&
      hasInstagram && { name: 'Instagram', icon: shareInstagram, onPress: () => shareWith('Instagram', () => instagramStory(story)) },
    { name: translate('TRANSLATION.WEEKLY-SUM_V2.SHARE_BUTTON'), icon: shareSystem, onPress: () => onShareNative(link, location) },
  ].filter(way => !!way);

  return (
    <View style={[styles.screen, padding]}>
      <CloseButton onPress={() => goBack()} style={styles.close} />
      <Image source={picture} contentFit="contain" aria-hidden style={styles.badge} />
      <H2 role="heading" aria-level={1} translate="TRANSLATION.WEEKLY-SUM_V2.SHARE_BUTTON" style={styles.title} />
      <View style={styles.ways}>
        {ways.map(({ name, icon, onPress }) => (
          <KeyboardDismissingPressable key={name} aria-label={name} onPress={onPress}>
            <Image source={icon} aria-hidden style={styles.icon} />
          </KeyboardDismissingPressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  close: { alignSelf: 'flex-end', width: 44, height: 44, margin: SpacingScale.sm, borderRadius: 22, backgroundColor: dark_blue._10 },
  badge: { ...readingColumn, aspectRatio: 1.904742857142857 },
  title: { margin: SpacingScale.lg, textAlign: 'center' },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: SpacingScale.lg },
  icon: { width: 56, height: 56 },
});
