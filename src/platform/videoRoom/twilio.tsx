import { TwilioVideo, TwilioVideoLocalView, TwilioVideoParticipantView } from '@twilio/video-react-native-sdk';
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { callNotification } from '../callNotification';
import { runningCall } from '../runningCall';
import type { LocalPreviewComponent, RemoteVideoComponent, RoomComponent } from './types';

/** Enough to show how a joint moves, and not too much for old phones. By default the package sends the camera's largest picture. */
const videoFormat = { width: 960, height: 540, frameRate: 24 };

export const Room: RoomComponent = function Room({ ref, ...props }) {
  const room = useRef<TwilioVideo>(null);
  const isIn = useRef(false);

  /** Runs once for each connection, whoever ends it. Only `disconnect` frees camera, microphone and loudspeaker on both systems. */
  function leave(tell?: () => void) {
    if (!isIn.current) return;
    isIn.current = false;
    room.current?.disconnect();
    callNotification.hide();
    runningCall.set(null);
    tell?.();
  }

  useImperativeHandle(ref, () => ({
    connect(accessToken) {
      if (!room.current) return;
      isIn.current = true;
      runningCall.set(leave);
      callNotification.show(props.backToCall); // keeps the microphone on behind other apps; the package pauses the camera there
      room.current.connect({ accessToken, videoFormat });
    },
    disconnect: () => leave(),
    async flipCamera() {
      room.current?.flipCamera();
    },
    async setMicrophone(on) {
      await room.current?.setLocalAudioEnabled(on);
    },
    async setCamera(on) {
      await room.current?.setLocalVideoEnabled(on);
    },
  }));

  // A layout effect: the package's view forgets the room when it is removed, so the room must be left before that.
  useLayoutEffect(() => () => leave(), []);

  return (
    <TwilioVideo
      ref={room}
      onRoomDidConnect={() => props.onJoined()}
      onParticipantAddedVideoTrack={({ participant, track }) =>
        props.onTrackAdded({ participantSid: participant.sid, videoTrackSid: track.trackSid, enabled: track.enabled })
      }
      onParticipantRemovedVideoTrack={({ track }) => props.onTrackRemoved(track.trackSid)}
      onParticipantEnabledVideoTrack={({ track }) => props.onTrackEnabled(track.trackSid, true)}
      onParticipantDisabledVideoTrack={({ track }) => props.onTrackEnabled(track.trackSid, false)}
      onParticipantAddedAudioTrack={({ track }) => props.onRemoteMicrophone(track.enabled)}
      onParticipantEnabledAudioTrack={() => props.onRemoteMicrophone(true)}
      onParticipantDisabledAudioTrack={() => props.onRemoteMicrophone(false)}
      onRoomParticipantDidDisconnect={() => leave(props.onParticipantLeft)}
      onRoomDidDisconnect={() => leave(props.onParticipantLeft)} // otherwise the caller's last picture would stay
      onRoomDidFailToConnect={({ error }) => leave(() => props.onConnectFailed(new Error(String(error))))}
    />
  );
};

export const RemoteVideo: RemoteVideoComponent = ({ participantSid, videoTrackSid, style }) => (
  <TwilioVideoParticipantView trackIdentifier={{ participantSid, videoTrackSid }} style={style} />
);

/** `applyZOrder` keeps Android from drawing the caller over it. A camera that is off would leave its last picture, so nothing is drawn. */
export const LocalPreview: LocalPreviewComponent = ({ enabled, style }) =>
  enabled ? <TwilioVideoLocalView enabled applyZOrder style={style} /> : null;
