import { StyleSheet } from 'react-native';
import DatePicker from 'react-native-date-picker';

import type { DateWheelComponent, TimeWheelComponent } from './types';

// The wheels turn in UTC, as the texts are read and written: no zone and no summer time can shift them.
const utc = 0;

export const DateWheel: DateWheelComponent = ({ value, min, max, locale, onChange, testID }) => (
  <DatePicker
    mode="date"
    date={new Date(`${value}T00:00:00Z`)}
    minimumDate={new Date(`${min}T00:00:00Z`)}
    maximumDate={new Date(`${max}T23:59:59Z`)}
    locale={locale}
    timeZoneOffsetInMinutes={utc}
    onDateChange={date => onChange(date.toISOString().slice(0, 10))}
    theme="light"
    style={styles.wheel}
    testID={testID}
  />
);

export const TimeWheel: TimeWheelComponent = ({ value, onChange, testID }) => (
  <DatePicker
    mode="time"
    date={new Date(`2000-01-01T${value}:00Z`)}
    is24hourSource="device"
    timeZoneOffsetInMinutes={utc}
    onDateChange={date => onChange(date.toISOString().slice(11, 16))}
    theme="light"
    style={styles.wheel}
    testID={testID}
  />
);

const styles = StyleSheet.create({ wheel: { alignSelf: 'center' } });
