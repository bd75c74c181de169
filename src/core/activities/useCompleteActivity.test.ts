import { answer, api, calls } from '../../../test/plainApi.ts';
import { completeActivityHelper } from './useCompleteActivity';

test('activities are completed where their type belongs', async () => {
  answer({});
  await completeActivityHelper(api, 3, { id: 7, type: 'functional_test' }, { functionality: { repetitions: 4 } });
  await completeActivityHelper(api, 3, { id: 7, type: 'exercise' });
  expect(calls()).toEqual(['PUT patients/3/activities/7', 'PUT patients/3/exercises/7']);
});
