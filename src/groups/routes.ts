import { lazyScreen } from '@/design-system/layout/lazyScreen';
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
    MyPostActions: {
      post: GroupPost | GroupComment;
      /** Called when the patient has decided to delete it. */
      onDelete?: () => void;
    };
    NotMyPostActions: { post: GroupPost | GroupComment };
    GroupUploadProfilePictureMenu: undefined;
    PostPhotoActions: { onSelectedImage: (photo: Photo) => void };
    GroupPictures: { pictures: readonly string[]; index: number };
  }
}

/** What patients of a group write to each other. */
export const groupsRoutes = {
  GroupsCreatePost: { component: lazyScreen(() => import('./editor/GroupsCreatePostScreen')) },
  GroupMembersVerticalList: { component: lazyScreen(() => import('./sheets/GroupMembersVerticalList')), options: sheetOptions },
  GroupsMembersTag: { component: lazyScreen(() => import('./sheets/GroupsMembersTag')), options: sheetOptions },
  GroupActions: { component: lazyScreen(() => import('./sheets/GroupActions')), options: sheetOptions },
  MyPostActions: { component: lazyScreen(() => import('./sheets/MyPostActions')), options: sheetOptions },
  NotMyPostActions: { component: lazyScreen(() => import('./sheets/NotMyPostActions')), options: sheetOptions },
  GroupUploadProfilePictureMenu: { component: lazyScreen(() => import('./sheets/GroupUploadProfilePictureMenu')), options: sheetOptions },
  PostPhotoActions: { component: lazyScreen(() => import('./sheets/PostPhotoActions')), options: sheetOptions },
  GroupPictures: {
    component: lazyScreen(() => import('./GroupPicturesScreen')),
    options: { animation: 'fade', trackScreen: null } as const,
  },
};

export const groupsTabs = { Groups: lazyScreen(() => import('./GroupsNavigator')) };
