import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { go } from '@/core/navigation/go';
import { useUser } from '@/core/user/useUser';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { Divider } from '@/design-system/layout/Divider';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { OfferBadge } from '@/design-system/payments/OfferBadge';
import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';

import { GiftCard } from './parts/GiftCard';
import { SocialProof } from './parts/SocialProof';

/** Kept outside the screen: patients who come back find their gift open. */
let wasOpened = false;

/** How far below its place the button waits, out of sight. */
const hidden = 120;

/** A wrapped gift during the free trial. A tap opens it, and shows the offer and the way to claim it. */
export default function TrialOfferScreen() {
  const navigation = useNavigation();
  const { preferred_name, first_name } = useUser();
  const { paddingTop, paddingBottom } = useScreenPadding();
  const [isOpen, setOpen] = useState(wasOpened);
  const [opacity] = useState(() => new Animated.Value(wasOpened ? 1 : 0));
  const [offset] = useState(() => new Animated.Value(wasOpened ? 0 : hidden));

  function open() {
    wasOpened = true;
    setOpen(true);
  }

  function showOffer() {
    Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 800, useNativeDriver }),
      Animated.spring(offset, { toValue: 0, tension: 50, friction: 8, useNativeDriver }),
    ]).start();
  }

  const unreachable: object | false = !isOpen && { pointerEvents: 'none', visibility: 'hidden' };
  return (
    <View style={[styles.page, { paddingTop, paddingBottom }]}>
      <ActivityTitleBar title="" />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <OfferBadge translate="TRANSLATION.TRIAL_OFFER.LIMITED_TIME_OFFER" />
        <H2
          aria-level={1}
          translate="TRANSLATION.TRIAL_OFFER.TITLE"
          translateParams={{ name: preferred_name || first_name }}
          style={styles.centred}
        />
        <GiftCard isOpen={isOpen} onOpen={open} onFinishFlip={showOffer} />
        <Animated.View aria-hidden={!isOpen} style={[styles.offer, !isOpen && styles.wrapped, unreachable, { opacity }]}>
          <Overline translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.SUBTITLE" style={styles.centred} />
          <Body translate="TRANSLATION.TRIAL_OFFER.PRICE_MONTH" style={styles.centred} />
          <Divider style={styles.line} />
          <SocialProof />
        </Animated.View>
      </ScrollView>
      <Animated.View aria-hidden={!isOpen} style={[styles.button, unreachable, { transform: [{ translateY: offset }] }]}>
        <StandardButton translate="TRANSLATION.TRIAL_OFFER.CLAIM_OFFER" onPress={() => go(navigation, 'Payment')} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, alignItems: 'center', gap: SpacingScale.md, padding: DefaultScreenPadding },
  centred: { maxWidth: '100%', textAlign: 'center' }, // also with a long name
  offer: { width: '100%', gap: SpacingScale.md },
  wrapped: { height: 0, overflow: 'hidden' }, // otherwise there would be empty space to scroll into
  line: { marginHorizontal: 0, marginVertical: SpacingScale.sm, backgroundColor: blue._20 },
  button: { paddingTop: SpacingScale.sm2, paddingHorizontal: DefaultScreenPadding },
});
