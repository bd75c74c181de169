import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useStatusPage } from '@/core/root/contexts';

import { StatusAlert } from './StatusAlert';

/** Tells of the service's disturbances, one warning for each. Without any it takes no room. */
export function StatusAlerts({ style }: { style?: StyleProp<ViewStyle> }) {
  const page = useStatusPage();
  if (!page || page.status === 'operational') return null;
  return (
    <View style={style}>
      {page.incidents.length === 0 && <StatusAlert />}
      {page.incidents.map(({ id, incident_updates }) => (
        <StatusAlert key={id} message={incident_updates.at(-1)?.body} />
      ))}
    </View>
  );
}
