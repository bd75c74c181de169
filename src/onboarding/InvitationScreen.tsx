import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { SelectButton } from '@/design-system/choices/SelectButton';
import { H2 } from '@/design-system/typography/H2';

import { toWelcome, type OnboardingNavigation } from './onboardingStack';
import { FormPage } from './parts/FormPage';

/** Asks British patients whether somebody has invited them. */
export default function InvitationScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  return (
    <FormPage>
      <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.INVITATION.HEADER" style={styles.heading} />
      <SelectButton translate="TRANSLATION.YES" onPress={() => navigation.push('InvitationCodeScreen')} style={styles.answer} />
      <SelectButton translate="TRANSLATION.NO" onPress={() => navigation.reset(toWelcome)} style={styles.answer} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { textAlign: 'center' },
  answer: { width: '100%' },
});
