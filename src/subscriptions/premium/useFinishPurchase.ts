import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { clearAnswers, getAnswer } from '@/core/health-questions/answers';
import { Tag } from '@/core/health-questions/tag';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { useKvPremiumContext } from '@/core/subscriptions/kvPremiumContext';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';

import { switchTreatmentProgramSeparately } from '../switch/requests';
import { useCloseFlow } from './closeFlow';

/**
 * Finishes a purchase. If it was made for another joint, the treatment changes to that one: at once, since the app may be closed while the
 * thanks are read. The next page opens once there was time to read them, even if the patient has left the screen. Without another joint the
 * flow just closes.
 */
export function useFinishPurchase() {
  const navigation = useNavigation();
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { healthReportSubmitted, setHealthReportSubmitted, afterPurchase } = useKvPremiumContext();
  const closeFlow = useCloseFlow();
  // Read only once: the patient may open the flow again before this purchase is finished.
  const [newJoint] = useState(() => (healthReportSubmitted ? String(getAnswer(Tag.SEEK_HELP_FOR)) : undefined));
  const [hasFailed, setHasFailed] = useState(false);
  const isOpen = useRef(true);

  const changeTreatment = () => (newJoint === undefined ? Promise.resolve() : switchTreatmentProgramSeparately(api, id));

  async function leadOn(change: Promise<void>) {
    if (newJoint === undefined) return closeFlow();
    try {
      await change;
    } catch (error) {
      setHasFailed(true);
      const tryAgain = { translateLabel: 'TRANSLATION.TRY_AGAIN', onPress: () => void finish() } as const;
      escalateError(error, isOpen.current ? undefined : { actions: [tryAgain] });
      return;
    }
    setHealthReportSubmitted(false);
    clearAnswers();
    push(navigation, 'TSConfirmationModal', { mostPainfulJoint: newJoint });
  }

  const finish = () => leadOn(changeTreatment());

  const begin = useEffectEvent(() => {
    const change = changeTreatment();
    change.catch(() => {}); // `leadOn` tells of it after the thanks
    afterPurchase(() => {
      analytics.track(AnalyticEvents.SELFCARE_ACTIVATION.COMPLETE);
      return leadOn(change);
    });
  });
  useEffect(() => {
    isOpen.current = true;
    begin();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return { hasFailed, finish };
}
