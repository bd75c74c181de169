import { answer, api } from '../../../test/plainApi.ts';
import { signUpAndSignIn } from './signUp';

test('a refused sign-up leaves the form open, and tells whether the account exists', async () => {
  const onSignedUp = vi.fn();
  const run = () => signUpAndSignIn(api, 'a@b.se', 'secret', 'SE', onSignedUp);
  answer({ success: false, error: 'address taken' });
  await expect(run()).rejects.toMatchObject({ message: 'Sign up unsuccessfull, error: address taken', isTransient: false });
  expect(onSignedUp).not.toHaveBeenCalled();

  answer({ success: true }, 401);
  await expect(run()).rejects.toMatchObject({ message: 'Sign up unsuccessfull, error: ', isTransient: false });
  expect(onSignedUp).toHaveBeenCalledOnce();
});
