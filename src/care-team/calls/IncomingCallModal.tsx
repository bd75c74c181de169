import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppState } from '@/core/device/useAppState';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { Avatar } from '@/design-system/content/Avatar';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

import { CallButton } from './CallButton';
import { callerName } from './callerName';
import { CallModalContainer } from './CallModalContainer';
import { ringingSound } from './ringingSound';
import type { Call } from './useCallReceiver';

interface IncomingCallModalProps {
  call: Call;
  isVoiceCall: boolean;
  onAnswerCall: () => void;
  onRejectCall: () => void;
}

/** Rings until the patient answers or declines. Nothing else closes it, so that no call is lost to a slip of the finger. */
export function IncomingCallModal({ call, isVoiceCall, onAnswerCall, onRejectCall }: IncomingCallModalProps) {
  const translate = useTranslate();
  const { callId, callerAvatarUrl } = call;
  const title = isVoiceCall ? 'TRANSLATION.VOICE_CALL.INCOMING_CALL' : 'TRANSLATION.VIDEO_CALL.INCOMING_CALL';
  const kind = isVoiceCall ? 'VOICE_CALL' : 'VIDEO_CALL';

  useEffect(() => analytics.screen(AnalyticScreens[kind].INCOMING_MODAL, { callId }), [kind, callId]);
  useAppState(isActive => (isActive ? ringingSound.play() : ringingSound.stop()), true);
  useEffect(() => ringingSound.stop, []);

  function answer() {
    onAnswerCall();
    analytics.track(AnalyticEvents[kind].ANSWERED, { callId });
  }
  function decline() {
    onRejectCall();
    analytics.track(AnalyticEvents[kind].DECLINED, { callId });
  }

  return (
    <CallModalContainer
      label={translate(title)}
      buttons={
        <View style={styles.buttons}>
          <CallButton
            translate="TRANSLATION.VIDEO_CALL.DECLINE"
            picture="hangUp"
            ground={Colors.strongRed}
            testID="rejectButton"
            onPress={decline}
          />
          <CallButton
            translate="TRANSLATION.VIDEO_CALL.ANSWER"
            picture="answer"
            ground={Colors.strongGreen}
            testID="answerButton"
            onPress={answer}
          />
        </View>
      }
    >
      <View style={styles.caller}>
        <Avatar appearance="large" avatarUrl={callerAvatarUrl} fullName={callerName(call)} />
        <H4 style={styles.centred}>{callerName(call)}</H4>
      </View>
      <Body translate={title} style={[styles.title, styles.centred]} />
    </CallModalContainer>
  );
}

const styles = StyleSheet.create({
  caller: { alignItems: 'center', gap: SpacingScale.sm2, padding: SpacingScale.lg, backgroundColor: blue._10 },
  title: { marginTop: SpacingScale.lg, paddingHorizontal: SpacingScale.md },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', paddingVertical: SpacingScale.lg, paddingHorizontal: SpacingScale.sm },
});
