import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '../tokens/spacing';
import { ClearInputButton } from './ClearInputButton';
import { ErrorPicture } from './ErrorPicture';

interface InputValidationIconProps {
  validationErrorVisible?: boolean;
  showClearButton?: boolean;
  onClearInput?(): void;
}

/** The right end of a field: its error, else the button that empties it, else nothing. */
export function InputValidationIcon({ validationErrorVisible, showClearButton, onClearInput }: InputValidationIconProps) {
  if (!validationErrorVisible && !showClearButton) return null;
  return (
    <View style={styles.slot}>
      {/* Who types with a keyboard empties the field with it. On its way to the next field it would land on a button that is just vanishing. */}
      {validationErrorVisible ? <ErrorPicture /> : <ClearInputButton tabIndex={-1} onPress={onClearInput} />}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { marginRight: SpacingScale.xxsm },
});
