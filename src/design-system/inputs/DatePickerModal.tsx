import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { useAppConfig } from '@/core/root/contexts';
import dates from '@/localisation/dates';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';
import { readBirthDate } from '@/localisation/writtenDates';
import { DateWheel, onceAtRest } from '@/platform/wheels';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue, Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { H5 } from '../typography/H5';
import { Overline } from '../typography/Overline';

interface DatePickerModalProps {
  visible: boolean;
  /** The date to start from, written in `dateFormat`. */
  value?: string;
  dateFormat?: string;
  minDate?: Date;
  maxDate?: Date;
  dateFormatter?(date: Date): string;
  header?: TranslationKey;
  /** Told the date as text, or null when the patient leaves without one. The caller hides the window. */
  onClose?(result: string | null): void;
}

/** Years from now at which the wheel starts and ends, and where it stands at first: the ages at which people seek this care. */
const oldest = -150;
const youngest = -18;
const usual = -62;

const calendarDate = (date: Date) => dates.ISODate(date);
const yearsAway = (years: number) => calendarDate(dates.yearsFromNow(years));

function startingDate(value: string | undefined, dateFormat: string) {
  const date = value && readBirthDate(value, [dateFormat]);
  return date && /^\d/.test(date) ? date : yearsAway(usual);
}

/** Noon in UTC, which is the same calendar date whether a formatter writes it in UTC or in the patient's time zone. */
const atNoon = (date: string) => new Date(`${date}T12:00:00Z`);

export function DatePickerModal({
  visible,
  value,
  dateFormat = 'LL',
  minDate,
  maxDate,
  dateFormatter = dates.localizedBirthDate,
  header = 'TRANSLATION.ONBOARDING.SELECT_DATE_OF_BIRTH',
  onClose,
}: DatePickerModalProps) {
  const translate = useTranslate();
  const { locale } = useAppConfig();
  const [limits] = useState(() => ({ min: yearsAway(oldest), max: yearsAway(youngest) }));
  const [chosen, setChosen] = useState(() => startingDate(value, dateFormat));

  const min = minDate ? calendarDate(minDate) : limits.min;
  const max = maxDate ? calendarDate(maxDate) : limits.max;
  const shown = chosen < min ? min : chosen > max ? max : chosen;
  const leave = () => onClose?.(null);

  return (
    <Modal visible={visible} transparent animationType="none" onRequestClose={leave} aria-label={translate(header)}>
      <View testID="datePickerModal" style={styles.screen}>
        <KeyboardDismissingPressable aria-label={translate('TRANSLATION.CLOSE')} tabIndex={-1} onPress={leave} style={styles.backdrop} />
        <View style={styles.card}>
          <H5 translate={header} style={styles.header} />
          <DateWheel testID="datePicker" value={shown} min={min} max={max} locale={locale} onChange={setChosen} />
          <KeyboardDismissingPressable
            testID="genericModalButton-0"
            onPress={() => onceAtRest((date = shown) => onClose?.(dateFormatter(atNoon(date))))}
            style={styles.button}
          >
            <Overline translate="TRANSLATION.OK" color={blue._100} />
          </KeyboardDismissingPressable>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: SpacingScale.md2 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: Colors.overlayBackground, opacity: 0.45 },
  card: { backgroundColor: Colors.white, borderRadius: 20, alignItems: 'center' },
  header: { marginTop: SpacingScale.md, marginBottom: SpacingScale.sm, textAlign: 'center' },
  button: {
    minWidth: 88,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: SpacingScale.sm,
    paddingVertical: SpacingScale.sm,
  },
});
