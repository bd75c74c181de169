import { useNavigation } from '@react-navigation/native';

import { useHealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { Tag } from '@/core/health-questions/tag';
import { useApi } from '@/core/server/useApi';
import { useWhileOpen } from '@/core/useWhileOpen';

import type { OnboardingNavigation } from './onboardingStack';

/** Opens the first health question once the questions are there. */
export function useHealthQuestionsStart() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { escalateError } = useApi();
  const { loadRepository } = useHealthQuestionsContext();
  const whileOpen = useWhileOpen();

  return async () => {
    try {
      const isReady = await whileOpen(loadRepository(false).then(() => true));
      if (isReady) navigation.push('HealthQuestions', { analyticsParams: { questionName: Tag[Tag.SEEK_HELP_FOR] } });
    } catch (error) {
      escalateError(error); // the next press loads again
    }
  };
}
