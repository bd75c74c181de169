import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/profile/call.svg';
import { ForwardLabel } from '@/design-system/links/ForwardLabel';
import { Colors, green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { Overline2 } from '@/design-system/typography/Overline2';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { PressableCard } from './PressableCard';

interface PtOnDemandCardProps {
  /** The patient has bought a call, and it is not over yet. */
  ptOnDemandEnabled: boolean;
  onPress: () => void;
}

/** A single call with a physiotherapist. */
export const PtOnDemandCard = ({ ptOnDemandEnabled, onPress }: PtOnDemandCardProps) => (
  <PressableCard testID="ptOnDemandCard" onPress={onPress} style={styles.card}>
    <View style={styles.words}>
      <Overline2 translate="TRANSLATION.PT_ON_DEMAND.CARD.HEADER" color={Colors.secondary} />
      <BaseText variant={TypographyType.H4} translate="TRANSLATION.PT_ON_DEMAND.CARD.TITLE_CALL" />
      <BodySmall translate="TRANSLATION.PT_ON_DEMAND.CARD.BODY_CALL" />
      {ptOnDemandEnabled ? (
        <View style={styles.pill}>
          <Overline2 translate="TRANSLATION.PT_ON_DEMAND.CARD.ONGOING" />
        </View>
      ) : (
        <ForwardLabel translate="TRANSLATION.PT_ON_DEMAND.CARD.SUBTITLE" />
      )}
    </View>
    <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
  </PressableCard>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  // With large type or on a narrow screen the picture shrinks first.
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 168, gap: SpacingScale.xsm },
  pill: {
    alignSelf: 'flex-start',
    marginTop: SpacingScale.sm,
    paddingHorizontal: SpacingScale.sm2,
    paddingVertical: SpacingScale.xsm,
    borderRadius: 12,
    backgroundColor: green._30,
  },
  picture: { width: 112, height: 128, flexShrink: 10_000 },
});
