import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { storeAnswer } from '@/core/health-questions/answers';
import { Tag } from '@/core/health-questions/tag';
import analytics from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';

import { useContinueSoon } from './useContinueSoon';

/** These joints have no sides to ask for. */
const withoutSides = ['lower_back', 'neck'];

/** One press is the answer. After it nothing more can be chosen until the patient comes back to the question. */
export function useSinglePick(tag: Tag, onNext: () => Promise<void>) {
  const user = useUser();
  const continueSoon = useContinueSoon(onNext);
  const [isPicked, setIsPicked] = useState(false);
  useFocusEffect(useCallback(() => setIsPicked(false), []));

  function pick(id: string) {
    setIsPicked(true);
    storeAnswer(tag, id);
    if (tag === Tag.MOST_PAINFUL_JOINT || (tag === Tag.SEEK_HELP_FOR && withoutSides.includes(id))) {
      analytics.identify(String(user.id), { painPosition: id });
    }
    continueSoon();
  }

  return [isPicked, pick] as const;
}
