import type { Appointment } from '@/core/appointments/appointment';

import type { Samples } from '../../test/samples';
import type { careTeamRoutes, careTeamTabs } from './routes';

const appointment: Appointment = {
  id: 17, // the patient's own: a stranger's would count as cancelled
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

export const careTeamSamples: Samples<keyof typeof careTeamRoutes | keyof typeof careTeamTabs> = {
  Messages: { patient: 'chat' },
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
  CallPreparationGuidelinesTop: { patient: 'booking', params: { callType: 'video' } },
  AppointmentDetails: { patient: 'booking', params: { appointment } },
  PreviousAppointments: { patient: 'booking', params: { appointments: [appointment] } },
  FinishSelfcareActivityModal: { patient: 'selfcare' },
};
