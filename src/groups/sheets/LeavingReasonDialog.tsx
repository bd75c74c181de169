import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { messageField } from '@/design-system/inputs/messageField';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';

/** Asks why the patient leaves the group, which they need not say. `onClose` is called whichever way the dialog goes, back included. */
export function LeavingReasonDialog({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const [reason, setReason] = useState('');
  const leave = useEffectEvent(onClose);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  return (
    <GenericDialog
      smallHeader
      avoidKeyboard
      translateHeader="TRANSLATION.GROUP_LEAVE_WHY.BODY"
      messageComponent={
        <StandardTextInput
          {...messageField}
          translatePlaceholder="TRANSLATION.GROUP_LEAVE_WHY.PLACEHOLDER"
          onChangeText={setReason}
          style={{ width: '100%', marginVertical: 16 }}
        />
      }
      buttons={[
        {
          translateLabel: 'TRANSLATION.GROUP_LEAVE_WHY.SUBMIT',
          onPress: () => analytics.track(AnalyticEvents.GROUPS.LEAVE_WHY_SENT, { why: reason }),
        },
      ]}
    />
  );
}
