import { answer, api } from '../../../test/plainApi.ts';
import { signUpAndSignIn } from './signUp';

test('a refused sign-up signs in all the same when its entries fit an account', async () => {
  const signUp = () => signUpAndSignIn(api, 'a@b.se', 'secret', 'SE');
  const refused = { success: false, error: 'address taken' };
  answer(refused, 401);
  await expect(signUp()).rejects.toMatchObject({ message: 'Sign up unsuccessfull, error: address taken', isTransient: false });

  const token = `e30.${btoa('{"custom:roles":"patient"}')}.x`;
  answer(refused, { result: { id_token: token, refresh_token: 'refresh' } });
  expect(await signUp()).toMatchObject({ refreshToken: 'refresh' });
});
