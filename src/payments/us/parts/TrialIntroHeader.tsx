import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NavigationBar } from '@/design-system/layout/NavigationBar';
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
