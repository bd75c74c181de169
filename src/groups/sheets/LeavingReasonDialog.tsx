import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { messageField } from '@/design-system/inputs/messageField';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { SpacingScale } from '@/design-system/tokens/spacing';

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
        <View style={styles.reason}>
          <StandardTextInput {...messageField} translatePlaceholder="TRANSLATION.GROUP_LEAVE_WHY.PLACEHOLDER" onChangeText={setReason} />
        </View>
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

const styles = StyleSheet.create({ reason: { alignSelf: 'stretch', marginVertical: SpacingScale.md } });
