import { StyleSheet } from 'react-native';

import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { CardPage } from '@/design-system/layout/CardPage';
import { H5 } from '@/design-system/typography/H5';

import { useAttestationContext } from './attestationContext';
import { CompleteButton } from './CompleteButton';

/** What a patient agrees to whom another provider treats as well. */
export function AttestationConsentWithProvider() {
  const { activityConfiguration, referralConsent, forwardMedicalDataConsent, setReferralConsent, setForwardMedicalDataConsent } =
    useAttestationContext();
  const { needsReferral } = activityConfiguration;
  const ready = forwardMedicalDataConsent === true && (!needsReferral || referralConsent === true);

  return (
    <CardPage button={<CompleteButton ready={ready} />}>
      <H5 role="heading" aria-level={2} translate="TRANSLATION.ATTESTATION.CONSENT_WITH_PROVIDER.HEADER" style={styles.centred} />
      {needsReferral && (
        <StandardCheckBox
          appearance="small"
          label="TRANSLATION.ATTESTATION.CONSENT_WITH_PROVIDER.BODY_REFERRAL"
          selected={referralConsent === true}
          onSelectChanged={setReferralConsent}
        />
      )}
      <StandardCheckBox
        appearance="small"
        label="TRANSLATION.ATTESTATION.CONSENT_WITH_PROVIDER.BODY_FORWARD_MEDICAL_DATA"
        selected={forwardMedicalDataConsent === true}
        onSelectChanged={setForwardMedicalDataConsent}
      />
    </CardPage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
