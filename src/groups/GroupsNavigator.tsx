import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import type { HomeTabs } from '@/core/navigation/routes';
import type { Options } from '@/design-system/layout/pageOptions';

import { GroupsPostCommentsScreen } from './comments/GroupsPostCommentsScreen';
import { GroupsEndRatingScreen } from './ending/GroupsEndRatingScreen';
import { GroupsRatingConfirmationScreen } from './ending/GroupsRatingConfirmationScreen';
import { GroupsMainFeedScreen } from './feed/GroupsMainFeedScreen';
import { GroupsGuideScreen } from './GroupsGuideScreen';
import { GroupsLoadingScreen } from './GroupsLoadingScreen';
import type { GroupsStack } from './groupsStack';
import { GroupsGuidelinesScreen } from './joining/GroupsGuidelinesScreen';
import { GroupsPromotionScreen } from './joining/GroupsPromotionScreen';
import { GroupsWaitingRoomScreen } from './joining/GroupsWaitingRoomScreen';
import { useGroups } from './queries';

const Stack = createNativeStackNavigator<GroupsStack>();

/** The tab "Groups": what it shows follows the patient's group, from the invitation to the thanks at its end. */
export default function GroupsNavigator({ navigation, route }: BottomTabScreenProps<HomeTabs, 'Groups'>) {
  const { state, isThanking, setWanted } = useGroups();
  const asked = route.params?.pushNotificationAction;

  useEffect(() => {
    if (!asked || state !== 'ongoing') return; // it waits until the group has been read
    setWanted(asked);
    const target = asked.commentId ? { screen: 'GroupsPostComments', params: { postId: asked.postId } } : { screen: 'GroupsMainFeed' };
    navigation.dispatch(CommonActions.navigate('Groups', { ...target, pop: true }));
  }, [asked, state, navigation, setWanted]);

  function screens() {
    switch (state) {
      case 'loading':
        return <Stack.Screen name="GroupsLoading" component={GroupsLoadingScreen} />;
      case 'explore':
      case 'notjoined':
        return (
          <>
            <Stack.Screen name="GroupsPromotion" component={GroupsPromotionScreen} />
            <Stack.Screen name="GroupsGuidelines" component={GroupsGuidelinesScreen} options={{ animation: 'default' }} />
          </>
        );
      case 'pending':
        return <Stack.Screen name="GroupsWaitingRoom" component={GroupsWaitingRoomScreen} />;
      case 'ongoing':
        return (
          <>
            <Stack.Screen name="GroupsMainFeed" component={GroupsMainFeedScreen} />
            <Stack.Screen name="GroupsPostComments" component={GroupsPostCommentsScreen} options={{ animation: 'default' }} />
            <Stack.Screen name="GroupsGuide" component={GroupsGuideScreen} options={guideOptions} />
          </>
        );
      case 'ended':
        return isThanking ? (
          <Stack.Screen name="GroupsRatingConfirmation" component={GroupsRatingConfirmationScreen} />
        ) : (
          <Stack.Screen name="GroupsEndRating" component={GroupsEndRatingScreen} />
        );
    }
  }
  return <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>{screens()}</Stack.Navigator>;
}

const guideOptions: Options = { trackScreen: false }; // it tells of each of its pages itself
