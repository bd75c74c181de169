import { useMemo, useState } from 'react';

import { useAppConfig } from '../root/contexts';
import { RequestError } from '../server/errors';
import { useApi } from '../server/useApi';
import { fetchAvailableJoints, fetchAvailablePainfulJoints } from '../treatment/availableJoints';
import { useUser } from '../user/useUser';
import type { HealthQuestions } from './healthQuestionsContext';
import type { QuestionRepository } from './questionRepository';
import type { Tag } from './tag';
import { useCustomTreatmentEnabled } from './useCustomTreatmentEnabled';

/** Loads the code of the questions only when they are needed: there is much of it, and most visits need none. */
async function fetchBuilder() {
  try {
    return await import('./repositoryBuilder');
  } catch (error) {
    throw new RequestError('the health questions could not be fetched', error);
  }
}

/** The value for `HealthQuestionsContext` around the screens of one flow. */
export function useHealthQuestionsProvider(): HealthQuestions {
  const { api } = useApi();
  const user = useUser();
  const appConfig = useAppConfig();
  const isCustomTreatmentEnabled = useCustomTreatmentEnabled(appConfig.market);
  const [isLoaded, setIsLoaded] = useState(false);
  const [repository, setRepository] = useState<QuestionRepository>();
  const [tag, setTag] = useState<Tag>();
  const [progress, setProgress] = useState(0);

  const loaders = useMemo(() => {
    async function fetchJoints(isTreatmentSwitching: boolean) {
      if (!isTreatmentSwitching) {
        return { available: await fetchAvailablePainfulJoints(api, user.id, isCustomTreatmentEnabled), previous: [] };
      }
      return fetchAvailableJoints(api, user.id);
    }
    return {
      async loadRepository(isTreatmentSwitching: boolean) {
        if (isLoaded) return;
        const [{ getRepository }, { available, previous }] = await Promise.all([fetchBuilder(), fetchJoints(isTreatmentSwitching)]);
        const flow = { appConfig, user, isTreatmentSwitching, isCustomTreatmentEnabled };
        setRepository(getRepository({ ...flow, availableJoints: available, previousJoints: previous }));
        setIsLoaded(true);
      },
      async loadExploreRepository(isTreatmentSwitching: boolean) {
        const { getExploreRepository } = await fetchBuilder();
        setRepository(getExploreRepository({ appConfig, user, isTreatmentSwitching }));
      },
    };
  }, [api, appConfig, isCustomTreatmentEnabled, isLoaded, user]);

  return useMemo(
    () => ({ isLoaded, repository, tag, progress, setTag, setProgress, ...loaders }),
    [isLoaded, repository, tag, progress, loaders],
  );
}
