import { StyleSheet } from 'react-native';

import type { HealthQuestionOption } from '@/core/health-questions/questions';
import { SelectButton } from '@/design-system/choices/SelectButton';

interface AnswerButtonProps {
  option: HealthQuestionOption;
  /** The answer chosen so far, of whichever button. */
  chosen: string | undefined;
  disabled?: boolean;
  onPick: (id: string) => void;
}

export const AnswerButton = ({ option: { id, translationKey }, chosen, disabled, onPick }: AnswerButtonProps) => (
  <SelectButton
    role="radio"
    multiline
    translate={translationKey}
    testID={`healthQuestionOptionButton-${id}`}
    selected={id === chosen}
    dirty={chosen !== undefined}
    disabled={disabled}
    onPress={() => onPick(id)}
    outerStyle={styles.place}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 500, alignSelf: 'center' },
  button: { flex: 1 },
});
