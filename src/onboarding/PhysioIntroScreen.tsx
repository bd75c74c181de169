import { useNavigation } from '@react-navigation/native';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { useAppConfig } from '@/core/root/contexts';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';
import { useTrial } from '@/payments/queries';

import type { OnboardingNavigation } from './onboardingStack';
import { OnboardingPage } from './parts/OnboardingPage';
import { PhysioInfo } from './parts/PhysioInfo';
import { useAssignedTherapist } from './useAssignedTherapist';

interface WordsProps {
  profession: string;
  callIsFree?: boolean;
}

function Words({ profession, callIsFree = false }: WordsProps) {
  const translate = useTranslate();
  const words = translate('TRANSLATION.ONBOARDING.PHYSIO_INTRO.INFO.BODY', { profession });
  return <Body>{callIsFree ? `${words} ${translate('TRANSLATION.ONBOARDING.PHYSIO_INTRO.INFO.CALL_COMPLIMENTARY')}` : words}</Body>;
}

/** In the US the first call costs nothing with a trial or a plan. */
const USWords = ({ profession }: WordsProps) => <Words profession={profession} callIsFree={Boolean(useTrial())} />;

/** The patient meets the physiotherapist who will treat them. */
export default function PhysioIntroScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { preferred_name, first_name } = useUser();
  const isUS = useAppConfig().market === 'US';
  const { data: therapist } = useActiveTherapistQuery();
  const profession = therapist?.profession ?? '';
  const { isAssigned, isAssigning, tryAgain } = useAssignedTherapist({ isAutomatic: !isUS });
  useDisabledAndroidBackButton();

  return (
    <OnboardingPage
      testID="physioIntro"
      picture={<PhysioInfo assignedTherapist={therapist} />}
      footer={
        isAssigned || isAssigning ? (
          <StandardButton
            translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.INFO.BOOK_A_CALL"
            rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
            disabled={!isAssigned}
            onPress={() => navigation.push('PhysioCall')}
            testID="continueButton"
          />
        ) : (
          <StandardButton translate="TRANSLATION.TRY_AGAIN" onPress={tryAgain} testID="tryAgain" />
        )
      }
    >
      <H2
        aria-level={2}
        translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.INFO.GREETING"
        translateParams={{ name: preferred_name || first_name }}
      />
      {isUS ? <USWords profession={profession} /> : <Words profession={profession} />}
    </OnboardingPage>
  );
}
