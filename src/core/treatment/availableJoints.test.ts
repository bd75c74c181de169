import { answer, api, calls } from '../../../test/plainApi.ts';
import { AsyncError } from '../errors';
import { fetchAvailablePainfulJoints } from './availableJoints';

test('joints that the server does not offer may be missing, the usual six may not', async () => {
  const joints = { hip: true, knee: true, lower_back: true, hand: false, shoulder: false, neck: false };
  answer(joints, { ...joints, neck: undefined });
  expect(await fetchAvailablePainfulJoints(api, 3, false)).toEqual(joints);
  expect(calls()).toEqual(['GET patients/3/available_painful_joints?additional_joints=false']);
  await expect(fetchAvailablePainfulJoints(api, 3, true)).rejects.toBeInstanceOf(AsyncError);
});
