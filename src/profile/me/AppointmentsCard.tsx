import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useCurrentAppointments, usePreviousAppointments } from '@/core/appointments/queries';
import { push } from '@/core/navigation/go';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { AppointmentCard } from '@/design-system/appointments/AppointmentCard';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { textLine } from '@/design-system/content/Skeleton';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import { ProgressCard } from './ProgressCard';
import { cardState } from './cardState';

interface AppointmentsCardProps {
  /** Stands only while there is an appointment to come. */
  onlyWhenBooked?: boolean;
}

/** The patient's appointments, and the way to those that are over. */
export function AppointmentsCard({ onlyWhenBooked = false }: AppointmentsCardProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const current = useCurrentAppointments();
  const previous = usePreviousAppointments();
  useRefetchOnFocus(current, previous);
  if (onlyWhenBooked && !current.data?.length) return null;

  return (
    <ProgressCard
      {...cardState(current)}
      title={translate('TRANSLATION.PROFILE.APPOINTMENT.APPOINTMENT_HEADER')}
      placeholder={[textLine, { height: 48 }]}
    >
      {current.data?.length === 0 && <Body translate="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.NO_APPOINTMENT" color={dark_blue._70} />}
      {current.data?.map(appointment => (
        <AppointmentCard key={appointment.id} appointment={appointment} style={styles.flat} />
      ))}
      {previous.data && previous.data.length > 0 && (
        <SelectButton
          multiline
          translate="TRANSLATION.PROFILE.APPOINTMENT.PREVIOUS_APPOINTMENTS"
          onPress={() => push(navigation, 'PreviousAppointments', { appointments: previous.data })}
          style={styles.wide}
        />
      )}
    </ProgressCard>
  );
}

const styles = StyleSheet.create({
  // Its own padding brings it in line with the heading.
  flat: { marginHorizontal: -SpacingScale.md, marginBottom: 0, borderRadius: 0, backgroundColor: Colors.white },
  wide: { flex: 1 },
});
