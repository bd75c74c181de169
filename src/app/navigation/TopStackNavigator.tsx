import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import { activitiesRoutes } from '@/activities/routes';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import type { TopRoutes } from '@/core/navigation/routes';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { blue } from '@/design-system/tokens/colors';
import { exerciseRoutes } from '@/exercise/routes';

import HomeBottomTabsNavigator from '../tabs/HomeBottomTabsNavigator';
import { closable, page, physioBioOptions, type Options } from './topScreenOptions';

const Stack = createNativeStackNavigator<TopRoutes>();

type Screen<N extends keyof TopRoutes> = FunctionComponent<NativeStackScreenProps<TopRoutes, N>>;

const changeCard = page('TRANSLATION.CHANGE_CC.TITLE', { testID: 'settingsScreen' });

const placeholder = { component: lazyScreen(() => import('../screens/PlaceholderScreen')) };

/**
 * Every screen of the signed-in app. Those of features still to come lead to one honest page with a way back. None has the
 * presentation "modal": iPhones draw such a screen as a sheet, and all that is opened from it, so that no film could fill the display.
 */
const screens: {
  [N in keyof TopRoutes]: { component: Screen<N>; options?: Options | ((props: NativeStackScreenProps<TopRoutes, N>) => Options) };
} = {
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
  FinishSelfcareActivityModal: { ...placeholder, options: TransparentModalScreenOptions },
  PhysioBioModal: { ...placeholder, options: physioBioOptions },
  AppUpdatesScreen: placeholder,
  ActivityLibrary: {
    component: activitiesRoutes.ActivityLibrary,
    options: { contentStyle: { backgroundColor: blue._15 } },
  },
  Settings: placeholder,
  DebugPatientInfoScreen: placeholder,
  RequestPushNotification: { component: activitiesRoutes.RequestPushNotification },
  GroupsCreatePost: placeholder,
  TrialOffer: placeholder,
  GetStarted: { component: exerciseRoutes.GetStarted },
  MeetYourPhysio: { component: exerciseRoutes.MeetYourPhysio },
  DailyNotificationReminder: { component: exerciseRoutes.DailyNotificationReminder },
  WeeklySummaryModal: { component: activitiesRoutes.WeeklySummaryModal, options: TransparentModalScreenOptions },
  PremiumCapResetInfo: {
    ...placeholder,
    options: page('TRANSLATION.PREMIUM.CAP_RESET_INFO.HEADER', { back: true }),
  },
  // Opened from a dialog: there an iPhone would make a sheet of it.
  ShareWeeklySummaryScreen: { component: activitiesRoutes.ShareWeeklySummaryScreen, options: { presentation: 'fullScreenModal' } },
  ActivityInfoModal: { component: activitiesRoutes.ActivityInfoModal },
  InviteAFriend: placeholder,
  CallPreparationGuidelinesTop: placeholder,
  ChangeCreditCardDetails: { ...placeholder, options: changeCard },
  SelfcareChangeCreditCardDetails: { ...placeholder, options: changeCard },
  UpdateGoal: {
    ...placeholder,
    options: page('TRANSLATION.PROFILE.ME.GOAL.HEADER', { back: true, close: false }),
  },
  TSConfirmationModal: placeholder,
  TSTimeToSwitchConfirmation: { ...placeholder, options: closable },
  CallRating: { ...placeholder, options: closable },
  NPOConsent: placeholder,
  PaymentDetails: placeholder,
  AppointmentDetails: placeholder,
  PreviousAppointments: {
    ...placeholder,
    options: page('TRANSLATION.PROFILE.APPOINTMENT.PREVIOUS_APPOINTMENTS'),
  },
};

/** Each row fits its own route; what the rows have in common is enough to list them. */
const rows = Object.entries(screens) as [keyof TopRoutes, { component: FunctionComponent; options?: Options }][];

export const TopStackNavigator = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_bottom' }}>
    {rows.map(([name, row]) => (
      <Stack.Screen key={name} name={name} {...row} />
    ))}
  </Stack.Navigator>
);
