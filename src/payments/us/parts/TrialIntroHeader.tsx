import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';

/** The way out of an offer, over its picture. */
export const TrialIntroHeader = ({ onClose }: { onClose: () => void }) => (
  <SafeAreaView edges={['top', 'left', 'right']} style={styles.ground}>
    <TransparentStatusBar />
    <NavigationBar
      rightButton={{ icon: 'close', onPress: onClose, testID: 'trialIntroCloseButton' }}
      rightButtonWithCircle
      style={styles.ground}
    />
  </SafeAreaView>
);

const styles = StyleSheet.create({ ground: { backgroundColor: blue._10 } });
