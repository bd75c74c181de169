import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import type { LoginStack } from './loginStack';

/** Tells physiotherapists who signed in with their own account that the app is for patients. */
export const UnsupportedUserScreen = ({ navigation }: NativeStackScreenProps<LoginStack, 'UnsupportedUser'>) => (
  <SafeAreaView style={styles.page}>
    <TransparentStatusBar />
    <ScrollView bounces={false} contentContainerStyle={styles.middle}>
      <ExclamationIcon />
      <H3 aria-level={1} translate="TRANSLATION.SIGN_IN._PHYSIO_ERROR_TITLE" style={styles.title} />
      <Body translate="TRANSLATION.SIGN_IN.LOGIN_ERROR_PHYSIO" style={styles.text} />
    </ScrollView>
    <StandardButton translate="TRANSLATION.OK" onPress={() => navigation.popToTop()} outerStyle={styles.foot} style={styles.button} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._15 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: SpacingScale.sm, paddingHorizontal: SpacingScale.lg, textAlign: 'center' },
  text: { marginTop: SpacingScale.md, marginHorizontal: 44, textAlign: 'center' },
  foot: { margin: SpacingScale.md },
  button: { flexGrow: 1, maxWidth: 540, ...Shadows.button },
});
