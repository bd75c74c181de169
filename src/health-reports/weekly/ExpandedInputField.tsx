import { StatusBar } from 'expo-status-bar';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { useHardwareBack } from '@/core/device/useHardwareBack';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TouchRoom } from '@/design-system/buttons/TouchRoom';
import { ChevronDownIcon } from '@/design-system/icons/ChevronDownIcon';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Overline } from '@/design-system/typography/Overline';

interface ExpandedInputFieldProps {
  message: string;
  setMessage: (text: string) => void;
  onClose: () => void;
  markComplete: () => unknown;
  showLoading: boolean;
}

/** As much as the keyboard leaves free. */
const fieldHeight = (screenHeight: number) => (screenHeight < 600 ? 120 : screenHeight < 700 ? 175 : 245);

/** A page to write on. Back closes it, and not the report below. */
export function ExpandedInputField({ message, setMessage, onClose, markComplete, showLoading }: ExpandedInputFieldProps) {
  const { height } = useWindowDimensions();
  useHardwareBack(() => {
    onClose();
    return true;
  });

  return (
    <SafeAreaView style={styles.page}>
      <StatusBar style="dark" />
      <KeyboardDismissingPressable testID="expandedInputFieldCloseButton" hitSlop={50} onPress={onClose} style={styles.close}>
        <TouchRoom x={50} y={SpacingScale.sm} />
        <Overline uppercase translate="TRANSLATION.CLOSE" color={Colors.secondary} />
        <ChevronDownIcon />
      </KeyboardDismissingPressable>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <StandardTextInput
          multiline
          autoFocus
          editable={!showLoading}
          value={message}
          onChangeText={setMessage}
          translatePlaceholder="TRANSLATION.WEEKLY_HEALTH_PAGE.MESSAGE_PLACEHOLDER"
          textAlignVertical="top"
          inputStyle={{ height: fieldHeight(height) }}
        />
        <CTAButton testID="save" translationKey="TRANSLATION.SAVE" loading={showLoading} onPress={markComplete} />
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  close: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: SpacingScale.sm, padding: SpacingScale.md },
  content: { ...readingColumn, gap: SpacingScale.lg, padding: SpacingScale.md },
});
