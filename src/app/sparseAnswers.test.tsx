import { screen } from '@testing-library/react';

import type { Screens } from '@/core/navigation/routes';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

afterEach(() => vi.unstubAllGlobals());

const missing = { groups: undefined, payer: undefined, avatars: undefined, account_alerts: null };
const insurance = { insurance_found: true, data: { status: 'eligible', secondary_payer: { member_id: 'A2' } } };
const plan = {
  status: 'inactive',
  is_free_trial: null,
  subscription_plan: { id: 4 },
  upcoming_subscription_plan: { id: 5, cost_cents: null },
  started_on: null,
  expires_on: null,
};
const trial = { ...plan, is_free_trial: true };

test.each<[NonNullable<Screens['Settings']>['screen'], string, string, Parameters<typeof playServer>[0]]>([
  ['ProfileSettings', 'today', 'Logga ut', {}],
  ['AccountSettings', 'today', 'Spara', {}],
  ['CoverageSettings', 'us', 'A2', { 'GET us_insurance/patient_insurance/*': insurance, 'GET subscriptions/current': trial }],
  ['SubscriptionSettings', 'us', 'Activate subscription', { 'GET subscriptions/current': plan, 'GET customer': 404 }],
])(
  '%s shows what there is when the service leaves out the rest',
  async (page, name, shown, answers) => {
    if (name === 'us') vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
    const server = playServer(answers);
    server.answer('GET /api/me', { data: { ...server.world.byEmail(`${name}@example.com`)?.user, ...missing } });
    await openApp(server, name, 'Settings', { screen: page } as Screens['Settings']);
    await screen.findByText(shown);
    expect(screen.queryByText(/Invalid|NaN/)).toBeNull();
  },
  60_000,
);
