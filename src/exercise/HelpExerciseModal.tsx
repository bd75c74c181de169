import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import picture from '@/assets/images/exercise/help.svg';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Gradients } from '@/design-system/tokens/gradients';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import type { ExerciseStack } from './exerciseContext';

/** Explains the exercise screen to those who see it for the first time. */
export function HelpExerciseModal({ navigation }: NativeStackScreenProps<ExerciseStack, 'HelpExerciseModal'>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={[readingColumn, { paddingBottom: 96 + bottom }]}>
        <Image source={picture} contentFit="cover" aria-hidden style={styles.picture} />
        <View style={styles.texts}>
          <H2 translate="TRANSLATION.EXERCISE_HELP.HEADER" />
          <VerticalSpace size={SpacingScale.sm} />
          <Body translate="TRANSLATION.EXERCISE_HELP.TEXT_ONE" />
          <VerticalSpace />
          <Body translate="TRANSLATION.EXERCISE_HELP.TEXT_TWO" />
        </View>
      </ScrollView>
      <LinearGradient colors={Gradients.whiteGradient} style={styles.fade} />
      <View style={[styles.button, { bottom: bottom + SpacingScale.md }]}>
        <StandardButton testID="ok" translate="TRANSLATION.OK" onPress={() => navigation.goBack()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  scroll: { backgroundColor: Colors.white },
  picture: { width: '100%', aspectRatio: 1 / 0.56 },
  texts: { padding: SpacingScale.lg },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 88, pointerEvents: 'none' },
  button: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
