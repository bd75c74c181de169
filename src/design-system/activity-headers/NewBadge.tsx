import { StyleSheet, View } from 'react-native';

import { blue, Colors } from '../tokens/colors';
import { Overline2 } from '../typography/Overline2';

/** Marks an exercise that the patient has not met before. */
export const NewBadge = () => (
  <View style={styles.badge}>
    <Overline2 translate="TRANSLATION.BADGE_NEW" color={Colors.white} />
  </View>
);

const styles = StyleSheet.create({
  badge: { minHeight: 17, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 6, backgroundColor: blue._100 },
});
