import { render } from '@testing-library/react';

import type { Activity } from '@/core/activities/activity';
import { loadTexts } from '@/localisation/tables';
import { updateTranslationLocale } from '@/localisation/translate';

import { CardStatus } from './CardStatus';

beforeAll(async () => {
  await loadTexts('en-GB', { signedIn: true });
  updateTranslationLocale('en-GB');
});

const done = '2026-03-02';
const lock = '';

test.each([
  ['exercise', null, {}, 'Start'],
  ['exercise', '', {}, 'Start'],
  ['exercise', done, {}, 'Completed!'],
  ['exercise', done, { locked: true }, lock],
  ['exercise', null, { selfcarePolling: true }, 'Start'],
  ['physical_examination', null, { locked: true }, lock],
  ['update_payment_method', null, { locked: true }, 'Start'],
  ['update_payment_method', null, { selfcarePolling: true }, lock],
] as const)('%s, completed on %s, %o: "%s"', (type, completed_on, state, expected) => {
  const activity = { id: 1, type, required: true, completed_on } as Activity;
  const { container } = render(<CardStatus activity={activity} market="UK" locked={false} selfcarePolling={false} {...state} />);
  expect(container.textContent).toBe(expected);
});
