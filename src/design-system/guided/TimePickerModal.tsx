import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDates } from '@/localisation/useDates';
import { useTranslate } from '@/localisation/useTranslate';
import { device } from '@/platform/device';
import { onceAtRest, TimeWheel } from '@/platform/wheels';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { StandardButton } from '../buttons/StandardButton';
import { blue, Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';

interface TimePickerModalProps {
  visible: boolean;
  /** The time to start from, read in UTC; later changes are not taken over. Without it, the present time on the patient's clock. */
  date?: Date;
  /** Called with the time on the wheel as "HH:mm", or null after a touch beside the sheet: `date` stays. The caller hides the sheet. */
  onClose?: (time: string | null) => void;
  /** The patient went back, and chose nothing. The caller hides the sheet. */
  onBack: () => void;
}

const label = 'TRANSLATION.PROFILE.NOTIFICATIONS.DAILY_REMINDER_LABEL';

function startingTime(date: Date | undefined): string {
  if (date) return date.toISOString().slice(11, 16);
  const now = new Date();
  return [now.getHours(), now.getMinutes()].map(part => String(part).padStart(2, '0')).join(':');
}

/** A time of day to choose at the bottom of the screen. It is wall-clock time: no time zone ever moves it. */
export function TimePickerModal({ visible, date, onClose, onBack }: TimePickerModalProps) {
  const translate = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const { wallTime } = useDates();
  const [time, setTime] = useState(() => startingTime(date));
  const keptTime = date ? wallTime(date, device.uses24HourClock()) : '';

  return (
    <Modal visible={visible} transparent animationType="none" onRequestClose={onBack} aria-label={translate(label)}>
      <View testID="timePickerModal" onAccessibilityEscape={onBack} style={styles.screen}>
        <KeyboardDismissingPressable
          aria-label={`${translate(label)} ${keptTime}`}
          tabIndex={-1}
          onPress={() => onClose?.(null)}
          style={styles.backdrop}
        />
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <View style={styles.band}>
            <StandardButton
              translate="TRANSLATION.PROFILE.NOTIFICATIONS.SAVE_BUTTON"
              onPress={() => onceAtRest((chosen = time) => onClose?.(chosen))}
            />
          </View>
          <View style={styles.wheel}>
            <TimeWheel testID="timePicker" value={time} onChange={setTime} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.overlayBackground, opacity: 0.45 },
  sheet: { backgroundColor: Colors.white },
  band: { padding: SpacingScale.sm2, backgroundColor: blue._10 },
  wheel: { paddingVertical: SpacingScale.lg },
});
