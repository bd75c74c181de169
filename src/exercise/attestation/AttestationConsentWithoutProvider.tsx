import { StyleSheet } from 'react-native';

import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { CardPage } from '@/design-system/layout/CardPage';
import { H5 } from '@/design-system/typography/H5';

import { useAttestationContext } from './attestationContext';
import { CompleteButton } from './CompleteButton';

/** How long the treatment may last without a referral. */
export function AttestationConsentWithoutProvider() {
  const { referralConsent, setReferralConsent } = useAttestationContext();
  return (
    <CardPage button={<CompleteButton ready={referralConsent === true} />}>
      <H5 role="heading" aria-level={2} translate="TRANSLATION.ATTESTATION.CONSENT_WITHOUT_PROVIDER.HEADER" style={styles.centred} />
      <StandardCheckBox
        appearance="small"
        label="TRANSLATION.ATTESTATION.CONSENT_WITHOUT_PROVIDER.BODY"
        selected={referralConsent === true}
        onSelectChanged={setReferralConsent}
      />
    </CardPage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
