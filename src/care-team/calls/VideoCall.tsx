import { useKeepAwake } from 'expo-keep-awake';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WrappedError } from '@/core/errors';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { getInitials } from '@/design-system/links/StringUtils';
import { dark_blue } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';
import { Room, type ParticipantVideoTrack, type RoomHandle } from '@/platform/videoRoom';

import { CallContent } from './CallContent';
import { CallControls, ControlButton } from './CallControls';
import { callerName } from './callerName';
import { CallWindow } from './CallWindow';
import { FullScreenVideo } from './FullScreenVideo';
import type { FoundVideoCall } from './lastCalls';
import { OverlayVideo } from './OverlayVideo';
import { PermissionPanel } from './PermissionPanel';
import { CallScreenState, useCallScreen } from './useCallScreen';

export class VideoCallError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('VideoCallError', message, cause);
  }
}

interface VideoCallProps {
  call: FoundVideoCall;
  onConnectionFailed: () => void;
  onLocalDisconnect: () => void;
  /** Declines the call, which would else ring on for the physiotherapist: the patient has not joined it yet. */
  onReject: () => void;
  onRemoteDisconnect: () => void;
}

/** A running video call: over the whole screen, or in a small box beside which the app can be used. Closing it leaves the call. */
export function VideoCall({ call, onConnectionFailed, onLocalDisconnect, onReject, onRemoteDisconnect }: VideoCallProps) {
  const { callId, token, callerFirstName, callerAvatarUrl } = call;
  const translate = useTranslate();
  const user = useUser();
  const room = useRef<RoomHandle>(null);
  const [isFullScreen, setIsFullScreen] = useState(true);
  const [hasJoined, setHasJoined] = useState(false);
  const [videoEnabled, setVideoEnabled] = useState(true);
  const [audioEnabled, setAudioEnabled] = useState(true);
  const [callerAudioEnabled, setCallerAudioEnabled] = useState(true);
  const [tracks, setTracks] = useState<ParticipantVideoTrack[]>([]);

  useKeepAwake('videoCall', { suppressDeactivateWarnings: true });
  useEffect(() => analytics.screen(AnalyticScreens.VIDEO_CALL.IN_CALL, { callId }), [callId]);

  function fail(error: unknown) {
    reportError(new VideoCallError('failed connecting to room', error), 'warn');
    onConnectionFailed();
  }
  async function connect() {
    if (!token) throw new Error('The call has no token');
    room.current?.connect(token);
  }
  const state = useCallScreen({ needs: ['camera', 'microphone'], connect, onFailed: fail });
  const isConnected = state === CallScreenState.CONNECTED;

  function showFullScreen(isWanted: boolean) {
    analytics.track(AnalyticEvents.VIDEO_CALL.MODE_TOGGLED, { callId, mode: isWanted ? 'fullscreen' : 'overlay' });
    setIsFullScreen(isWanted);
  }

  async function toggle(device: 'video' | 'audio') {
    try {
      if (device === 'video') {
        await room.current?.setCamera(!videoEnabled);
        setVideoEnabled(!videoEnabled);
      } else {
        await room.current?.setMicrophone(!audioEnabled);
        setAudioEnabled(!audioEnabled);
      }
    } catch (error) {
      reportError(new VideoCallError(`toggle ${device} failed`, error), 'warn');
    }
  }

  async function flipCamera() {
    try {
      await room.current?.flipCamera();
    } catch (error) {
      reportError(new VideoCallError('flip camera failed', error), 'warn');
    }
  }

  function hangUp() {
    if (hasJoined) onLocalDisconnect();
    else onReject();
    analytics.track(AnalyticEvents.VIDEO_CALL.ENDED, { callId, label: 'patient' });
  }

  const [callerVideoTrack] = tracks;
  const ownVideo = {
    localVideoEnabled: videoEnabled,
    recipientInitials: getInitials(`${user.first_name} ${user.last_name}`),
  };

  return (
    <View style={styles.layer}>
      <Room
        ref={room}
        backToCall={translate('TRANSLATION.VOICE_CALL.BACK_TO_CALL')}
        onJoined={() => setHasJoined(true)}
        onTrackAdded={track => setTracks(now => [...now, track])}
        onTrackRemoved={sid => setTracks(now => now.filter(track => track.videoTrackSid !== sid))}
        onTrackEnabled={(sid, enabled) => setTracks(now => now.map(track => (track.videoTrackSid === sid ? { ...track, enabled } : track)))}
        onRemoteMicrophone={setCallerAudioEnabled}
        onParticipantLeft={() => {
          onRemoteDisconnect();
          analytics.track(AnalyticEvents.VIDEO_CALL.ENDED, { callId, label: 'pro' });
        }}
        onConnectFailed={fail}
      />
      {!isFullScreen && <OverlayVideo {...ownVideo} onPress={() => showFullScreen(true)} />}
      {isFullScreen && (
        <CallWindow label={callerName(call)} onBack={() => showFullScreen(false)} style={styles.screen}>
          {isConnected && (
            <FullScreenVideo
              callerName={callerFirstName ?? ''}
              callerAudioEnabled={callerAudioEnabled}
              callerAvatarUrl={callerAvatarUrl}
              callerVideoTrack={callerVideoTrack}
            />
          )}
          {callerVideoTrack && <OverlayVideo {...ownVideo} />}
          {state === CallScreenState.WAITING_FOR_PERMISSIONS && (
            <CallContent>
              <PermissionPanel kind="VIDEO_CALL" />
            </CallContent>
          )}
          <CallControls callerName={callerName(call)} onBack={() => showFullScreen(false)}>
            <ControlButton
              translate="TRANSLATION.VIDEO_CALL.CAMERA"
              picture={videoEnabled ? 'camera' : 'cameraOff'}
              isOn={videoEnabled}
              disabled={!isConnected}
              testID="videoButton"
              onPress={() => toggle('video')}
            />
            <ControlButton
              translate="TRANSLATION.VIDEO_CALL.SWITCH_CAMERA"
              picture="switchCamera"
              disabled={!isConnected || !videoEnabled}
              testID="flipCameraButton"
              onPress={flipCamera}
            />
            <ControlButton
              translate="TRANSLATION.VIDEO_CALL.MICROPHONE"
              picture={audioEnabled ? 'microphone' : 'microphoneOff'}
              isOn={audioEnabled}
              disabled={!isConnected}
              testID="audioButton"
              onPress={() => toggle('audio')}
            />
            <ControlButton translate="TRANSLATION.VIDEO_CALL.HANG_UP" picture="hangUp" testID="hangUpButton" onPress={hangUp} />
          </CallControls>
        </CallWindow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  screen: { ...StyleSheet.absoluteFill, backgroundColor: dark_blue._100 },
});
