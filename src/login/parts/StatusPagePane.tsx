import { StyleSheet, View } from 'react-native';

import { useStatusPage } from '@/core/root/contexts';
import { StatusAlert } from '@/design-system/status/StatusAlert';

/**
 * Warns of an outage, below the pills at the top. It takes up room in the page, so that several long messages push the
 * buttons down and never cover them.
 */
export function StatusPagePane() {
  const statusPage = useStatusPage();
  if (!statusPage || statusPage.status === 'operational') return null;

  return (
    <View style={styles.pane}>
      {statusPage.incidents.length === 0 && <StatusAlert />}
      {statusPage.incidents.map(({ id, incident_updates }) => (
        <StatusAlert key={id} message={incident_updates.at(-1)?.body} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ pane: { paddingTop: 100 } });
