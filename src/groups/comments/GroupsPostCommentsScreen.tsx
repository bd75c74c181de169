import PlaceholderScreen from '@/design-system/layout/PlaceholderScreen';

/** A post with its comments, and the field to write one. Still to be built. */
export const GroupsPostCommentsScreen = PlaceholderScreen;
