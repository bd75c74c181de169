import { StyleSheet } from 'react-native';

import { StatusAlerts } from '@/design-system/status/StatusAlerts';

/**
 * Warns of an outage, below the pills at the top. It takes up room in the page, so that several long messages push the
 * buttons down and never cover them.
 */
export const StatusPagePane = () => <StatusAlerts style={styles.pane} />;

const styles = StyleSheet.create({ pane: { paddingTop: 100 } });
