import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import profilePicture from '@/assets/images/groups/profile-picture.svg';
import { QUERY_KEY } from '@/core/storage/hooks';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { FakeAppContext } from '@/developer/catalogue/fixtures/FakeAppContext';
import { HeldQueries } from '@/developer/catalogue/fixtures/HeldQueries';
import { samplePicture } from '@/developer/catalogue/fixtures/samplePicture';
import type { StoryModule } from '@/developer/catalogue/story';

import GroupsCreatePostScreen from './editor/GroupsCreatePostScreen';
import { GroupsEndRatingScreen } from './ending/GroupsEndRatingScreen';
import { GroupsRatingConfirmationScreen } from './ending/GroupsRatingConfirmationScreen';
import { allRead } from './feed/feed';
import { GroupGoal } from './feed/GroupGoal';
import { GroupMembers } from './feed/GroupMembers';
import { GroupPostCard } from './feed/GroupPostCard';
import { GroupsFeedHeader } from './feed/GroupsFeedHeader';
import { GroupsMainFeedScreen } from './feed/GroupsMainFeedScreen';
import { PresentationPromptCard } from './feed/PresentationPromptCard';
import { PromptCard } from './feed/PromptCard';
import type { Group, GroupMemberWithProgress } from './group';
import { GroupsGuidelinesScreen } from './joining/GroupsGuidelinesScreen';
import { GroupsPromotionScreen } from './joining/GroupsPromotionScreen';
import { GroupsWaitingRoomScreen } from './joining/GroupsWaitingRoomScreen';
import { feedKey, groupKey } from './keys';
import { GroupMemberAvatar } from './parts/GroupMemberAvatar';
import type { GroupPost } from './post';
import { GroupsContext } from './queries';

const me = 2;
const week = 7 * 86_400_000;
const weeksAgo = (count: number) => new Date(Date.now() - count * week).toISOString();
const avatars = (small: string | null = null) => ({ small, medium: null, large: null });

const member = (userId: number, firstName: string, completed: number, goal: number, picture?: string): GroupMemberWithProgress => ({
  userId,
  firstName,
  avatars: avatars(picture),
  dailyActivitiesCompleted: completed,
  dailyActivitiesGoal: goal,
});
const members = [member(me, 'Karin', 4, 4), member(1, 'Lars', 3, 4, samplePicture), member(3, 'Eva', 0, 4)];

const group: Group = {
  groupId: 1,
  state: 'ongoing',
  startedAt: weeksAgo(1),
  duration: 30 * 86_400,
  activitiesCompleted: 20,
  activitiesGoal: 200,
  me: members[0],
  members,
};

const post = (id: number, userId: number, age: number, text: string, commentsCount: number): GroupPost => ({
  id,
  type: 'text_post',
  date: weeksAgo(age),
  text,
  member: members.find(one => one.userId === userId) ?? members[1]!,
  myPost: false,
  postType: 'organic',
  attachments: [],
  reactions: [],
  views: [],
  commentsCount,
});
const picture = { byteSize: 0, contentType: 'image/jpeg', checksum: '', urls: { original: samplePicture } };
const posts = [
  post(11, 1, 1, 'Hej, jag heter Lars. Jag har haft ont i knät i flera år och vill kunna gå i skogen igen.', 0),
  post(12, me, 2, '2nd post', 1),
  post(13, 3, 3, '1st post', 2),
  { ...post(14, 3, 3, 'iamge post', 2), type: 'image_post' as const, attachments: [picture] },
];

const nothing = () => undefined;
const stands = {
  canJoinGroups: true,
  hasGroupsFeature: true,
  showGroupsActivity: true,
  isThanking: false,
  setThanking: nothing,
  setWanted: nothing,
};

/** A patient who is in the group, or in a smaller one that still waits. */
const InGroup = ({ of: held = group, children }: { of?: Group; children: ReactNode }) => (
  <FakeAppContext
    user={{
      id: me,
      first_name: 'Karin',
      groups: { eligibility: { eligible: true, reason: '' }, membership: { id: 1 }, card_dismissed: false },
      patient_profile: { country: 'Sweden' },
    }}
  >
    <GroupsContext value={{ ...stands, state: held.state === 'dissolved' ? 'ended' : held.state }}>
      <HeldQueries
        data={[
          [groupKey(me), held],
          [[...feedKey(me), held.groupId], allRead(posts)],
          [['groupStats'], { groupsActive: 56, usersActive: 552 }],
          [[QUERY_KEY, { key: 'GROUPS_GUIDE_VIEWED' }], { value: true }],
        ]}
      >
        {children}
      </HeldQueries>
    </GroupsContext>
  </FakeAppContext>
);

/** Each press shows how the bar moves. */
function GrowingGoal() {
  const [activitiesCompleted, setCompleted] = useState(20);
  return (
    <KeyboardDismissingPressable role="group" onPress={() => setCompleted(activitiesCompleted === 20 ? 200 : 20)}>
      <GroupGoal group={{ activitiesCompleted, activitiesGoal: 420 }} daysLeft={1} />
    </KeyboardDismissingPressable>
  );
}

const remaining = (daysLeft: number, hoursLeft: number) => ({ durationInDays: 30, daysLeft, hoursLeft });
const startedAt = new Date('2021-06-17T10:00:00.000Z');

/** What patients of a group see, each screen as it stands for somebody in one. */
export const groupStories: StoryModule = {
  kind: 'Groups',
  wrappers: [InGroup],
  stories: {
    'promo screen': GroupsPromotionScreen,
    'waiting room': () => (
      <InGroup of={{ ...group, state: 'pending', members: members.slice(0, 1) }}>
        <GroupsWaitingRoomScreen />
      </InGroup>
    ),
    'create post': () => <GroupsCreatePostScreen route={{ params: { analyticsScreenName: 'GroupsCreatePostModal', post: posts[1] } }} />,
    'group goal': () => (
      <View style={styles.ground}>
        <GroupGoal group={{ activitiesCompleted: 0, activitiesGoal: 420 }} daysLeft={18} />
        <GroupGoal group={{ activitiesCompleted: 5, activitiesGoal: 420 }} daysLeft={18} />
        <GrowingGoal />
        <GroupGoal group={{ activitiesCompleted: 420, activitiesGoal: 420 }} daysLeft={0} />
      </View>
    ),
    'main feed header': () => (
      <View style={[styles.ground, { gap: SpacingScale.md }]}>
        <GroupsFeedHeader groupDates={{ startedAt, remaining: remaining(20, 480) }} />
        <GroupsFeedHeader groupDates={{ startedAt, remaining: remaining(1, 2) }} />
        <GroupsFeedHeader groupDates={{ startedAt, remaining: remaining(0, 0) }} />
      </View>
    ),
    'main feed': GroupsMainFeedScreen,
    'post group rate': GroupsEndRatingScreen,
    'post group rate with rating': () => <GroupsEndRatingScreen initialRating={3} />,
    thanks: GroupsRatingConfirmationScreen,
    terms: GroupsGuidelinesScreen,
    avatars: () => (
      <View style={styles.avatars}>
        <GroupMemberAvatar member={member(1, 'Karin', 0, 0)} />
        <GroupMemberAvatar member={member(2, 'Karin', 0, 0)} style={{ borderWidth: 1, borderColor: dark_blue._10 }} />
        <GroupMemberAvatar member={member(3, 'Korvana', 0, 0)} />
        <GroupMemberAvatar member={member(3, 'Karin', 0, 0, samplePicture)} />
        <GroupMemberAvatar uploading />
        <GroupMemberAvatar size="large" member={member(4, 'Large', 0, 0)} />
        <GroupMemberAvatar size="large" />
      </View>
    ),
    'profile picture': () => (
      <PromptCard
        title="TRANSLATION.GROUP_UPLOAD_PICTURE.HEADER"
        body="TRANSLATION.GROUP_UPLOAD_PICTURE.BODY"
        button="TRANSLATION.GROUP_UPLOAD_PICTURE.CTA"
        picture={profilePicture}
        onPress={() => undefined}
      />
    ),
    members: () => <GroupMembers members={members} />,
    'feed items': () => (
      <ScrollView style={styles.ground}>
        <GroupPostCard post={posts[2]!} members={members} />
        <PresentationPromptCard />
      </ScrollView>
    ),
  },
};

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: blue._15 },
  avatars: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', backgroundColor: Colors.white },
});
