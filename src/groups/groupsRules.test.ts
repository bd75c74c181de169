import type { User } from '@/core/user/user';

import { groupsOf, isReleased } from './groupsRules';

const released = { SE: '3.10.0', UK: '', US: '3.100.0' };
test.each([
  ['SE', '3.9.5', false],
  ['SE', '3.10.0', true],
  ['SE', '3.10.0-beta', true],
  ['SE', 'unknown', false],
  ['UK', '9.0.0', false],
  ['US', '9.0.0', false],
  ['FR', '9.0.0', false],
] as const)('in %s, version %s has groups: %s', (market, version, expected) => {
  expect(isReleased(released, market, version)).toBe(expected);
});
test.each([undefined, null, 'on'])('the flag %s releases nothing', flag => expect(isReleased(flag, 'SE', '9.0.0')).toBe(false));

const nobody = { eligibility: { eligible: false, reason: 'no' }, card_dismissed: false };
const member = { ...nobody, eligibility: { eligible: false, reason: 'member_of_a_group' }, membership: { id: 1 } };
const mayJoin = { ...nobody, eligibility: { eligible: true, reason: 'eligible' } };

/** Who it is, what is known, and what follows: the state, then feature, way in and card on Today. */
test.each([
  ['nobody’s', { groups: nobody }, {}, 'notjoined', [true, false, true]],
  ['invited', { groups: mayJoin }, {}, 'notjoined', [true, true, true]],
  ['invited, card put away', { groups: { ...mayJoin, card_dismissed: true } }, {}, 'notjoined', [true, true, false]],
  ['exploring', { state: 'explore', groups: member }, { held: 'ongoing' }, 'explore', [true, true, false]],
  ['member, unread', { groups: member }, { held: undefined }, 'loading', [true, true, false]],
  ['member, waiting', { groups: member }, { held: 'pending' }, 'pending', [true, true, false]],
  ['member', { groups: member }, { held: 'ongoing' }, 'ongoing', [true, true, false]],
  ['member, no release', { groups: member }, { held: 'ongoing', released: false }, 'ongoing', [true, false, false]],
  ['member, ended', { groups: member }, { held: 'dissolved' }, 'ended', [true, true, false]],
  ['member, gone', { groups: member }, { held: null }, 'notjoined', [true, true, true]],
  ['rated', { groups: mayJoin }, { held: 'dissolved', isThanking: true }, 'ended', [true, true, false]],
  ['thanked', { groups: mayJoin }, { held: 'dissolved' }, 'notjoined', [true, true, false]],
  ['joined, record to come', { groups: mayJoin }, { held: 'pending' }, 'notjoined', [true, true, false]],
  [
    'custom week 0',
    { current_course_strategy: 'custom', groups: member },
    { held: 'ongoing', isIntroduction: true },
    'ongoing',
    [false, false, false],
  ],
  ['custom week 1', { current_course_strategy: 'custom', groups: mayJoin }, {}, 'notjoined', [true, true, true]],
] as const)('%s', (_who, user, known, state, shown) => {
  const patient = { state: 'in_treatment', current_course_strategy: 'standard', ...user } as User;
  const groups = groupsOf(patient, { released: true, isIntroduction: false, held: undefined, isThanking: false, ...known });
  expect([groups.state, groups.hasGroupsFeature, groups.canJoinGroups, groups.showGroupsActivity]).toEqual([state, ...shown]);
});
