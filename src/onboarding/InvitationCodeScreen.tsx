import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { push } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { plainEntry } from '@/core/validation/plainEntry';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { Glyph } from '@/design-system/icons/Glyph';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { Colors, red } from '@/design-system/tokens/colors';
import { H2 } from '@/design-system/typography/H2';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import type { OnboardingNavigation } from './onboardingStack';
import { FormPage } from './parts/FormPage';

const codeLength = 4;

const WrongCodePopup = () => (
  <GenericDialog
    headerColor={red._10}
    iconCenter={<ExclamationIcon />}
    translateHeader="TRANSLATION.ONBOARDING.INVITATION_CODE.ERROR_HEADER"
    translateMessage="TRANSLATION.ONBOARDING.INVITATION_CODE.ERROR_MESSAGE"
    buttons={[{ translateLabel: 'TRANSLATION.ONBOARDING.INVITATION_CODE.ERROR_MESSAGE_CONFIRM' }]}
  />
);

/** Asks for the code in the invitation. */
export default function InvitationCodeScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const appConfig = useAppConfig();
  const [code, setCode] = useState('');
  const isWhole = code.length >= codeLength;

  function goOn() {
    if (plainEntry(code) === appConfig.invitationCode) navigation.push('PayerSelection');
    else push(navigation, 'GenericDialog', { component: WrongCodePopup, analyticsScreenName: 'InvitationCodeScreen ErrorPopup' });
  }

  const openSupport = () =>
    push(navigation, 'WebView', {
      url: getAppContactSupportUrl(appConfig),
      title: 'TRANSLATION.PASSWORD_RESET_CONFIRMATION_SCREEN.CONTACT_SUPPORT_TITLE',
      showBackButton: true,
      showCloseButton: false,
    });

  return (
    <FormPage>
      <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.INVITATION_CODE.TITLE" style={styles.heading} />
      <StandardTextInput
        translatePlaceholder="TRANSLATION.ONBOARDING.INVITATION_CODE.INPUT_PLACEHOLDER"
        keyboardType="number-pad"
        autoFocus
        onChangeText={setCode}
        showClearButton={code !== ''}
        testID="invitationCodeInput"
      />
      <FormattedText
        translate="TRANSLATION.ONBOARDING.INVITATION_CODE.CONTACT_SUPPORT"
        variant={TypographyType.SUBTITLE1}
        onLinkPress={openSupport}
      />
      <StandardButton
        translate="TRANSLATION.ONBOARDING.INVITATION_CODE.NEXT"
        rightIcon={<Glyph name="arrowRight" size={16} color={isWhole ? Colors.white : Colors.secondary} />}
        disabled={!isWhole}
        onPress={goOn}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ heading: { textAlign: 'center' } });
