import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    GroupsCreatePost: undefined;
  }
}

/** What patients of a group write to each other. */
export const groupsRoutes = {
  GroupsCreatePost: placeholder,
};

export const groupsTabs = { Groups: placeholder.component };
