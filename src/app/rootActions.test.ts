import { AsyncError } from '@/core/errors';
import type { AppActions, ErrorDialogParams } from '@/core/root/actions';
import { RequestError, TimeoutError, UnauthorizedError, UpgradeRequiredError } from '@/core/server/errors';

import { createRootActions } from './rootActions';

const offline = 'TRANSLATION.OFFLINE.GENERIC_HEADER';
const usual = 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER';
const own = 'TRANSLATION.ERROR_MESSAGES.APP_CRASH_TITLE';

/** What a failure leads to, with the header of its dialog when there is one. */
function escalate(error: unknown, params?: { translateHeader: typeof own } | null) {
  const led: unknown[] = [];
  const action = (name: string) => () => void led.push(name);
  const appActions = {
    upgradeRequired: action('update'),
    authenticationLost: action('signed out'),
    fatalError: action('crash view'),
  } as unknown as AppActions;
  const dispatch = (send: unknown) => {
    const { payload } = (send as (state: object) => { payload: { params: ErrorDialogParams } })({ routes: [] });
    led.push(payload.params.translateHeader);
  };
  createRootActions({ dispatch }, appActions).escalateError(error, params);
  return led;
}

test.each([
  ['an app that is too old', new UpgradeRequiredError(), ['update'], ['update'], ['update']],
  ['a sign-in that has ended', new UnauthorizedError(), ['signed out'], ['signed out'], ['signed out']],
  ['no connection', new RequestError(), [offline], [own], []],
  ['a slow server', new TimeoutError(), [usual], [own], []],
  ['a failure that stays', new AsyncError('Refused', '', undefined, false), [usual], [usual], []],
  ['a mistake of ours', new TypeError('undefined'), ['crash view'], ['crash view'], []],
])('%s: shown, shown in own words, only reported', (_what, error, shown, ownWords, reported) => {
  expect(escalate(error)).toEqual(shown);
  expect(escalate(error, { translateHeader: own })).toEqual(ownWords);
  expect(escalate(error, null)).toEqual(reported);
});
