import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import treatedPatients from '@/assets/images/payments/treated-patients.svg';
import { TrialStatusType } from '@/core/subscriptions/trial';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { OfferBadge } from '@/design-system/payments/OfferBadge';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H1 } from '@/design-system/typography/H1';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { formatDollars } from '@/localisation/formatPrice';

import { useTrial } from '../queries';
import { SocialProof } from './parts/SocialProof';
import { TrialIntroHeader } from './parts/TrialIntroHeader';
import { useUsPrice } from './useUsPrice';

interface PaymentIntroScreenProps {
  onContinue: () => void;
  onClose: () => void;
}

/** What a card brings: the plan, and a lower price for its first month where the patient has earned one. */
export function PaymentIntroScreen({ onContinue, onClose }: PaymentIntroScreenProps) {
  const price = useUsPrice();
  const { cost = 0, discount = 0 } = price.data ?? {}; // the next screen tells of a price that could not be loaded
  const isOffer = cost > 0 && discount > 0;

  return (
    <View style={styles.page}>
      <TrialIntroHeader onClose={onClose} />
      {price.isPending ? (
        <ActivityIndicator size="large" style={styles.waiting} />
      ) : (
        <StickyFooterLayout
          edges={['left', 'right', 'bottom']}
          header={isOffer ? <Offer cost={cost} discount={discount} /> : <WidePicture source={treatedPatients} />}
          footer={
            <StandardButton
              translate={isOffer ? 'TRANSLATION.PAYMENT.TRIAL_INTRO.CTA' : 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.CTA'}
              onPress={onContinue}
            />
          }
        >
          <View style={styles.proof}>
            <SocialProof heading={isOffer ? 'TRANSLATION.PROMO.JOIN_TREATED_PATIENTS' : undefined} />
          </View>
        </StickyFooterLayout>
      )}
    </View>
  );
}

function Offer({ cost, discount }: { cost: number; discount: number }) {
  const trial = useTrial();
  return (
    <>
      <View style={styles.offer}>
        {trial?.trialStatus === TrialStatusType.ACTIVE && (
          <BodyBold translate="TRANSLATION.PROMO.ENJOYING_APP_QUESTION" style={styles.centred} />
        )}
        <OfferBadge translate="TRANSLATION.PAYMENT.TRIAL_INTRO.LIMITED_TIME_OFFER" />
        <H1 translate="TRANSLATION.PROMO.TITLE" style={styles.centred} />
        <View style={styles.prices}>
          <BaseText variant={TypographyType.H2} color={dark_blue._70} style={styles.former}>
            {formatDollars(cost)}
          </BaseText>
          <BaseText variant={TypographyType.H2}>{formatDollars(Math.max(0, cost - discount))}</BaseText>
        </View>
      </View>
      <Svg width="100%" height={40} viewBox="0 0 390 40" preserveAspectRatio="none" aria-hidden style={styles.wave}>
        <Path d="M0 14C70 40 140 40 210 22S330 0 390 16V41H0Z" fill={Colors.white} />
      </Svg>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  waiting: { flex: 1 },
  proof: { ...readingColumn, paddingTop: SpacingScale.lg },
  offer: { alignItems: 'center', gap: SpacingScale.md, paddingHorizontal: DefaultScreenPadding, backgroundColor: blue._10 },
  centred: { textAlign: 'center' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: SpacingScale.lg },
  former: { textDecorationLine: 'line-through' },
  wave: { backgroundColor: blue._10 },
});
