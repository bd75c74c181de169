import { StyleSheet, View } from 'react-native';

import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { blue } from '@/design-system/tokens/colors';

import { useGroup } from './useGroup';

/** Until it is known where the patient's group stands. */
export function GroupsLoadingScreen() {
  const group = useGroup();
  return (
    <View style={styles.page}>
      {group.isError ? <LoadFailed onRetry={group.refetch} /> : <ActivityIndicator size="large" testID="loadingSpinner" />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', backgroundColor: blue._10 } });
