import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import PlaceholderWithLogoutScreen from '@/design-system/layout/PlaceholderWithLogoutScreen';
import { Colors } from '@/design-system/tokens/colors';
import { readingColumn } from '@/design-system/tokens/widths';

import { AppointmentsCard } from './AppointmentsCard';

/** My page. Besides the appointments and the way out, all of it is still to be built. */
export default function ProfileScreen() {
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppointmentsCard />
        <PlaceholderWithLogoutScreen />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, flexGrow: 1 },
});
