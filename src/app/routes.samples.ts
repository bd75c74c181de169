import { activitiesSamples } from '@/activities/routes.samples';
import type { Appointment } from '@/core/appointments/appointment';
import type { Screens } from '@/core/navigation/routes';
import { exerciseSamples } from '@/exercise/routes.samples';
import { loginSamples } from '@/login/routes.samples';
import { signupSamples } from '@/signup/routes.samples';

import { plainActivity, type Samples } from '../../test/samples';

const ofFeatures = { ...activitiesSamples, ...exerciseSamples, ...loginSamples, ...signupSamples };

const appointment: Appointment = {
  id: 1,
  address: null,
  mode: 'digital',
  medium: 'video',
  purpose: 'follow_up',
  start_time: '2030-01-01T10:00:00Z',
  end_time: '2030-01-01T10:30:00Z',
  state: 'booked',
  cents: null,
  currency: null,
  health_care_professional_id: 201,
  health_care_professional_full_name: 'Maria Berg',
  health_care_provider_service_id: null,
  health_care_service_name: null,
  payment_method: 'none',
  health_care_professional_avatar: null,
};

/** The screens that lie here, or that no feature brings yet. */
const ofTheApp: Samples<Exclude<keyof Screens, keyof typeof ofFeatures>> = {
  Main: {},
  Onboarding: { patient: 'new' },
  Top: {},
  Home: {},
  WebView: { params: { url: 'http://localhost:3000/pages/terms', showCloseButton: true } },
  Debug: {},
  Error: { params: { header: 'Något gick fel', message: 'Försök igen.' } },
  GenericDialog: { params: { component: () => 'Är du säker?' } },

  Explore: { patient: 'explore' },
  Messages: { patient: 'chat' },
  Groups: { patient: 'group' },
  Store: {},
  Profile: {},

  WeeklyHealth: { params: { activity: plainActivity('weekly_health_report') } },
  FollowupHealth: { params: { activity: plainActivity('followup_health_report') } },
  W1Health: { params: { activity: plainActivity('w1_health_report') } },
  Coverage: { patient: 'us', params: { screen: 'CoverageIntro' } },
  Payment: {},
  KvPremium: {},
  BookReferralCall: { patient: 'us-trial' },
  FinishSelfcareActivityModal: { patient: 'selfcare' },
  PhysioBioModal: {
    params: {
      activeTherapist: {
        id: 201,
        first_name: 'Maria',
        last_name: 'Berg',
        assignment_role: 'main_therapist',
        assignment_ended_at: null,
        bio: 'Maria har arbetat med knän i tio år.',
        bio_availability: null,
        bio_experience: null,
        bio_outside_the_clinic: null,
        avatars: null,
        profession: 'physical_therapist',
      },
    },
  },
  AppUpdatesScreen: {},
  Settings: {},
  DebugPatientInfoScreen: {},
  GroupsCreatePost: { patient: 'group' },
  TrialOffer: { patient: 'us-trial' },
  PremiumCapResetInfo: {},
  InviteAFriend: {},
  CallPreparationGuidelinesTop: { patient: 'booking', params: { callType: 'video' } },
  ChangeCreditCardDetails: { patient: 'unpaid' },
  SelfcareChangeCreditCardDetails: { patient: 'selfcare' },
  UpdateGoal: { patient: 'selfcare' },
  TSConfirmationModal: { patient: 'switch', params: { mostPainfulJoint: 'hip' } },
  TSTimeToSwitchConfirmation: { patient: 'switch' },
  CallRating: {},
  NPOConsent: { params: { activity: plainActivity('npo_consent') } },
  PaymentDetails: { patient: 'locked' },
  AppointmentDetails: { patient: 'booking', params: { appointment } },
  PreviousAppointments: { patient: 'booking', params: { appointments: [appointment] } },
};

export const samples: Samples<keyof Screens> = { ...ofFeatures, ...ofTheApp };
