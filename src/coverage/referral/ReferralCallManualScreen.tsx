import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { Glyph } from '@/design-system/icons/Glyph';
import { CardPage } from '@/design-system/layout/CardPage';
import { blue } from '@/design-system/tokens/colors';
import { H5 } from '@/design-system/typography/H5';

import { useReferralContext, type ReferralStack } from './referralContext';

/** How patients get the referral themselves, and where they send it. */
export function ReferralCallManualScreen({ navigation }: NativeStackScreenProps<ReferralStack, '_manual'>) {
  const { config, onDone, onOpenEmail } = useReferralContext();

  function openLink(target: string) {
    if (target === 'EMAIL') void onOpenEmail();
    if (target !== 'SUPPORT') return;
    analytics.track(AnalyticEvents.REFERRAL.CONTACT_SUPPORT, { screenName: AnalyticScreens.REFERRAL.MANUAL });
    navigation.push('_support');
  }

  function acknowledge() {
    analytics.track(AnalyticEvents.REFERRAL.MANUAL_ACKNOWLEDGE);
    onDone();
  }

  return (
    <CardPage button={<CTAButton translationKey="TRANSLATION.REFERRAL.MANUAL_CONFIRM_BUTTON" onPress={acknowledge} />}>
      <Glyph name="email" size={44} color={blue._100} />
      <H5 role="heading" aria-level={1} translate="TRANSLATION.REFERRAL.MANUAL_TITLE" />
      <FormattedText translate="TRANSLATION.REFERRAL.MANUAL_INFO" translateParams={{ email: config.email }} onLinkPress={openLink} />
      <FormattedText translate="TRANSLATION.REFERRAL.MANUAL_HELP" onLinkPress={openLink} />
    </CardPage>
  );
}
