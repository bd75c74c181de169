import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useCurrentAppointments, usePreviousAppointments } from '@/core/appointments/queries';
import { push } from '@/core/navigation/go';
import { AppointmentCard } from '@/design-system/appointments/AppointmentCard';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { Card } from '@/design-system/layout/Card';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { Overline } from '@/design-system/typography/Overline';

/** The patient's appointments, and the way to those that are over. */
export function AppointmentsCard() {
  const navigation = useNavigation();
  const { data: current } = useCurrentAppointments();
  const { data: previous } = usePreviousAppointments();

  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <Overline role="heading" aria-level={2} translate="TRANSLATION.PROFILE.APPOINTMENT.APPOINTMENT_HEADER" />
      {current?.length === 0 && <Body translate="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.NO_APPOINTMENT" color={dark_blue._70} />}
      {current?.map(appointment => (
        <AppointmentCard key={appointment.id} appointment={appointment} style={styles.flat} />
      ))}
      {previous && previous.length > 0 && (
        <SelectButton
          role="button"
          multiline
          translate="TRANSLATION.PROFILE.APPOINTMENT.PREVIOUS_APPOINTMENTS"
          onPress={() => push(navigation, 'PreviousAppointments', { appointments: previous })}
          style={styles.wide}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.md, padding: SpacingScale.md },
  // Its own padding brings it in line with the heading.
  flat: { marginHorizontal: -SpacingScale.md, marginBottom: 0, borderRadius: 0, backgroundColor: Colors.white },
  wide: { flex: 1 },
});
