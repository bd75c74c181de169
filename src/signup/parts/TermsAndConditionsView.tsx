import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import {
  getAgreementOfPersonalDataProtectionUrl,
  getAppPrivacyPolicyUrl,
  getAppTermsOfUseUrl,
  getNPOOfUseUrl,
} from '@/core/config/marketRules';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { useAppConfig } from '@/core/root/contexts';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { LinkLabelCheckBox } from '@/design-system/forms/LinkLabelCheckBox';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';

import { SignupPage } from './SignupPage';

interface TermsAndConditionsViewProps {
  isLoading: boolean;
  onPressContinue: () => Promise<void>;
}

/** The consents that the market asks for. All must be given. */
export function TermsAndConditionsView({ isLoading, onPressContinue }: TermsAndConditionsViewProps) {
  const appConfig = useAppConfig();
  const { market } = appConfig;
  const openPage = useDocumentPage();
  const page = useRef<ScrollView>(null);

  const [terms, setTerms] = useState(false);
  const [details, setDetails] = useState(false);
  const [npo, setNpo] = useState(false);
  const [isAttempted, setIsAttempted] = useState(false);
  const isComplete = terms && details && (npo || market !== 'SE');

  useEffect(() => {
    if (isComplete) page.current?.scrollToEnd({ animated: true });
    else page.current?.scrollTo({ y: 0, animated: true });
  }, [isComplete, isAttempted]);

  async function goOn() {
    if (!isComplete) setIsAttempted(true);
    else if (!isLoading) await onPressContinue();
  }

  return (
    <SignupPage ref={page}>
      <H5 aria-level={1} translate="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.HEADING" style={styles.title} />
      <View style={styles.consents}>
        <LinkLabelCheckBox
          appearance="small"
          onSelectChanged={setTerms}
          showValidation={isAttempted && !terms}
          startLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_START"
          linkFirstLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_LINK_FIRST"
          middleLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_MIDDLE"
          linkSecondLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_LINK_SECOND"
          linkThirdLabel={market === 'FR' ? 'TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_LINK_THIRD' : undefined}
          endLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_END"
          onFirstLinkPressed={() =>
            openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.GENERAL_CONDITIONS', getAppTermsOfUseUrl(appConfig))
          }
          onSecondLinkPressed={() =>
            openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.PERONAL_POLICY', getAppPrivacyPolicyUrl(appConfig))
          }
          onThirdLinkPressed={() =>
            openPage(
              'TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.PROTECTION_OF_PERSONAL_DATA',
              getAgreementOfPersonalDataProtectionUrl(appConfig),
            )
          }
        />
        <LinkLabelCheckBox
          appearance="small"
          onSelectChanged={setDetails}
          showValidation={isAttempted && !details}
          startLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.CONSENT_PERSONAL_DETAILS"
        />
        {market === 'SE' && (
          <LinkLabelCheckBox
            appearance="small"
            onSelectChanged={setNpo}
            showValidation={isAttempted && !npo}
            startLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT"
            linkFirstLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT_LINK"
            endLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT_END"
            onFirstLinkPressed={() => openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT_LINK', getNPOOfUseUrl(appConfig))}
          />
        )}
      </View>
      <ErrorMessage
        visible={isAttempted && !isComplete}
        translateMessage="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.VALIDATION_ERROR"
        style={styles.error}
      />
      <SubmitButton
        icon="arrow"
        translationKey="TRANSLATION.ONBOARDING.CONTINUE"
        isComplete={isComplete}
        loading={isLoading}
        onPress={goOn}
      />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SpacingScale.lg },
  consents: { gap: SpacingScale.md2 },
  error: { marginVertical: SpacingScale.md },
});
