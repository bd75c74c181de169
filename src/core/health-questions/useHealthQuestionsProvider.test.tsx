import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { answer, calls } from '../../../test/plainApi.ts';
import type { AppConfig } from '../config/appConfig';
import { RootActionsContext } from '../root/actions';
import { AppConfigContext, NetworkConfigContext, RemoteConfigContext, UserContext } from '../root/contexts';
import type { NetworkConfig } from '../server/api';
import type { User } from '../user/user';
import { getQuestion } from './questionRepository';
import { SectionedHealthQuestionData } from './questions';
import { Tag } from './tag';
import { useHealthQuestionsProvider } from './useHealthQuestionsProvider';

function openQuestions(customTreatment: string) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={new QueryClient()}>
      <RemoteConfigContext value={{ feature_flag_custom_treatment_enabled: customTreatment }}>
        <AppConfigContext value={{ market: 'SE', auth: { method: 'email' } } as AppConfig}>
          <NetworkConfigContext value={{ api_root: 'https://server.test/web' } as NetworkConfig}>
            <UserContext value={{ id: 3 } as User}>
              <RootActionsContext value={{ escalateError: vi.fn(), refreshUserAndResetNavigation: vi.fn() }}>{children}</RootActionsContext>
            </UserContext>
          </NetworkConfigContext>
        </AppConfigContext>
      </RemoteConfigContext>
    </QueryClientProvider>
  );
  return renderHook(useHealthQuestionsProvider, { wrapper }).result;
}

const available = { hip: true, knee: true, lower_back: false, hand: false, shoulder: false, neck: false };

test('a failed fetch of the joints can be tried again, and one that succeeds is the last', async () => {
  const questions = openQuestions('{"SE":true}');
  answer(500, available);
  await act(() => expect(questions.current.loadRepository(false)).rejects.toThrow());
  expect(questions.current).toMatchObject({ isLoaded: false, repository: undefined });

  await act(() => questions.current.loadRepository(false));
  await act(() => questions.current.loadRepository(true));
  expect(questions.current.isLoaded).toBe(true);
  expect(calls()).toEqual(Array(2).fill('GET patients/3/available_painful_joints?additional_joints=true'));
});

test('a patient in treatment chooses among the joints for a change, with the weeks of earlier ones', async () => {
  const questions = openQuestions('{}');
  answer({ available, current: { course_week: 3, location: 'hip' }, previous: [{ course_week: 14, location: 'knee' }] });
  await act(() => questions.current.loadRepository(true));
  const picker = getQuestion(questions.current.repository ?? new Map(), Tag.SEEK_HELP_FOR);
  if (!(picker instanceof SectionedHealthQuestionData)) throw new Error('no picker');
  expect(picker.faq).toBe(true);
  expect(picker.firstOptions().map(({ id, course_week }) => [id, course_week])).toEqual([
    ['hip', null],
    ['knee', 14],
  ]);
});

test('one bad member of the flag turns recent pain off everywhere', async () => {
  const questions = openQuestions('{"SE":true,"UK":"yes"}');
  answer(available);
  await act(() => questions.current.loadRepository(false));
  expect(calls()).toEqual(['GET patients/3/available_painful_joints?additional_joints=false']);
});
