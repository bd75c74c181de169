import { View } from 'react-native';

import { QUERY_KEY } from '@/core/storage/hooks';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { FakeAppContext } from '@/developer/catalogue/fixtures/FakeAppContext';
import { HeldQueries } from '@/developer/catalogue/fixtures/HeldQueries';
import type { StoryModule } from '@/developer/catalogue/story';
import { GroupsContext } from '@/groups/queries';

import { GroupsActivityCard } from './GroupsActivityCard';

const nothing = () => undefined;
const stands = {
  state: 'notjoined',
  hasGroupsFeature: true,
  showGroupsActivity: true,
  isThanking: false,
  setThanking: nothing,
  setWanted: nothing,
} as const;

export const groupsCardStories: StoryModule = {
  kind: 'Groups',
  stories: {
    activity: () => (
      <FakeAppContext>
        <HeldQueries
          data={[
            [['groupStats'], { groupsActive: 56, usersActive: 552 }],
            [[QUERY_KEY, { key: 'GROUPS_VIEWED' }], { value: true }],
          ]}
        >
          <View style={{ flex: 1, gap: SpacingScale.sm2 }}>
            {[false, true].map(canJoinGroups => (
              <GroupsContext key={String(canJoinGroups)} value={{ ...stands, canJoinGroups }}>
                <GroupsActivityCard />
              </GroupsContext>
            ))}
          </View>
        </HeldQueries>
      </FakeAppContext>
    ),
  },
};
