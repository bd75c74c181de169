import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { placeholder } from '@/design-system/layout/placeholder';
import { sheetOptions } from '@/design-system/sheets/sheetOptions';
import type { Photo } from '@/platform/photos/types';

import type { GroupMember, GroupMemberWithProgress } from './group';
import type { GroupComment, GroupPost } from './post';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    GroupsCreatePost: {
      /** What is edited; without it the patient writes a new post. */
      post?: GroupPost | GroupComment;
      /** The new post introduces its writer. */
      presentation?: boolean;
      /** For the analytics: where an introduction was begun. */
      variant?: string;
      shouldOpenImagePicker?: boolean;
      analyticsScreenName: 'GroupsCreatePostModal' | 'GroupsEditPost';
    };
    GroupMembersVerticalList: { title?: string; members: GroupMemberWithProgress[] };
    GroupsMembersTag: { members: GroupMember[]; postStatus: string; setText: (text: string) => void };
    GroupActions: undefined;
    MyPostActions: { post: GroupPost | GroupComment };
    NotMyPostActions: { post: GroupPost | GroupComment };
    GroupUploadProfilePictureMenu: undefined;
    PostPhotoActions: { onSelectedImage: (photo: Photo) => void };
    GroupPictures: { pictures: readonly string[]; index: number };
  }
}

const sheet = { ...placeholder, options: sheetOptions };

/** What patients of a group write to each other. */
export const groupsRoutes = {
  GroupsCreatePost: placeholder,
  GroupMembersVerticalList: sheet,
  GroupsMembersTag: sheet,
  GroupActions: sheet,
  MyPostActions: sheet,
  NotMyPostActions: sheet,
  GroupUploadProfilePictureMenu: sheet,
  PostPhotoActions: sheet,
  GroupPictures: {
    component: lazyScreen(() => import('./GroupPicturesScreen')),
    options: { animation: 'fade', trackScreen: false } as const,
  },
};

export const groupsTabs = { Groups: lazyScreen(() => import('./GroupsNavigator')) };
