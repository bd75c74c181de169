import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** The screens within the tab "Groups". Which of them there are depends on where the group stands. */
export type GroupsStack = {
  GroupsLoading: undefined;
  GroupsPromotion: undefined;
  GroupsGuidelines: undefined;
  GroupsWaitingRoom: undefined;
  GroupsMainFeed: undefined;
  GroupsPostComments: { postId: number; focusInput?: boolean };
  GroupsEndRating: undefined;
  GroupsRatingConfirmation: undefined;
  GroupsGuide: undefined;
};

export type GroupsNavigation = NativeStackNavigationProp<GroupsStack>;
