import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import analytics from '@/core/telemetry/analytics';
import { updateTranslationLocale } from '@/localisation/translate';

import { GuideModal, type GuidePage } from './GuideModal';

const page = (title: GuidePage['title'], more?: Partial<GuidePage>): GuidePage => ({
  image: 1,
  title,
  body: 'TRANSLATION.HELLO',
  buttons: [{ translate: 'TRANSLATION.NEXT' }],
  lastPage: false,
  ...more,
});
const pages = [page('TRANSLATION.YES'), page('TRANSLATION.NO'), page('TRANSLATION.DONE', { lastPage: true })];

function open(modalPages: GuidePage[]) {
  const onFinish = vi.fn();
  const guide = (list: GuidePage[]) => (
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }}>
      <GuideModal
        modalPages={list}
        onFinish={onFinish}
        analyticsScreenName="Tour"
        analyticsClosedName="Tour closed"
        analyticsFinishedName="Tour finished"
        enableSwiping
      />
    </SafeAreaProvider>
  );
  const view = render(guide(modalPages));
  return { onFinish, replace: (list: GuidePage[]) => view.rerender(guide(list)) };
}
const title = () => screen.getByRole('heading').textContent;
const press = () => fireEvent.click(screen.getByRole('button', { name: 'TRANSLATION.NEXT' }));
function swipe(from: number, to: number) {
  const touch = (pageX: number) => ({ changedTouches: [{ pageX }], touches: [{ pageX }] });
  fireEvent.touchStart(screen.getByRole('heading'), touch(from));
  fireEvent.touchEnd(screen.getByRole('heading'), touch(to));
}

const seen = vi.spyOn(analytics, 'screen');
const tracked = vi.spyOn(analytics, 'track');
beforeEach(() => {
  vi.clearAllMocks();
  updateTranslationLocale('cimode'); // every text is its key
});

test('swipes turn the pages both ways, but never end the guide', () => {
  const { onFinish } = open(pages);
  const titles = [
    [200, 101],
    [300, 100],
    [300, 100],
    [300, 100],
    [100, 300],
    [100, 300],
    [100, 300],
  ].map(([from = 0, to = 0]) => {
    swipe(from, to);
    return title()?.replace('TRANSLATION.', '');
  });
  expect(titles).toEqual(['YES', 'NO', 'DONE', 'DONE', 'NO', 'YES', 'YES']);
  expect(seen.mock.calls.flat()).toEqual(['Tour1', 'Tour2', 'Tour3', 'Tour2', 'Tour1']);
  expect(onFinish).not.toHaveBeenCalled();
});

test('the page waits for what its button does, and stays when that fails', async () => {
  const onPress = vi.fn().mockRejectedValueOnce(new Error('no answer')).mockResolvedValue(undefined);
  const { onFinish } = open([page('TRANSLATION.YES', { lastPage: true, buttons: [{ translate: 'TRANSLATION.NEXT', onPress }] })]);
  press();
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1));
  await new Promise(done => setTimeout(done, 0));
  expect(onFinish).not.toHaveBeenCalled();
  await waitFor(() => {
    press();
    expect(onFinish).toHaveBeenCalledTimes(1);
  });
  expect(tracked).toHaveBeenCalledWith('Tour finished', undefined);
});

test('closed on a page that has just left the list, it tells of the last one and ends once', async () => {
  const { onFinish, replace } = open(pages);
  press();
  await waitFor(() => expect(title()).toBe('TRANSLATION.NO'));
  replace(pages.slice(0, 1));
  expect(title()).toBe('TRANSLATION.YES');
  fireEvent.click(screen.getByRole('button', { name: 'TRANSLATION.CLOSE' }));
  fireEvent.click(screen.getByRole('button', { name: 'TRANSLATION.CLOSE' }));
  expect(tracked).toHaveBeenCalledWith('Tour closed', { location: 'Tour1' });
  expect(onFinish).toHaveBeenCalledTimes(1);
});
