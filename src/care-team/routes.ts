import type { Appointment } from '@/core/appointments/appointment';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { page } from '@/design-system/layout/pageOptions';

import { physioBioOptions } from './chat/physioBioOptions';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    PhysioBioModal: { activeTherapist: ActiveTherapist };
    CallPreparationGuidelinesTop: { callType: Appointment['medium'] };
    AppointmentDetails: { appointment: Appointment; isPreviousAppointment?: boolean };
    PreviousAppointments: { appointments: Appointment[] };
    FinishSelfcareActivityModal: undefined;
  }
}

export interface CallPreparationGuidelinesProps {
  callType: Appointment['medium'];
  /**
   * Leads on when the patient closes the guide or has seen its last page. A dialog may lie above the guide by then: leave it with
   * `goBack` or `push`, since `navigate` closes the dialog.
   */
  onFinish: () => void;
}

/** Gets patients ready for a call. It fills a screen without a header, and stands within a `PushServiceContext`. */
export const CallPreparationGuidelines = lazyScreen<CallPreparationGuidelinesProps>(() => import('./guide/CallPreparationGuidelines'));

/** The physiotherapist: messages, calls and appointments. */
export const careTeamRoutes = {
  PhysioBioModal: { component: lazyScreen(() => import('./chat/PhysioBioModal')), options: physioBioOptions },
  CallPreparationGuidelinesTop: { component: lazyScreen(() => import('./guide/CallPreparationGuidelinesTopScreen')) },
  AppointmentDetails: { component: lazyScreen(() => import('./appointments/AppointmentDetailsScreen')) },
  PreviousAppointments: {
    component: lazyScreen(() => import('./appointments/PreviousAppointmentsScreen')),
    options: page('TRANSLATION.PROFILE.APPOINTMENT.PREVIOUS_APPOINTMENTS'),
  },
  FinishSelfcareActivityModal: {
    component: lazyScreen(() => import('./chat/FinishSelfcareActivityModal')),
    options: TransparentModalScreenOptions,
  },
};

export const careTeamTabs = { Messages: lazyScreen(() => import('./chat/MessageTab')) };
