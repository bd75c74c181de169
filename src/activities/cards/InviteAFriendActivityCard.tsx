import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/today/invite-a-friend.svg';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ForwardLabel } from '@/design-system/links/ForwardLabel';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

export interface InviteAFriendActivityCardProps {
  onPress: () => void;
}

/** Reminds patients of somebody whom the service could help as well. */
export default function InviteAFriendActivityCard({ onPress }: InviteAFriendActivityCardProps) {
  useEffect(() => analytics.track(AnalyticEvents.WORD_OF_MOUTH.PATIENT_INVITE_CARD_PRESENTED), []);

  return (
    <KeyboardDismissingPressable
      testID="inviteAFriendCard"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
      <View style={styles.words}>
        <BaseText variant={TypographyType.H4} translate="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND_ACTIVITY_HEADER" />
        <BodySmall translate="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND_ACTIVITY_CARD_BODY" color={Colors.secondary} />
        <ForwardLabel translate="TRANSLATION.WORD_OF_MOUTH.READ_MORE" />
      </View>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginHorizontal: SpacingScale.md,
    marginBottom: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: `2px 2px 7px ${Colors.defaultShadow}26`,
  },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', aspectRatio: 358 / 140, backgroundColor: blue._10 },
  words: { gap: SpacingScale.xsm, padding: SpacingScale.md },
});
