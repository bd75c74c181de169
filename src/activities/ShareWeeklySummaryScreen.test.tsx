import { screen } from '@testing-library/react';

import { share } from '@/platform/share';
import type { Share } from '@/platform/share/types';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

const sent = vi.fn(async (_content: unknown) => ({ success: true }));

async function openBadge(ways: Pick<Share, 'facebook' | 'instagramStory'>, apps: string[]) {
  Object.assign(share, ways);
  vi.stubGlobal('platformPreset', { links: { canOpen: apps } });
  const { press } = await openApp(playServer(), 'today', 'ShareWeeklySummaryScreen', { ratio: 1 });
  await screen.findByRole('heading', { name: 'Dela dina framsteg' });
  return press;
}
const offered = () => screen.getAllByRole('button').map(button => button.getAttribute('aria-label'));

test('a device that has the app, but no way to share with it, does not offer it', async () => {
  await openBadge({}, ['instagram']);
  expect(offered()).toEqual(['Stäng', 'Dela dina framsteg']);
});

test('a week in gold goes to Instagram with its picture and its page', async () => {
  const press = await openBadge({ facebook: sent, instagramStory: sent }, ['instagram']);
  await press('Instagram');
  const gold: unknown = expect.stringContaining('gold');
  expect(sent.mock.lastCall).toEqual([{ picture: gold, topColor: '#17222F', bottomColor: '#5096E8', link: gold }]);
  expect(offered()).toEqual(['Stäng', 'Facebook', 'Instagram', 'Dela dina framsteg']);
});
