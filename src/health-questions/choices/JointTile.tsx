import { StyleSheet, View } from 'react-native';

import type { HealthQuestionOption, JointHealthQuestionOption } from '@/core/health-questions/questions';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { Caption } from '@/design-system/typography/Caption';

interface JointTileProps {
  option: HealthQuestionOption | JointHealthQuestionOption;
  disabled: boolean;
  onPick: (id: string) => void;
}

/** A joint with its picture, and how far an earlier treatment of it has come. */
export function JointTile({ option, disabled, onPick }: JointTileProps) {
  const isJoint = 'course_week' in option;
  const Picture = isJoint ? option.icon : undefined;
  return (
    <KeyboardDismissingPressable
      role="radio"
      aria-checked={false}
      testID={`healthQuestionOptionButton-${option.id}`}
      disabled={disabled}
      onPress={() => onPick(option.id)}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={[styles.row, !isJoint && styles.centred]}>
        <BodyBold translate={option.translationKey} color={blue._100} style={[styles.name, !isJoint && styles.middle]} />
        {Picture && (
          <View style={styles.circle}>
            <Picture width={42} height={42} />
          </View>
        )}
      </View>
      {isJoint && option.course_week !== null && (
        <Caption
          translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.PREVIOUS"
          translateParams={{ courseweek: option.course_week }}
        />
      )}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: '48%',
    minHeight: 65,
    justifyContent: 'center',
    padding: SpacingScale.sm,
    borderWidth: 1.5,
    borderColor: blue._15,
    borderRadius: 12,
    backgroundColor: blue._5,
  },
  pressed: { backgroundColor: blue._10 },
  // In large type the picture moves below the name, instead of breaking it.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  centred: { justifyContent: 'center' },
  name: { flexShrink: 1 },
  middle: { textAlign: 'center' },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
