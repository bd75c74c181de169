import { StyleSheet } from 'react-native';

import goingOn from '@/assets/images/guided/slide-self-care.svg';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useDates } from '@/localisation/useDates';

import { CancelPage } from './CancelPage';
import { useCancelSurvey } from './cancelSurvey';

/** Confirms the lower price, and says how long it lasts. */
export function SelfcareCancelOfferConfirm() {
  const { onClose } = useCancelSurvey();
  const end = useSelfCareContext().selfCareSubscription?.discount?.end;
  const { unixLocalizedDateFormatCompact } = useDates();

  return (
    <CancelPage
      picture={goingOn}
      buttons={<CTAButton translationKey="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_ACCEPTED_CTA" onPress={onClose} />}
    >
      <CheckmarkBadge />
      <H3 aria-level={1} translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_ACCEPTED_TITLE" style={styles.text} />
      {end && (
        <Body
          translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_ACCEPTED_BODY"
          translateParams={{ date: unixLocalizedDateFormatCompact(end) }}
          style={styles.text}
        />
      )}
    </CancelPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
