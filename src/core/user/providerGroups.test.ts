import { answer, api } from '../../../test/plainApi.ts';
import { addProviderGroupIntoUser, providerGroupProfile } from './providerGroups';

test('a clinic that the server refuses does not pass as saved', async () => {
  answer(404, 422);
  expect(await providerGroupProfile(api, 3)).toBeNull();
  await expect(addProviderGroupIntoUser(api, 3, 9)).rejects.toMatchObject({ status: 422 });
});
