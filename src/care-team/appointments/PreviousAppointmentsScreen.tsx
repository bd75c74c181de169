import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';

import type { TopRoutes } from '@/core/navigation/routes';
import { AppointmentCard } from '@/design-system/appointments/AppointmentCard';
import { Glyph } from '@/design-system/icons/Glyph';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** The patient's past appointments, each leading to its details. */
export default function PreviousAppointmentsScreen({ route }: NativeStackScreenProps<TopRoutes, 'PreviousAppointments'>) {
  const { paddingBottom } = useScreenPadding();
  return (
    <SafeAreaView edges={['left', 'right']} style={styles.page}>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom }]}>
        {route.params.appointments.map(appointment => (
          <AppointmentCard
            key={appointment.id}
            appointment={appointment}
            displayAvatar={false}
            isPreviousAppointment
            icon={<Glyph name="chevronRight" size={20} color={blue._100} />}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { ...readingColumn, padding: DefaultScreenPadding },
});
