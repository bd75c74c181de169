import { createBottomTabNavigator, type BottomTabBarButtonProps, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { getFocusedRouteNameFromRoute, type TabNavigationState } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { activitiesTabs } from '@/activities/routes';
import { useConversation } from '@/care-team/queries';
import { careTeamTabs } from '@/care-team/routes';
import { useStoreEnabled } from '@/core/config/useStoreEnabled';
import { firstHomeTab } from '@/core/navigation/firstHomeTab';
import type { HomeTabs } from '@/core/navigation/routes';
import { BadgeManager } from '@/core/push/badgeManager';
import { useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { isSecondTap } from '@/design-system/buttons/secondTap';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { TypographyStyles, TypographyType } from '@/design-system/typography/TypographyStyles';
import { useGroups } from '@/groups/queries';
import { groupsTabs } from '@/groups/routes';
import { useGroupsTab } from '@/groups/useGroupsTab';
import type { TranslationKey } from '@/localisation/textKeys';
import { profileTabs } from '@/profile/routes';

import { Badge } from './Badge';
import { BottomBarImage, type TabImage } from './BottomBarImage';
import { useShouldShowMePageBadge } from './updateBadge';

const captionSize = TypographyStyles[TypographyType.CAPTION].fontSize;
const Tab = createBottomTabNavigator<HomeTabs>();

/** Five words side by side fit from this width on. Below it, as on a phone that enlarges all pages, they shrink with the page. */
const smallestPhone = 320;

function TabLabel({ translate, color }: { translate: TranslationKey; color: string }) {
  const fontSize = captionSize * Math.min(1, useWindowDimensions().width / smallestPhone);
  return <Caption translate={translate} numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.label, { color, fontSize }]} />;
}

/** Sheets have their last button where the tabs are: a double tap on it must not also open a tab. */
const TabButton = ({ onPress, ...rest }: BottomTabBarButtonProps) => (
  <PlatformPressable {...rest} onPress={event => isSecondTap(event) || onPress?.(event)} />
);

function tabOptions(label: TranslationKey, image: TabImage, testID?: string, waiting = 0): BottomTabNavigationOptions {
  return {
    tabBarButtonTestID: testID,
    tabBarLabel: ({ color }) => <TabLabel translate={label} color={color} />,
    tabBarIcon: ({ focused }) => (
      // The navigator draws each icon twice, one above the other: its number must be read out once.
      <View aria-hidden={!focused}>
        <BottomBarImage focused={focused} image={image} />
        <Badge numMessages={waiting} />
      </View>
    ),
  };
}

/** Browsers lay closed tabs behind the open one, where the keyboard would still find their buttons. */
const unreachable: object = { visibility: 'hidden' };
const isOpen = ({ routes, index }: TabNavigationState<HomeTabs>, { key }: { key: string }) => routes[index]?.key === key;

/** The tabs of a patient whose onboarding is done. The first depends on where their treatment stands. */
export default function HomeBottomTabsNavigator() {
  const user = useUser();
  const { unreadMessageCount, readLatestUnreadMessage, getConversation } = useConversation();
  const { hasGroupsFeature } = useGroups();
  const { badgeValue, groupsScreenListeners } = useGroupsTab();
  const storeEnabled = useStoreEnabled();
  const updateWaits = useShouldShowMePageBadge();
  const { mutate: storeBadgeClicked } = useSetStorageValue('WAS_BADGE_NOTIFICATION_CLICKED');
  const insets = useSafeAreaInsets();
  const insetsOfTabs = useMemo(() => ({ ...insets, bottom: 0 }), [insets]); // the strip below them keeps all of them clear
  const [hasShadow, setHasShadow] = useState(true);
  const [messagesVisited, setMessagesVisited] = useState(false);

  useEffect(() => {
    BadgeManager.getInstance().setUnreadMessageCount(user, messagesVisited ? 0 : unreadMessageCount);
  }, [user, unreadMessageCount, messagesVisited]);

  useEffect(() => {
    if (updateWaits) analytics.track(AnalyticEvents.APP_UPDATES.APP_UPDATE_AVAILABLE);
  }, [updateWaits]);

  const messagesListeners = {
    focus: () => {
      setHasShadow(false);
      setMessagesVisited(true);
    },
    blur: () => {
      setHasShadow(true);
      void readLatestUnreadMessage();
      void getConversation();
    },
  };
  const profileListeners = {
    focus: () => {
      if (!updateWaits) return;
      storeBadgeClicked(true);
      analytics.track(AnalyticEvents.APP_UPDATES.MY_PAGE_TAPPED);
    },
  };

  const first = firstHomeTab(user);
  return (
    <View style={styles.page}>
      <Tab.Navigator
        layout={({ children }) => <SafeAreaInsetsContext value={insetsOfTabs}>{children}</SafeAreaInsetsContext>}
        screenOptions={({ navigation, route }) => ({
          headerShown: false,
          tabBarButton: props => <TabButton {...props} />,
          sceneStyle: !isOpen(navigation.getState(), route) && unreachable,
          tabBarHideOnKeyboard: Platform.OS === 'android', // iPhones keep it behind the keyboard
          tabBarActiveTintColor: blue._100,
          tabBarInactiveTintColor: dark_blue._70,
          tabBarLabelPosition: 'below-icon',
          tabBarStyle: [styles.bar, hasShadow && styles.raised],
        })}
      >
        {first === 'Explore' && (
          <Tab.Screen
            name="Explore"
            component={profileTabs.Explore}
            options={tabOptions('TRANSLATION.NAVIGATION.ACTIVITIES', 'today', 'exploreTabBarButton')}
          />
        )}
        {first === 'PausedTreatment' && (
          <Tab.Screen
            name="PausedTreatment"
            component={activitiesTabs.PausedTreatment}
            options={tabOptions('TRANSLATION.NAVIGATION.ACTIVITIES', 'today', 'treatmentPausedTabBarButton')}
          />
        )}
        {first === 'Activities' && (
          <Tab.Screen
            name="Activities"
            component={activitiesTabs.Activities}
            options={tabOptions('TRANSLATION.NAVIGATION.ACTIVITIES', 'today', 'activitiesTabBarButton')}
          />
        )}
        <Tab.Screen
          name="Messages"
          component={careTeamTabs.Messages}
          listeners={messagesListeners}
          options={tabOptions('TRANSLATION.NAVIGATION.MESSAGES', 'messages', 'messagesTabBarButton', unreadMessageCount)}
        />
        {hasGroupsFeature && (
          <Tab.Screen
            name="Groups"
            component={groupsTabs.Groups}
            listeners={groupsScreenListeners}
            options={({ route }) => ({
              ...tabOptions('TRANSLATION.NAVIGATION.GROUPS', 'groups', 'groupsTabBarButton', badgeValue),
              // Another press leads back to the feed, but a double tap would close the guide for good before anybody has seen it.
              tabBarRepeatedPressBehavior: { popToTop: getFocusedRouteNameFromRoute(route) !== 'GroupsGuide' },
            })}
          />
        )}
        {storeEnabled && (
          <Tab.Screen
            name="Store"
            component={profileTabs.Store}
            options={{ ...tabOptions('TRANSLATION.NAVIGATION.STORE', 'store'), lazy: false }}
          />
        )}
        <Tab.Screen
          name="Profile"
          component={profileTabs.Profile}
          listeners={profileListeners}
          options={tabOptions('TRANSLATION.NAVIGATION.PROFILE', 'profile', 'myPageTabBarButton', updateWaits ? 1 : 0)}
        />
      </Tab.Navigator>
      <View style={[styles.strip, { height: Math.max(0, insets.bottom - SpacingScale.sm) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { height: 56 + SpacingScale.sm, paddingBottom: SpacingScale.sm, backgroundColor: Colors.white },
  raised: { ...Shadows.titleBar, borderColor: 'transparent' },
  // Over the item's own padding, for the longest word on the smallest phone.
  label: { marginHorizontal: -5, maxWidth: '160%' },
  strip: { backgroundColor: Colors.white },
});
