import { StyleSheet } from 'react-native';

import farewell from '@/assets/images/onboarding/hiker.svg';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import { CancelPage } from './CancelPage';
import { useCancelSurvey } from './cancelSurvey';

/** Confirms that the plan ends. */
export function SelfcareCancelSurveyConfirm() {
  const { onClose } = useCancelSurvey();
  return (
    <CancelPage picture={farewell} buttons={<CTAButton translationKey="TRANSLATION.OK" onPress={onClose} />}>
      <CheckmarkBadge />
      <H3 aria-level={1} translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_CONFIRM_TITLE" style={styles.text} />
      <Body translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_CONFIRM_BODY" style={styles.text} />
    </CancelPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
