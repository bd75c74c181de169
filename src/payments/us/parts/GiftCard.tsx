import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import confetti from '@/assets/images/payments/confetti.svg';
import gift from '@/assets/images/payments/gift.svg';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H3 } from '@/design-system/typography/H3';
import { Overline } from '@/design-system/typography/Overline';

import { CardFlip } from './CardFlip';

interface GiftCardProps {
  isOpen: boolean;
  onOpen: () => void;
  onFinishFlip: () => void;
}

/** A wrapped gift; a tap shows what is in it. */
export const GiftCard = ({ isOpen, onOpen, onFinishFlip }: GiftCardProps) => (
  <CardFlip
    isTurned={isOpen}
    onTurned={onFinishFlip}
    style={styles.card}
    front={
      <KeyboardDismissingPressable testID="giftCardTouchable" disabled={isOpen} onPress={onOpen} style={[styles.side, styles.front]}>
        <Image source={gift} aria-hidden style={styles.gift} />
        <Overline translate="TRANSLATION.TRIAL_OFFER.TAP_TO_REVEAL" color={dark_blue._70} style={styles.centred} />
      </KeyboardDismissingPressable>
    }
    back={
      <View style={[styles.side, styles.back]}>
        <Image source={confetti} contentFit="contain" aria-hidden style={styles.confetti} />
        <H3 translate="TRANSLATION.TRIAL_OFFER.CONTINUE" style={styles.centred} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  card: { width: 296, maxWidth: '100%', marginBottom: SpacingScale.lg },
  side: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingScale.sm,
    minHeight: 180,
    padding: SpacingScale.md,
    borderRadius: 12,
    ...Shadows.card,
  },
  front: { borderWidth: 4, borderColor: blue._100, backgroundColor: Colors.white },
  back: { backgroundColor: blue._10 },
  gift: { width: 126, height: 100 },
  confetti: StyleSheet.absoluteFill,
  centred: { textAlign: 'center' },
});
