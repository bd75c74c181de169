import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import emblem from '@/assets/images/chat/emblem.svg';
import emptySpot from '@/assets/images/groups/empty-spot.svg';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { blue, Colors, green, orange, purple, red, teal, yellow } from '@/design-system/tokens/colors';
import { BaseText } from '@/design-system/typography/BaseText';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import type { GroupMember } from '../group';

const sizes = {
  small: { side: 22, initial: TypographyType.CAPTION },
  default: { side: 40, initial: TypographyType.H4 },
  large: { side: 68, initial: TypographyType.H2 },
} as const;
const grounds = [green._80, orange._80, purple._80, yellow._80, red._80, teal._80];

interface GroupMemberAvatarProps {
  /** Without one, it shows a free place in the group. */
  member?: GroupMember;
  size?: keyof typeof sizes;
  /** The patient's new picture is on its way. */
  uploading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A member's picture, or their initial on a colour of their own. The name stands beside it: screen readers pass over the picture. */
export function GroupMemberAvatar({ member, size = 'default', uploading = false, style }: GroupMemberAvatarProps) {
  const { side, initial } = sizes[size];
  const [missing, setMissing] = useState<string>();
  const isService = member?.firstName === 'Korvana';
  const picture = member?.avatars.small;
  const disc = [styles.disc, { width: side, height: side, borderRadius: side / 2 }, style];

  if (uploading) {
    return (
      <View style={disc}>
        <ActivityIndicator />
      </View>
    );
  }
  if (!member || isService) {
    return (
      <View aria-hidden style={disc}>
        <Image source={isService ? emblem : emptySpot} contentFit="contain" style={styles.picture} />
      </View>
    );
  }
  if (picture && picture !== missing) {
    return (
      <View aria-hidden style={disc}>
        <Image source={picture} onError={() => setMissing(picture)} style={styles.picture} />
      </View>
    );
  }
  return (
    <View aria-hidden style={[disc, { backgroundColor: grounds[(member.userId ?? 0) % grounds.length] }]}>
      <BaseText variant={initial} color={Colors.white} allowFontScaling={false}>
        {Array.from(member.firstName)[0]}
      </BaseText>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: blue._30,
    backgroundColor: Colors.white,
  },
  picture: { width: '100%', height: '100%' },
});
