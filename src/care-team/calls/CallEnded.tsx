import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';

import { CallButton } from './CallButton';
import { CallWindow } from './CallWindow';
import type { Call } from './useCallReceiver';

interface CallEndedProps {
  call: Call;
  isVoiceCall: boolean;
  onDismiss: () => void;
}

/** Tells that the physiotherapist has hung up, or that the call broke off. */
export function CallEnded({ call: { callId }, isVoiceCall, onDismiss }: CallEndedProps) {
  const translate = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const kind = isVoiceCall ? 'VOICE_CALL' : 'VIDEO_CALL';

  useEffect(() => analytics.screen(AnalyticScreens[kind].ENDED, { callId }), [kind, callId]);

  function dismiss() {
    analytics.track(AnalyticEvents[kind].ENDED_ACKNOWLEDGED, { callId });
    onDismiss();
  }

  return (
    <CallWindow
      label={translate('TRANSLATION.VIDEO_CALL.CALL_ENDED')}
      onBack={dismiss}
      style={[styles.layer, { paddingBottom: SpacingScale.xxl + bottom }]}
    >
      <H2 translate="TRANSLATION.VIDEO_CALL.CALL_ENDED" color={Colors.white} style={styles.text} />
      <View style={styles.button}>
        <CallButton
          translate="TRANSLATION.VIDEO_CALL.CLOSE"
          picture="close"
          color={Colors.white}
          testID="dismissButton"
          onPress={dismiss}
        />
      </View>
    </CallWindow>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingHorizontal: SpacingScale.lg, backgroundColor: dark_blue._100 },
  button: { flexDirection: 'row' },
  text: { marginVertical: 'auto', textAlign: 'center' },
});
