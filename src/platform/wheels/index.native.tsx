import { useEffect, type ComponentProps } from 'react';
import { Platform, StyleSheet } from 'react-native';
import DatePicker from 'react-native-date-picker';

import type { DateWheelComponent, OnceAtRest, TimeWheelComponent } from './types';

let isTurning = false;
let tell: ((value?: string) => void) | undefined;

/**
 * iPhones report the value as soon as a wheel stops, but never that it turns. Android reports the value half a second later, and does not
 * report that the wheel turns when a number was tapped.
 */
export const onceAtRest: OnceAtRest = act => {
  if (Platform.OS === 'ios') return act();
  const news = new Promise<string | undefined>(resolve => {
    tell = resolve;
    const limit = isTurning ? 3000 : 700; // a drag that the system breaks off never ends
    setTimeout(() => tell === resolve && resolve(undefined), limit);
  });
  return news.then(act);
};

interface WheelProps extends Omit<ComponentProps<typeof DatePicker>, 'onDateChange'> {
  read: (date: string) => string;
  onChange: (value: string) => void;
}

function Wheel({ read, onChange, ...rest }: WheelProps) {
  // Whoever leaves the wheel before it rests takes no value.
  useEffect(
    () => () => {
      isTurning = false;
      tell = undefined;
    },
    [],
  );

  return (
    <DatePicker
      {...rest}
      timeZoneOffsetInMinutes={0} // the wheels turn in UTC, as the texts are read and written: no zone and no summer time can shift them
      onDateChange={date => {
        const value = read(date.toISOString());
        onChange(value);
        tell?.(value);
      }}
      onStateChange={state => {
        isTurning = state === 'spinning';
      }}
      theme="light"
      style={styles.wheel}
    />
  );
}

export const DateWheel: DateWheelComponent = ({ value, min, max, ...rest }) => (
  <Wheel
    mode="date"
    date={new Date(`${value}T00:00:00Z`)}
    minimumDate={new Date(`${min}T00:00:00Z`)}
    maximumDate={new Date(`${max}T23:59:59Z`)}
    read={date => date.slice(0, 10)}
    {...rest}
  />
);

export const TimeWheel: TimeWheelComponent = ({ value, ...rest }) => (
  <Wheel mode="time" date={new Date(`2000-01-01T${value}:00Z`)} is24hourSource="device" read={date => date.slice(11, 16)} {...rest} />
);

const styles = StyleSheet.create({ wheel: { alignSelf: 'center' } });
