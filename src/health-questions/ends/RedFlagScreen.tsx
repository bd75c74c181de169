import { StyleSheet, View } from 'react-native';

import doctor from '@/assets/images/health-questions/see-a-doctor.svg';
import type { RedFlagScreenData } from '@/core/health-questions/questions';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { EndText } from './EndText';

/** The answers call for a doctor before the treatment. The patient leaves through the header. */
export const RedFlagScreen = ({ data }: { data: RedFlagScreenData }) => (
  <View testID="redFlagScreen" style={styles.page}>
    <View style={styles.picture}>
      <WidePicture source={doctor} />
    </View>
    <EndText data={data} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: SpacingScale.lg },
  picture: { marginHorizontal: -SpacingScale.md },
});
