import { canOpenUrl, LinkingError, openUrl } from './linking';

test('an address that no app takes is false, one that cannot be opened fails as an error of the app', async () => {
  await expect(canOpenUrl('bankid:///')).resolves.toBe(false);
  const failure = await openUrl('javascript:alert(1)').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(LinkingError);
  expect(failure).toMatchObject({ name: 'LinkingError', message: "failed to open 'javascript:alert(1)'", isTransient: false });
});
