import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';
import { LocalPreview } from '@/platform/videoRoom';

interface OverlayVideoProps {
  localVideoEnabled: boolean;
  recipientInitials: string;
  /** Leads back to the whole picture, where the patient is not there already. */
  onPress?: () => void;
}

/** The patient's own camera in a small box. */
export function OverlayVideo({ localVideoEnabled, recipientInitials, onPress }: OverlayVideoProps) {
  const translate = useTranslate();
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardDismissingPressable
      role={onPress ? 'button' : 'none'}
      aria-label={onPress && translate('TRANSLATION.VOICE_CALL.BACK_TO_CALL')}
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      testID="overlayVideo"
      onPress={onPress}
      style={[styles.box, { top: top + 60 }]}
    >
      <H2 role="none" color={Colors.white}>
        {recipientInitials}
      </H2>
      <LocalPreview enabled={localVideoEnabled} style={styles.preview} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 16,
    width: 90,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: dark_blue._90,
    overflow: 'hidden',
  },
  preview: { ...StyleSheet.absoluteFill },
});
