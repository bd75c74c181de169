import { useNavigation } from '@react-navigation/native';

import { push } from '../navigation/go';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { fetchAvailableJoints } from './availableJoints';

/** For patients without a treatment: opens the choice of a joint, with which every new one begins. */
export function useBeginTreatment() {
  const navigation = useNavigation();
  const { api, escalateError } = useApi();
  const { id } = useUser();

  return async () => {
    try {
      const availableJoints = await fetchAvailableJoints(api, id);
      if (!navigation.isFocused()) return; // the patient has gone on to another tab meanwhile
      push(navigation, 'KvPremium', { screen: 'KvPremiumChooseTreatment', params: { availableJoints, isHeadsupActivity: false } });
    } catch (error) {
      escalateError(error);
    }
  };
}
