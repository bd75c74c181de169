import { useQueryClient } from '@tanstack/react-query';

import { localNow } from '@/core/activities/activitiesContext';
import { AsyncError } from '@/core/errors';
import { useAppActions } from '@/core/root/contexts';
import { UnexpectedResponse } from '@/core/server/errors';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';

import { NoGroupError } from './errors';
import type { Group } from './group';
import { feedKey, groupKey } from './keys';
import { useGroups } from './queries';
import * as requests from './requests';

const events = AnalyticEvents.GROUPS;

/** Joins, rates and leaves a group. What the server has accepted is done, even if the patient's record cannot be read afterwards. */
export function useMembership() {
  const { api, escalateError } = useApi();
  const { refreshUser, updateUserProperties } = useAppActions();
  const client = useQueryClient();
  const { setThanking } = useGroups();
  const { id, groups, patient_profile } = useUser();
  const membershipId = groups.membership?.id;
  const isTermsAccepted = Boolean(patient_profile.groups_tac_accepted_at);

  const hold = (group: Group | null) => client.setQueryData<Group | null>(groupKey(id), group);
  const readGroup = () => client.refetchQueries({ queryKey: groupKey(id) });
  const followUser = () => refreshUser(api).catch((error: unknown) => escalateError(error, null));

  async function acceptTerms() {
    analytics.track(events.GROUPS_CONSENTED);
    const { patient_profile: saved } = await updateUserProperties(api, id, { patient_profile: { groups_tac_accepted_at: localNow() } });
    if (!saved.groups_tac_accepted_at) throw new UnexpectedResponse('Accepted T&C for groups not saved on backend');
  }

  return {
    isTermsAccepted,

    /** Fails when there is no group to join. */
    async joinGroup() {
      const held = client.getQueryData<Group | null>(groupKey(id));
      if (held && held.state !== 'dissolved') {
        // An earlier press has joined it; only the patient's record could not be read.
        const { groups: known } = await refreshUser(api);
        if (known.membership) return;
      }
      if (!isTermsAccepted) await acceptTerms();
      const group = await requests.joinGroup(api, id).catch(async (error: unknown) => {
        // The server refuses who has joined already: the answer to an earlier press may have been lost.
        const { groups: known } = await refreshUser(api);
        if (known.membership) return undefined;
        throw error;
      });
      if (group === undefined) return; // it opens once it has been read
      if (!group) throw new AsyncError('JoinGroupError', 'There is no group to join', undefined, true);
      if (group.state === 'ongoing') analytics.track(events.JOINED_GROUP);
      trace('groups', 'joined group', 'debug', { groupId: group.groupId, state: group.state });
      hold(group);
      await refreshUser(api); // names the membership, with which the group opens
    },

    /** Confirms that the group has ended. */
    async rateExperience(rating: { rating: number; comment?: string }) {
      if (!membershipId) throw new NoGroupError();
      await requests.saveMembership(api, membershipId, { dissolution_confirmed: true });
      analytics.track(events.END_RATING, rating);
      setThanking(true);
      void followUser();
    },

    dismissThanks() {
      if (membershipId) {
        hold(null); // the patient's record has not followed yet
        void readGroup();
      }
      setThanking(false);
    },

    async leaveGroup() {
      if (!membershipId) throw new NoGroupError();
      trace('groups', 'Group leaved');
      await requests.leaveGroup(api, membershipId);
      hold(null);
      client.removeQueries({ queryKey: feedKey(id), type: 'inactive' });
      await followUser();
    },

    /** For developers. */
    async endGroup(groupId: number) {
      await requests.dissolveGroup(api, groupId);
      await readGroup();
    },
  };
}
