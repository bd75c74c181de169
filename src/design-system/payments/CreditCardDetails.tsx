import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { CTAButton } from '../buttons/CTAButton';
import { TextButton } from '../buttons/TextButton';
import type { Action } from '../buttons/usePressGuard';
import { useNativeDriver } from '../content/animationDriver';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';
import { H5 } from '../typography/H5';
import { Overline } from '../typography/Overline';
import { CreditCardIcon } from './CreditCardIcon';
import { fade, SuccessCreditCard } from './SuccessCreditCard';

interface CreditCardDetailsProps {
  customer: { provider?: string | null; last_four?: string | null };
  onChangeCreditCardPress: Action;
  /** A card was just changed: see `useCardChangeBanner`. */
  showCreditCardChangeSuccess?: boolean;
  /** The change is a link beside the number, instead of a button below the card. */
  inLineChangeButton?: boolean;
  translateHeading?: TranslationKey;
  translateButton?: TranslationKey;
  headingStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The saved card, and the way to another one. */
export function CreditCardDetails({
  customer: { provider, last_four },
  onChangeCreditCardPress,
  showCreditCardChangeSuccess = false,
  inLineChangeButton = false,
  translateHeading = 'TRANSLATION.SUBSCRIPTION_DETAILS.CREDIT_CARD',
  translateButton = 'TRANSLATION.SUBSCRIPTION_DETAILS.CHANGE_CC',
  headingStyle,
  contentContainerStyle,
}: CreditCardDetailsProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (showCreditCardChangeSuccess) {
      opacity.setValue(0);
      return;
    }
    const fadeIn = Animated.timing(opacity, { toValue: 1, duration: fade, useNativeDriver });
    fadeIn.start();
    return () => fadeIn.stop();
  }, [showCreditCardChangeSuccess, opacity]);

  return (
    <View>
      <H5 translate={translateHeading} style={headingStyle} />
      {showCreditCardChangeSuccess ? (
        <SuccessCreditCard />
      ) : (
        <Animated.View style={[styles.card, contentContainerStyle, { opacity }]}>
          <View style={styles.line}>
            <CreditCardIcon provider={provider} />
            <Overline uppercase>{provider}</Overline>
          </View>
          <View style={[styles.line, styles.ends]}>
            <BodyBold>{`**** ${last_four ?? ''}`}</BodyBold>
            {inLineChangeButton && <TextButton translate={translateButton} onPress={onChangeCreditCardPress} />}
          </View>
        </Animated.View>
      )}
      {!inLineChangeButton && (
        <CTAButton testID="changeCreditCardInfo" translationKey={translateButton} onPress={onChangeCreditCardPress} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: SpacingScale.sm,
    minHeight: 90,
    marginVertical: SpacingScale.sm,
    padding: SpacingScale.md,
    borderRadius: 8,
    backgroundColor: blue._10,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  ends: { justifyContent: 'space-between', flexWrap: 'wrap' },
  button: { alignSelf: 'center', marginTop: SpacingScale.xl },
});
