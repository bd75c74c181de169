import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import { callerName } from './callerName';
import { CallModalContainer } from './CallModalContainer';
import { CallPicture } from './CallPicture';
import type { Call } from './useCallReceiver';

interface MissedCallModalProps {
  call: Call;
  isVoiceCall: boolean;
  onDismiss: () => void;
}

/** Tells who has called in vain. */
export function MissedCallModal({ call, isVoiceCall, onDismiss }: MissedCallModalProps) {
  const translate = useTranslate();
  const { callId } = call;
  const kind = isVoiceCall ? 'VOICE_CALL' : 'VIDEO_CALL';

  useEffect(() => analytics.screen(AnalyticScreens[kind].MISSED_MODAL, { callId }), [kind, callId]);

  function dismiss() {
    analytics.track(AnalyticEvents[kind].MISSED_ACKNOWLEDGED, { callId });
    onDismiss();
  }

  return (
    <CallModalContainer
      label={translate('TRANSLATION.VIDEO_CALL.MISSED')}
      onDismiss={dismiss}
      buttons={<TextButton translate="TRANSLATION.OK" testID="missedCallModalCTA" onPress={dismiss} style={styles.button} />}
    >
      <View style={styles.band} />
      <View style={styles.picture}>
        <CallPicture name={isVoiceCall ? 'answer' : 'camera'} size={22} ground={Colors.strongRed} />
      </View>
      <View style={styles.texts}>
        <H3 translate="TRANSLATION.VIDEO_CALL.MISSED" style={styles.centred} />
        <Body style={styles.centred}>{callerName(call)}</Body>
      </View>
    </CallModalContainer>
  );
}

const styles = StyleSheet.create({
  band: { height: 52, backgroundColor: red._10 },
  picture: { alignSelf: 'center', marginTop: -22 },
  texts: { gap: SpacingScale.sm, padding: SpacingScale.md },
  centred: { textAlign: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 44, marginBottom: SpacingScale.sm },
});
