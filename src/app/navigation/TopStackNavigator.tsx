import { createNativeStackNavigator, type NativeStackNavigationOptions, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import { activitiesRoutes } from '@/activities/routes';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import type { TopRoutes } from '@/core/navigation/routes';
import type { ScreenTracking } from '@/core/navigation/trackScreen';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { exerciseRoutes } from '@/exercise/routes';

import HomeBottomTabsNavigator from '../tabs/HomeBottomTabsNavigator';

const Stack = createNativeStackNavigator<TopRoutes>();

type Options = NativeStackNavigationOptions & ScreenTracking;
type Screen<N extends keyof TopRoutes> = FunctionComponent<NativeStackScreenProps<TopRoutes, N>>;

const placeholder = { component: lazyScreen(() => import('../screens/PlaceholderScreen')) };

/** Every screen of the signed-in app. Those of features still to come lead to one honest page with a way back. */
const screens: { [N in keyof TopRoutes]: { component: Screen<N>; options?: Options } } = {
  Home: { component: HomeBottomTabsNavigator },
  ConfirmationPopup: { component: activitiesRoutes.ConfirmationPopup },
  Lesson: { component: exerciseRoutes.Lesson, options: { trackScreen: false } },
  WeeklyHealth: { ...placeholder, options: { trackScreen: false } },
  Exercise: { component: exerciseRoutes.Exercise, options: { trackScreen: false } },
  FollowupHealth: { ...placeholder, options: { trackScreen: false } },
  W1Health: { ...placeholder, options: { trackScreen: false } },
  FunctionalTest: { component: exerciseRoutes.FunctionalTest, options: { trackScreen: false } },
  Coverage: placeholder,
  Payment: placeholder,
  KvPremium: placeholder,
  BookReferralCall: { ...placeholder, options: { trackScreen: false } },
  Attestation: { component: exerciseRoutes.Attestation },
  PhysicalExamination: { component: exerciseRoutes.PhysicalExamination },
  FinishSelfcareActivityModal: placeholder,
  PhysioBioModal: placeholder,
  AppUpdatesScreen: placeholder,
  ActivityLibrary: { component: activitiesRoutes.ActivityLibrary, options: { presentation: 'modal' } },
  Settings: placeholder,
  DebugPatientInfoScreen: placeholder,
  RequestPushNotification: { component: activitiesRoutes.RequestPushNotification },
  GroupsCreatePost: placeholder,
  TrialOffer: placeholder,
  GetStarted: { component: exerciseRoutes.GetStarted },
  MeetYourPhysio: { component: exerciseRoutes.MeetYourPhysio },
  DailyNotificationReminder: { component: exerciseRoutes.DailyNotificationReminder },
  WeeklySummaryModal: { component: activitiesRoutes.WeeklySummaryModal, options: TransparentModalScreenOptions },
  PremiumCapResetInfo: placeholder,
  ShareWeeklySummaryScreen: { component: activitiesRoutes.ShareWeeklySummaryScreen },
  ActivityInfoModal: { component: activitiesRoutes.ActivityInfoModal },
  InviteAFriend: placeholder,
  CallPreparationGuidelinesTop: placeholder,
  ChangeCreditCardDetails: placeholder,
  SelfcareChangeCreditCardDetails: placeholder,
  UpdateGoal: placeholder,
  TSConfirmationModal: placeholder,
  TSTimeToSwitchConfirmation: placeholder,
  CallRating: placeholder,
  NPOConsent: placeholder,
  PaymentDetails: placeholder,
  AppointmentDetails: placeholder,
  PreviousAppointments: placeholder,
};

export const TopStackNavigator = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_bottom' }}>
    {(Object.keys(screens) as (keyof TopRoutes)[]).map(name => (
      <Stack.Screen key={name} name={name} component={screens[name].component as FunctionComponent} options={screens[name].options} />
    ))}
  </Stack.Navigator>
);
