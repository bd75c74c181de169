import { StyleSheet, View } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';

interface NextButtonProps {
  /** If not, the button looks inactive, and a press shows what is missing. */
  isAnswered: boolean;
  disabled?: boolean;
  onPress: () => unknown;
  testID?: string;
}

/** Stands at the bottom of every question that the patient leaves by a press of their own. */
export function NextButton({ isAnswered, testID = 'continueButton', ...rest }: NextButtonProps) {
  return (
    <View style={styles.place}>
      <StandardButton
        {...rest}
        translate="TRANSLATION.ONBOARDING.NEXT"
        testID={testID}
        inactive={!isAnswered}
        rightIcon={<Glyph name="arrowRight" size={20} color={isAnswered ? Colors.white : Colors.secondary} />}
        style={isAnswered && Shadows.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: SpacingScale.sm },
});
