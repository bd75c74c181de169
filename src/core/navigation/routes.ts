import type { NavigationProp, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { TranslationKey } from '@/localisation/textKeys';

import type { ConfirmationPopupParams } from '../activities/activityActions';
import type { Activity, ExerciseActivity, FunctionalTestActivity, TextLessonActivity } from '../activities/activity';
import type { Appointment } from '../appointments/appointment';
import type { ErrorDialogParams } from '../root/actions';
import type { ActiveTherapist } from '../treatment/activeTherapist';
import type { User } from '../user/user';

/** A flow that has screens of its own: it opens at its first, or at the one named. */
type Flow = { screen?: string; params?: object } | undefined;

/** The activity of a push notification or a link, opened once the lists are there. */
export interface OpenActivityRequest {
  type: 'physical_examination' | 'self_care';
}

export type HomeTabs = {
  Explore: undefined;
  PausedTreatment: NonNullable<User['treatment_pause']>;
  Activities: { openActivity?: OpenActivityRequest; isAppointmentCancelled?: boolean } | undefined;
  Messages: undefined;
  Groups: { pushNotificationAction?: object } | undefined;
  Store: { product?: string } | undefined;
  Profile: undefined;
};

export type TopRoutes = {
  Home: NavigatorScreenParams<HomeTabs> | undefined;
  ConfirmationPopup: ConfirmationPopupParams;
  Lesson: { activity: TextLessonActivity; libraryItem: boolean; weekNumber?: number };
  WeeklyHealth: { activity: Activity; weekNumber?: number };
  Exercise: { activity: ExerciseActivity; libraryItem: boolean; weekNumber?: number };
  FollowupHealth: { activity: Activity; weekNumber?: number };
  W1Health: { activity: Activity; weekNumber?: number };
  FunctionalTest: { activity: FunctionalTestActivity; weekNumber?: number };
  Coverage: { screen: 'CoverageIntro'; params?: { activity: Activity } };
  Payment: undefined;
  KvPremium: Flow;
  BookReferralCall: undefined;
  Attestation: { activity: Activity };
  PhysicalExamination: { activity: Activity };
  FinishSelfcareActivityModal: undefined;
  PhysioBioModal: { activeTherapist: ActiveTherapist };
  AppUpdatesScreen: undefined;
  ActivityLibrary: { activityToOpen?: Activity } | undefined;
  Settings: Flow;
  DebugPatientInfoScreen: undefined;
  RequestPushNotification: undefined;
  GroupsCreatePost: Flow;
  TrialOffer: undefined;
  GetStarted: { activity: Activity };
  MeetYourPhysio: { activity: Activity };
  DailyNotificationReminder: { weekNumber?: number; screen?: string; params?: object };
  WeeklySummaryModal: {
    completedExercises: number;
    totalExercises: number;
    currentProtocolWeek: number;
    currentProtocolWeekId: number;
  };
  PremiumCapResetInfo: undefined;
  ShareWeeklySummaryScreen: { ratio: number };
  ActivityInfoModal: { primaryJoint: string; week: number };
  InviteAFriend: undefined;
  CallPreparationGuidelinesTop: { callType: Appointment['medium'] };
  ChangeCreditCardDetails: undefined;
  SelfcareChangeCreditCardDetails: { onCreditCardChangeSuccess?: () => void } | undefined;
  UpdateGoal: { goalId?: number; goalDescription?: string; painValue?: number; functionValue?: number } | undefined;
  TSConfirmationModal: { mostPainfulJoint: string };
  TSTimeToSwitchConfirmation: undefined;
  CallRating: undefined;
  NPOConsent: { activity: Activity };
  PaymentDetails: { initialRouteName?: string; activity?: Activity; onCloseRoute?: string } | undefined;
  AppointmentDetails: { appointment: Appointment; isPreviousAppointment?: boolean };
  PreviousAppointments: { appointments: Appointment[] };
};

export type MainRoutes = {
  Onboarding: undefined;
  Top: NavigatorScreenParams<TopRoutes> | undefined;
};

/** A dialog's own handle. */
export type DialogNavigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'goBack'>;

export type WebViewParams = {
  url?: string;
  title?: TranslationKey | '';
  showBackButton?: boolean;
  showCloseButton?: boolean;
  /** Lets the page use the phone's payment sheet. */
  enableApplePay?: boolean;
  analyticsParams?: Record<string, unknown>;
  /** A text that the page posted, and the address of the page. */
  onMessage?: (text: string, from: string) => void;
  onFileDownload?: (address: string) => void;
};

export type RootRoutes = {
  Main: NavigatorScreenParams<MainRoutes> | undefined;
  Login: Flow;
  Signup: Flow;
  WebView: WebViewParams;
  Debug: Flow;
  MarketSelection: undefined;
  LocaleSelection: undefined;
  Error: ErrorDialogParams;
  GenericDialog: {
    /** Draws the dialog and closes it through the handle it is given. */
    component: ComponentType<{ navigation: DialogNavigation }>;
    analyticsScreenName?: string;
    analyticsParams?: Record<string, unknown>;
  };
  /** `onDidConfirm` runs when the patient has confirmed, before the sign-out begins. */
  Logout: { onDidConfirm?: () => void } | undefined;
};

/** Every screen that can be opened from anywhere. Each name stands for one place only. */
export type Screens = RootRoutes & MainRoutes & TopRoutes & HomeTabs;
