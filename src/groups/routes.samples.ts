import type { Samples } from '../../test/samples';
import type { GroupMemberWithProgress } from './group';
import type { GroupPost } from './post';
import type { groupsRoutes, groupsTabs } from './routes';

const avatars = { small: null, medium: null, large: null };
const anna: GroupMemberWithProgress = { userId: 12, firstName: 'Anna', avatars, dailyActivitiesCompleted: 2, dailyActivitiesGoal: 3 };
const post: GroupPost = {
  id: 20,
  type: 'text_post',
  date: '2030-01-01T10:00:00Z',
  text: 'Hej @[Bo](13)!',
  member: anna,
  myPost: false,
  postType: 'organic',
  attachments: [],
  reactions: [],
  views: [],
  commentsCount: 0,
};
const patient = 'group';

export const groupsSamples: Samples<keyof typeof groupsRoutes | keyof typeof groupsTabs> = {
  Groups: [{ patient }, { patient: 'join' }, { patient: 'explore' }],
  GroupsCreatePost: { patient, params: { analyticsScreenName: 'GroupsCreatePostModal' } },
  GroupMembersVerticalList: { patient, params: { members: [anna] } },
  GroupsMembersTag: { patient, params: { members: [anna], postStatus: '', setText: () => {} } },
  GroupActions: { patient },
  MyPostActions: { patient, params: { post: { ...post, myPost: true } } },
  NotMyPostActions: { patient, params: { post } },
  GroupUploadProfilePictureMenu: { patient },
  PostPhotoActions: { patient, params: { onSelectedImage: () => {} } },
  GroupPictures: { patient, params: { pictures: ['http://localhost:3000/media/anna.svg'], index: 0 } },
};
