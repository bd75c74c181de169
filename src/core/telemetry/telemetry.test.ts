import { analytics as client } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';

import { NetworkError, WrappedError } from '../errors';
import { UnexpectedStatus } from '../server/errors';
import analytics, { getExceptionProps } from './analytics';
import { redact } from './redact';
import { safeJSONStringify } from './safeJSONStringify';
import { reportError, trace } from './trace';

afterEach(() => vi.restoreAllMocks());

test('secrets are hidden at any depth, in errors too, and the rest stays readable', () => {
  const error = Object.assign(
    new WrappedError('SignUpError', 'refused', new Error('for eyJhbGci.eyJzdWIi.c2ln at https://x/y?email=a@b.c, twice')),
    {
      params: { contactInformation: { password: 'typed' }, steps: [{ Refresh_Token: 'r' }, () => {}], week: 3, url: 'https://x/y?token=t' },
    },
  );
  const clean = redact(error);
  expect(clean).toBeInstanceOf(Error);
  expect(JSON.parse(safeJSONStringify(clean))).toEqual({
    name: 'SignUpError',
    message: 'refused',
    cause: { name: 'Error', message: 'for [redacted] at https://x/y twice' },
    params: { contactInformation: '[redacted]', steps: [{ Refresh_Token: '[redacted]' }], week: 3, url: 'https://x/y' },
  });
  expect(error.params.contactInformation.password).toBe('typed'); // the original is still needed
});

test('what refers to itself is still reported', () => {
  const capture = vi.spyOn(crashReports, 'capture');
  const loop: Record<string, unknown> = { week: 3 };
  loop.self = loop;
  reportError(Object.assign(new Error('looping'), { loop }), 'fatal');
  expect(capture).toHaveBeenCalledWith(expect.objectContaining({ message: 'looping' }), 'fatal');
  expect(safeJSONStringify(loop)).toBe('JSON.stringify failed');
});

test('a breadcrumb has the usual level and type unless told otherwise', () => {
  const breadcrumb = vi.spyOn(crashReports, 'breadcrumb');
  trace('app', 'started');
  trace('navigation', 'moved', 'warn', { to: 'Home' }, 'navigation');
  expect(breadcrumb.mock.calls).toEqual([
    [{ category: 'app', message: 'started', level: 'debug', data: undefined, type: 'default' }],
    [{ category: 'navigation', message: 'moved', level: 'warning', data: { to: 'Home' }, type: 'navigation' }],
  ]);
});

test('what patients write about themselves and where they live reaches the analytics service alone', () => {
  const breadcrumb = vi.spyOn(crashReports, 'breadcrumb');
  const sent = vi.spyOn(client, 'track');
  const written = { why: 'my divorce', comment: 'my knee', otherText: 'my debts', zipCode: '10001' };
  analytics.track('Left', { ...written, rating: 4 });
  expect(sent).toHaveBeenCalledWith('Left', { ...written, rating: 4, platform: 'mobile-app' });
  expect(breadcrumb.mock.lastCall?.[0].data).toEqual({ rating: 4 });
});

test('an error is told by its outermost fields, its causes fill the gaps', () => {
  expect(getExceptionProps(new WrappedError('Outer', 'outer', new UnexpectedStatus(500, 200)))).toEqual({
    name: 'Outer',
    message: 'outer',
    status: 500,
    expected: 200,
    isTransient: false,
  });
  expect(getExceptionProps({ status: '500', cause: { status: 500 } }).status).toBeNull();

  const chain = (length: number): Error => (length ? new Error('', { cause: chain(length - 1) }) : new NetworkError());
  expect(getExceptionProps(chain(5)).isTransient).toBe(true);
  expect(getExceptionProps(chain(6)).isTransient).toBeNull();
});

test('events carry the platform and the older names of activities, and reach the experiments by name', () => {
  const sent = vi.spyOn(client, 'track');
  const tracker = { track: vi.fn(() => Promise.reject(new Error('not ready'))) };
  analytics.setOptimizelyTracker(tracker);
  analytics.trackActivityViewed({ id: 7, type: 'exercise' }, { location: 'ACTIVITY_LIST', platform: 'other' });
  expect(sent).toHaveBeenCalledWith('Activity Viewed', {
    activity_id: 7,
    activity_type: 'EXERCISE',
    location: 'ACTIVITY_LIST',
    platform: 'mobile-app',
  });
  expect(tracker.track).toHaveBeenCalledWith('Activity Viewed');
});
