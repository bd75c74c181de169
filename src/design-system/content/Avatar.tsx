import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { getInitials } from '../links/StringUtils';
import { dark_blue } from '../tokens/colors';
import { BaseText } from '../typography/BaseText';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';

const sides = { small: 36, medium: 59, large: 76, giant: 172 } as const;

/** A letter's room, in parts of its height. Long names have many initials, and all of them stand in the circle. */
const letterWidth = 0.95;

interface AvatarProps {
  appearance: keyof typeof sides;
  avatarUrl?: string | null;
  fullName?: string;
  variant?: TypographyType;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** A person's picture, or the initials when there is none or it does not come. */
export function Avatar({ appearance, avatarUrl, fullName = '', variant = TypographyType.H3, style }: AvatarProps) {
  const [missing, setMissing] = useState<string>();
  const side = sides[appearance];
  const round = { width: side, height: side, borderRadius: side / 2 };

  if (avatarUrl && avatarUrl !== missing) {
    return <Image source={avatarUrl} alt={fullName} onError={() => setMissing(avatarUrl)} style={[round, style]} />;
  }
  const initials = getInitials(fullName);
  const fontSize = Math.min(TypographyStyles[variant].fontSize, side / (letterWidth * initials.length));
  return (
    <View accessible role="img" aria-label={fullName} style={[styles.circle, round, style]}>
      <BaseText variant={variant} allowFontScaling={false} style={{ fontSize }}>
        {initials}
      </BaseText>
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: dark_blue._20 } });
