import { StyleSheet, View } from 'react-native';

import { device } from '../device';
import { inPageLanguage } from '../inPageLanguage';
import { dateFrom, daysIn, partsOf, twoDigits, type DateParts } from './dateParts';
import type { DateWheelComponent, OnceAtRest, TimeWheelComponent } from './types';

const labels = {
  en: { day: 'Day', month: 'Month', year: 'Year', hour: 'Hour', minute: 'Minute' },
  sv: { day: 'Dag', month: 'Månad', year: 'År', hour: 'Timme', minute: 'Minut' },
  fr: { day: 'Jour', month: 'Mois', year: 'Année', hour: 'Heure', minute: 'Minute' },
  es: { day: 'Día', month: 'Mes', year: 'Año', hour: 'Hora', minute: 'Minuto' },
};

interface ListProps {
  label: string;
  value: number;
  from: number;
  to: number;
  name?: (value: number) => string;
  testID?: string;
  onChange: (value: number) => void;
}

function List({ label, value, from, to, name = String, testID, onChange }: ListProps) {
  return (
    <select
      aria-label={label}
      data-testid={testID}
      value={value}
      onChange={event => onChange(Number(event.target.value))}
      style={{
        minHeight: 52,
        padding: '0 6px',
        fontFamily: 'MuseoSans-500, system-ui',
        fontSize: 16,
        color: '#3C4C60',
        background: '#FFF',
        border: '1px solid #8296AA',
        borderRadius: 12,
      }}
    >
      {Array.from({ length: to - from + 1 }, (_, index) => from + index).map(option => (
        <option key={option} value={option}>
          {name(option)}
        </option>
      ))}
    </select>
  );
}

const idOf = (testID: string | undefined, part: string) => testID && `${testID}-${part}`;

export const DateWheel: DateWheelComponent = ({ value, min, max, locale, onChange, testID }) => {
  const words = inPageLanguage(labels);
  const parts = partsOf(value);
  const month = new Intl.DateTimeFormat(locale, { month: 'long', timeZone: 'UTC' });
  const change = (next: Partial<DateParts>) => onChange(dateFrom({ ...parts, ...next }, min, max));
  const dayList = (
    <List
      key="day"
      label={words.day}
      value={parts.day}
      from={1}
      to={daysIn(parts.year, parts.month)}
      testID={idOf(testID, 'day')}
      onChange={day => change({ day })}
    />
  );
  const monthList = (
    <List
      key="month"
      label={words.month}
      value={parts.month}
      from={1}
      to={12}
      name={number => month.format(Date.UTC(2000, number - 1, 1))}
      testID={idOf(testID, 'month')}
      onChange={number => change({ month: number })}
    />
  );
  return (
    <View style={styles.lists} testID={testID}>
      {locale.endsWith('-US') ? [monthList, dayList] : [dayList, monthList]}
      <List
        label={words.year}
        value={parts.year}
        from={partsOf(min).year}
        to={partsOf(max).year}
        testID={idOf(testID, 'year')}
        onChange={year => change({ year })}
      />
    </View>
  );
};

const hourName = (hour: number) => (device.uses24HourClock() ? twoDigits(hour) : `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`);

export const TimeWheel: TimeWheelComponent = ({ value, onChange, testID }) => {
  const words = inPageLanguage(labels);
  const [hour = 0, minute = 0] = value.split(':').map(Number);
  const change = (nextHour: number, nextMinute: number) => onChange(`${twoDigits(nextHour)}:${twoDigits(nextMinute)}`);
  return (
    <View style={styles.lists} testID={testID}>
      <List
        label={words.hour}
        value={hour}
        from={0}
        to={23}
        name={hourName}
        testID={idOf(testID, 'hour')}
        onChange={next => change(next, minute)}
      />
      <List
        label={words.minute}
        value={minute}
        from={0}
        to={59}
        name={twoDigits}
        testID={idOf(testID, 'minute')}
        onChange={next => change(hour, next)}
      />
    </View>
  );
};

export const onceAtRest: OnceAtRest = act => act(); // lists never turn

const styles = StyleSheet.create({ lists: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 } });
