import { useEffect, useState } from 'react';

import { followClock } from '@/core/device/useToday';
import { Colors } from '@/design-system/tokens/colors';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { useDates } from '@/localisation/useDates';

import { notInFuture } from '../groupDates';

/** How long ago something was written. It goes on counting in an app that stays open. */
export function Age({ date }: { date: string }) {
  const { timeFromNow } = useDates();
  const [now, setNow] = useState(Date.now);
  useEffect(() => followClock(() => setNow(Date.now())), []);
  return <BodySmall color={Colors.tipColor}>{timeFromNow(notInFuture(date, now))}</BodySmall>;
}
