import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { SpacingScale } from '@/design-system/tokens/spacing';

import type { ReferralStack } from './referralContext';

/** For patients who would rather ask their doctor themselves. */
export function ManualReferralButton() {
  const navigation = useNavigation<NativeStackNavigationProp<ReferralStack>>();
  return (
    <TextButton
      translate="TRANSLATION.REFERRAL.AVAILABILITY_MANUAL_REFERRAL"
      onPress={() => navigation.push('_manual')}
      style={styles.button}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: SpacingScale.lg }, label: { textAlign: 'center' } });
