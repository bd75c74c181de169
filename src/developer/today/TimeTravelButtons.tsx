import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useApi } from '@/core/server/useApi';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { blue, Colors } from '@/design-system/tokens/colors';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { showAlert } from '@/platform/alert';
import { updates } from '@/platform/updates';

import { useAttempt } from '../parts/useAttempt';
import { travelDays, travelWeek } from '../patients/testSupport';

const steps = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** Moves the patient's treatment on by days or weeks, and shows the new day. */
export default function TimeTravelButtons() {
  const { top } = useSafeAreaInsets();
  const { api } = useApi();
  const attempt = useAttempt();
  const { data: week } = useCurrentProtocolWeek();
  const [busy, setBusy] = useState(false);

  async function travel(move: () => Promise<unknown>) {
    setBusy(true);
    await attempt(async () => {
      await move();
      await updates.restart();
    });
    setBusy(false);
  }

  async function travelWeeks(count: number) {
    for (let left = count; left > 0; left -= 1) await travelWeek(api);
  }

  const ask = (unit: 'day' | 'week', most: number, move: (count: number) => Promise<unknown>) =>
    showAlert('Time Travel', `How many ${unit}s?`, [
      { text: 'Cancel', style: 'cancel' },
      ...steps(most).map(count => ({ text: `${count} ${unit}(s)`, onPress: () => void travel(() => move(count)) })),
    ]);
  const askDays = () => ask('day', 6, count => travelDays(api, count));
  const askWeeks = () => ask('week', 9, travelWeeks);

  const button = (label: string, picture: string, onPress: () => void) =>
    busy ? (
      <ActivityIndicator size="large" />
    ) : (
      <KeyboardDismissingPressable aria-label={label} onPress={onPress} style={styles.button}>
        <BodySmallBold color={Colors.white}>{picture}</BodySmallBold>
      </KeyboardDismissingPressable>
    );

  return (
    <View style={[styles.corner, { top: top + 5 }]}>
      {week?.week_number !== 0 && button('Travel by days', '+1D', askDays)}
      {button('Travel by weeks', '+1W', askWeeks)}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 5, flexDirection: 'row', gap: 5 },
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: blue._100 },
});
