import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import picture from '@/assets/images/profile/invite-a-friend.svg';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { FloatingNavigationBarButton } from '@/design-system/buttons/FloatingNavigationBarButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn, widestPhone } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import { useSharing } from '../queries';

/** What an invitation is about, and the way to send one. */
export default function InviteAFriendScreen() {
  const appConfig = useAppConfig();
  const close = usePopOwnRoute();
  const { inviteAFriend } = useSharing();
  const { width } = useWindowDimensions();

  function postpone() {
    analytics.track(AnalyticEvents.WORD_OF_MOUTH.PATIENT_INVITE_POSTPONED, { location: 'ACTIVITIES' });
    close();
  }

  return (
    <>
      <TransparentStatusBar />
      <StickyFooterLayout
        edges={['top', 'left', 'right']}
        includeContentMargin={false}
        footer={
          <View style={styles.footer}>
            <CTAButton translationKey="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND" onPress={() => inviteAFriend(appConfig, 'ACTIVITIES')} />
            <TextButton translate="TRANSLATION.WORD_OF_MOUTH.NOT_RIGHT_NOW" onPress={postpone} />
          </View>
        }
      >
        <Image
          source={picture}
          contentFit="contain"
          aria-hidden
          style={[styles.picture, { height: Math.min(width, widestPhone) * 0.66 }]}
        />
        <FloatingNavigationBarButton icon="close" alignment="right" onPress={close} />
        <View style={styles.words}>
          <H2 role="heading" aria-level={1} translate="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND_ACTIVITY_HEADER" />
          <Body translate="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND_ACTIVITY_SCREEN_BODY" />
        </View>
      </StickyFooterLayout>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: blue._10 },
  words: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.lg },
  footer: { alignItems: 'center', gap: SpacingScale.lg },
});
