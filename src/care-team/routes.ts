import type { Appointment } from '@/core/appointments/appointment';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { page } from '@/design-system/layout/pageOptions';
import { placeholder } from '@/design-system/layout/placeholder';

import { physioBioOptions } from './physioBioOptions';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    PhysioBioModal: { activeTherapist: ActiveTherapist };
    CallPreparationGuidelinesTop: { callType: Appointment['medium'] };
    AppointmentDetails: { appointment: Appointment; isPreviousAppointment?: boolean };
    PreviousAppointments: { appointments: Appointment[] };
    FinishSelfcareActivityModal: undefined;
  }
}

/** The physiotherapist: messages, calls and appointments. */
export const careTeamRoutes = {
  PhysioBioModal: { ...placeholder, options: physioBioOptions },
  CallPreparationGuidelinesTop: placeholder,
  AppointmentDetails: placeholder,
  PreviousAppointments: { ...placeholder, options: page('TRANSLATION.PROFILE.APPOINTMENT.PREVIOUS_APPOINTMENTS') },
  FinishSelfcareActivityModal: { ...placeholder, options: TransparentModalScreenOptions },
};

export const careTeamTabs = { Messages: placeholder.component };
