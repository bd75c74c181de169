import { act, renderHook, waitFor } from '@testing-library/react';

import { links } from '@/platform/links';

import { useUniversalLink } from './useUniversalLink';

/** Follows a link as the browser does, whose report comes a moment later. */
async function arrive(fragment: string) {
  await act(async () => {
    const changed = new Promise(resolve => window.addEventListener('hashchange', resolve, { once: true }));
    location.hash = fragment;
    await changed;
  });
}

test('a link waits for the side that serves it, and opens once', async () => {
  history.replaceState(null, '', '/?product=3#/app/store');
  const signIn = renderHook(() => useUniversalLink('signIn'));
  await act(async () => {});
  expect(signIn.result.current).toBeUndefined();
  await arrive('#/app/profile');
  expect(signIn.result.current).toBeUndefined();
  signIn.unmount();

  const first = renderHook(() => useUniversalLink('signedIn'));
  await waitFor(() => expect(first.result.current).toMatchObject({ name: 'Profile', params: { product: '3' } }));
  first.unmount();
  expect(location.href).not.toContain('profile');
  expect(await links.newestLink()).toBeNull();

  const next = renderHook(() => useUniversalLink('signedIn'));
  await act(async () => {});
  expect(next.result.current).toBeUndefined();
});

test('the same link opens again when it comes again; one that leads nowhere clears it', async () => {
  const { result } = renderHook(() => useUniversalLink('signedIn'));
  await arrive('#/app/profile');
  const first = result.current;
  expect(first?.name).toBe('Profile');
  await arrive('#/app/profile');
  expect(result.current).toEqual(first);
  expect(result.current).not.toBe(first);
  await arrive('#/elsewhere');
  expect(result.current).toBeUndefined();
});
