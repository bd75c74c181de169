import { useState } from 'react';

import { removeStorageValue } from '@/core/storage/storage';

import { DebugSection } from '../parts/DebugSection';
import { restartApp } from '../parts/restartApp';
import { useAttempt } from '../parts/useAttempt';
import { DebugButton } from './DebugButton';

/** What keeps messages from showing twice. */
const markers = [
  'SEEN_WEEK_ACTIVITY',
  'FIRST_EXERCISE_HELP_GIVEN',
  'DAILY_NOTIFICATION_REMINDER',
  'WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID',
  'HAS_USED_CANCEL_OFFER_COUPON',
] as const;

/** Lets the app show again what it shows only once. */
export function ModalStorageSection() {
  const attempt = useAttempt();
  const [isCleared, setCleared] = useState(false);

  async function clear() {
    for (const marker of markers) await removeStorageValue(marker);
    setCleared(true);
  }
  function refresh() {
    setCleared(false);
    return restartApp();
  }

  return (
    <DebugSection title="Modal storage values">
      {isCleared ? (
        <DebugButton title="Refresh app" description="Reloads all app data" onPress={() => void attempt(refresh)} />
      ) : (
        <DebugButton title="Clear" description="Clears the modal storage values" onPress={() => void attempt(clear)} />
      )}
    </DebugSection>
  );
}
