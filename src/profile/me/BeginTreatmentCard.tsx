import { useNavigation } from '@react-navigation/native';

import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { fetchAvailableJoints } from '@/core/treatment/availableJoints';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import { ProgressCard } from './ProgressCard';

/** Without a treatment there is no progress to show, only the way into one. */
export function BeginTreatmentCard() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { api, escalateError } = useApi();
  const { id } = useUser();

  async function beginTreatment() {
    try {
      const availableJoints = await fetchAvailableJoints(api, id);
      if (!navigation.isFocused()) return; // the patient has gone on to another tab meanwhile
      push(navigation, 'KvPremium', { screen: 'KvPremiumChooseTreatment', params: { availableJoints, isHeadsupActivity: false } });
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <ProgressCard title={translate('TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.TITLE')}>
      <Body translate="TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.BODY" />
      <CTAButton translationKey="TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.CTA" onPress={beginTreatment} />
    </ProgressCard>
  );
}
