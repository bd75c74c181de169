import { AsyncError } from '@/core/errors';

import { answer, api } from '../../../test/plainApi.ts';
import { getLastVoiceCall, getTwilioToken, getVoiceCallById } from './requests';

test('a call that is no longer known is no failure, a failing server may be asked again', async () => {
  answer(404, 404, 503);
  expect(await getVoiceCallById(api, '9')).toBeNull();
  expect(await getLastVoiceCall(api)).toBeNull();
  await expect(getLastVoiceCall(api)).rejects.toMatchObject({ isTransient: true });
});

test('no call starts without a token', async () => {
  answer({ token: '' });
  await expect(getTwilioToken(api, 'a')).rejects.toBeInstanceOf(AsyncError);
});
