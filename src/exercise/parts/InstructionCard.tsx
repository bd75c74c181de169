import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import repetitionsPicture from '@/assets/images/exercise/repetitions.svg';
import timerPicture from '@/assets/images/exercise/timer.svg';
import type { ExerciseActivity } from '@/core/activities/activity';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { TipCard } from './TipCard';
import { isTimed, timerSeconds } from './timedExercise';

interface InstructionCardProps {
  activity: ExerciseActivity;
  isTimerOn: boolean;
  /** The seconds that are left while the timer is on. */
  timerTime: number;
  onStartTimer: () => void;
  onEndTimer: () => void;
}

const Picture = ({ source }: { source: number }) => <Image source={source} aria-hidden style={[styles.picture, styles.beside]} />;

const look = {
  variant: TypographyType.OVERLINE1,
  uppercase: true,
  outerStyle: { marginLeft: 'auto' },
  style: { minWidth: 120, minHeight: 44, borderRadius: 22, paddingHorizontal: SpacingScale.md, backgroundColor: Colors.white },
  textStyle: { color: blue._100 },
  pressedStyle: { backgroundColor: blue._30 },
} as const;

/** What to do, how often or for how long. */
export function InstructionCard({ activity, isTimerOn, timerTime, onStartTimer, onEndTimer }: InstructionCardProps) {
  const { exercise } = activity;
  const timed = isTimed(exercise);

  return (
    <View style={styles.card}>
      <Overline translate="TRANSLATION.EXERCISE_PAGE.INSTRUCTION" />
      {exercise.instructions_text1 ? <Body>{exercise.instructions_text1}</Body> : null}
      {timed && isTimerOn ? (
        <View style={styles.row}>
          <Glyph name="timer" solid color={blue._100} style={styles.beside} />
          <H2 role="timer" aria-level={undefined}>
            {timerTime}
          </H2>
          <BaseButton {...look} testID="resetBtn" translate="TRANSLATION.EXERCISE_PAGE.TIMER.RESET_TEXT" onPress={onEndTimer} />
        </View>
      ) : (
        <View style={styles.row}>
          <Picture source={timed ? timerPicture : repetitionsPicture} />
          <H2 role={undefined} aria-level={undefined}>
            {exercise.repetitions}
          </H2>
          <BodyBold allowFontScaling={!timed} style={styles.unit}>
            {exercise.instructions_text2}
          </BodyBold>
          {timed && timerSeconds(exercise) >= 1 && (
            <BaseButton
              {...look}
              testID="timerBtn"
              translate="TRANSLATION.EXERCISE_PAGE.TIMER.TIMER_TEXT"
              rightIcon={<Image source={timerPicture} aria-hidden style={styles.picture} />}
              onPress={onStartTimer}
            />
          )}
        </View>
      )}
      {exercise.instructions_text3 ? <Body>{exercise.instructions_text3}</Body> : null}
      {exercise.tip_title ? <TipCard activity={activity} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: SpacingScale.md, padding: SpacingScale.md, gap: SpacingScale.xsm, borderRadius: 20, backgroundColor: blue._10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: SpacingScale.sm },
  picture: { width: 24, height: 24 },
  beside: { marginBottom: 6 },
  unit: { flexShrink: 1, paddingBottom: SpacingScale.xsm },
});
