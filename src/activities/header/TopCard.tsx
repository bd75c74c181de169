import { StyleSheet, View } from 'react-native';

import type { Appointment } from '@/core/appointments/appointment';
import { go, push, type Navigation } from '@/core/navigation/go';
import { AppointmentCard } from '@/design-system/appointments/AppointmentCard';
import { AppointmentCardCancelled } from '@/design-system/appointments/AppointmentCardCancelled';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useShowDropInCallCard } from '@/onboarding/queries';

import type { DropInCallCardProps } from './DropInCallCard';
import { WaitingForTreatmentHeader } from './WaitingForTreatmentHeader';

/** Few patients ever see it. */
const DropInCallCard = lazyScreen<DropInCallCardProps>(() => import('./DropInCallCard'));

interface TopCardProps {
  currentAppointment: Appointment | null;
  appointmentCancelled: boolean;
  isWaitingForCustomTreatment: boolean;
  navigation: Navigation;
}

/** The one thing outside the plan that the patient should know of: a call, an appointment, or what is being waited for. */
export function TopCard({ currentAppointment, appointmentCancelled, isWaitingForCustomTreatment, navigation }: TopCardProps) {
  const { showDropInCallCard, dropInCallState } = useShowDropInCallCard();
  const openMessages = () => go(navigation, 'Messages');

  function appointment() {
    if (currentAppointment) return <AppointmentCard appointment={currentAppointment} expanded style={styles.card} />;
    return appointmentCancelled ? <AppointmentCardCancelled onGoToMessages={openMessages} /> : null;
  }

  function card() {
    if (showDropInCallCard === 'show') {
      return (
        <DropInCallCard
          initialState={dropInCallState}
          onGoToMessages={openMessages}
          onComplete={onDone => push(navigation, 'CallRating', { onDone })}
        >
          {appointment()}
        </DropInCallCard>
      );
    }
    return appointment() ?? (isWaitingForCustomTreatment ? <WaitingForTreatmentHeader /> : null);
  }

  const shown = card();
  return shown && <View style={styles.room}>{shown}</View>;
}

const styles = StyleSheet.create({
  room: { marginTop: SpacingScale.lg },
  card: { marginBottom: 0, backgroundColor: Colors.white },
});
