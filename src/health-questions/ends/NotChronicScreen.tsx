import { StyleSheet, View } from 'react-native';

import type { NotChronicScreenData } from '@/core/health-questions/questions';
import { WelcomeUSIllustration } from '@/design-system/illustrations/WelcomeUSIllustration';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { EndText } from './EndText';

/** The pain is too recent for the treatment. The patient leaves through the header. */
export const NotChronicScreen = ({ data }: { data: NotChronicScreenData }) => (
  <View testID="notChronicScreen" style={styles.page}>
    <View style={styles.picture}>
      <WelcomeUSIllustration />
    </View>
    <EndText data={data} />
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SpacingScale.lg },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
