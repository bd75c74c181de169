import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { go } from '@/core/navigation/go';
import { CTAButton } from '@/design-system/buttons/CTAButton';

import type { LoginStack } from './loginStack';
import { LandingLayout, landingButton } from './parts/LandingLayout';

/** The first screen in markets that sign in with e-mail and password. */
export const EmailLandingScreen = ({ navigation }: NativeStackScreenProps<LoginStack, 'EmailLanding'>) => (
  <LandingLayout>
    <CTAButton
      testID="createAccount"
      translationKey="TRANSLATION.LANDING.CREATE_ACCOUNT"
      onPress={() => go(navigation, 'Signup')}
      style={landingButton}
    />
    <CTAButton
      testID="signIn"
      type="secondary"
      translationKey="TRANSLATION.LANDING.SIGN_IN"
      onPress={() => navigation.navigate('Email')}
      style={landingButton}
    />
  </LandingLayout>
);
