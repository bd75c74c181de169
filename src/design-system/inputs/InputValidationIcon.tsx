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
      {/* Not reached with the Tab key: it disappears with the focus of its field, which a keyboard can empty anyway. */}
      {validationErrorVisible ? <ErrorPicture /> : <ClearInputButton tabIndex={-1} onPress={onClearInput} />}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { marginRight: SpacingScale.xxsm },
});
