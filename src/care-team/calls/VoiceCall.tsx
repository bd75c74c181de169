import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AsyncError } from '@/core/errors';
import { useApi } from '@/core/server/useApi';
import { reportError } from '@/core/telemetry/trace';
import { useWhileOpen } from '@/core/useWhileOpen';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { Avatar } from '@/design-system/content/Avatar';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { voiceLine } from '@/platform/voiceLine';

import { ActiveCall } from './ActiveCall';
import { CallContent } from './CallContent';
import { CallControls, ControlButton } from './CallControls';
import { callerName } from './callerName';
import { CallWindow } from './CallWindow';
import { voiceToken } from './lastCalls';
import { PermissionPanel } from './PermissionPanel';
import type { VoiceCallRecord } from './requests';
import { CallScreenState, useCallScreen } from './useCallScreen';

export class VoiceCallError extends AsyncError {
  constructor(message: string, cause: unknown) {
    super('VoiceCallError', message, cause, true);
  }
}

interface VoiceCallProps {
  call: VoiceCallRecord;
  onDisconnect: () => void;
  onRemoteDisconnect: () => void;
  /** Declines the call, whose line does not stand yet. */
  onReject: () => void;
}

/** A running voice call: over the whole screen, or as a pill beside which the app can be used. Closing it hangs up. */
export function VoiceCall({ call, onDisconnect, onRemoteDisconnect, onReject }: VoiceCallProps) {
  const { callIdentifier, callerAvatarUrl } = call;
  const { api, escalateError } = useApi();
  const client = useQueryClient();
  const whileOpen = useWhileOpen();
  const [isInForeground, setIsInForeground] = useState(true);
  const [audioEnabled, setAudioEnabled] = useState(true);

  async function prepareLine() {
    const token = await client.fetchQuery(voiceToken(api, callIdentifier));
    await voiceLine.prepare(token).catch((error: unknown) => reportError(new VoiceCallError('failed initializing Twilio', error), 'warn'));
    await voiceLine
      .setSystemCallName('Korvana')
      .catch((error: unknown) => reportError(new VoiceCallError('failed configuring CallKit', error), 'warn'));
    return true;
  }
  async function connect() {
    if (!(await whileOpen(prepareLine()))) return; // hung up meanwhile
    await voiceLine.connect(callIdentifier);
  }
  function fail(error: unknown) {
    onDisconnect(); // the message shows below the call
    escalateError(error instanceof AsyncError ? error : new VoiceCallError('failed connecting to conference', error));
  }
  const state = useCallScreen({ needs: ['microphone'], connect, onFailed: fail });
  const isWaiting = state === CallScreenState.WAITING_FOR_PERMISSIONS;

  const ended = useEffectEvent(onRemoteDisconnect);
  useEffect(() => {
    const unsubscribe = voiceLine.onEnded(() => ended());
    return () => {
      unsubscribe();
      voiceLine.disconnect();
    };
  }, []);

  function toggleAudio() {
    voiceLine.setMuted(audioEnabled);
    setAudioEnabled(!audioEnabled);
  }

  if (!isInForeground) return <ActiveCall onPress={() => setIsInForeground(true)} />;

  const goBack = () => setIsInForeground(isWaiting); // the question for the microphone needs an answer first
  return (
    <CallWindow label={callerName(call)} onBack={goBack} style={styles.screen}>
      <CallContent>
        <Avatar appearance="giant" avatarUrl={callerAvatarUrl} fullName={callerName(call)} style={styles.ring} />
        {state === CallScreenState.CONNECTING && <ActivityIndicator size="medium" variant="light" />}
        {isWaiting && <PermissionPanel kind="VOICE_CALL" />}
      </CallContent>
      <CallControls callerName={callerName(call)} isBackDisabled={isWaiting} onBack={goBack}>
        <ControlButton
          translate="TRANSLATION.VIDEO_CALL.MICROPHONE"
          picture={audioEnabled ? 'microphone' : 'microphoneOff'}
          isOn={audioEnabled}
          disabled={state !== CallScreenState.CONNECTED}
          testID="audioButton"
          onPress={toggleAudio}
        />
        <ControlButton
          translate="TRANSLATION.VIDEO_CALL.HANG_UP"
          picture="hangUp"
          testID="hangUpButton"
          onPress={state === CallScreenState.CONNECTED ? onDisconnect : onReject}
        />
      </CallControls>
    </CallWindow>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: dark_blue._100 },
  ring: { borderWidth: 2, borderColor: Colors.white },
});
