import { TwilioVideo, TwilioVideoLocalView, TwilioVideoParticipantView } from '@twilio/video-react-native-sdk';
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { callNotification } from '../callNotification';
import { runningCall } from '../runningCall';
import type { LocalPreviewComponent, RemoteVideoComponent, RoomComponent } from './types';

/** Shows how a joint moves, and old phones keep up. By itself the package takes the largest picture that the camera has. */
const videoFormat = { width: 960, height: 540, frameRate: 24 };

export const Room: RoomComponent = function Room({ ref, ...props }) {
  const room = useRef<TwilioVideo>(null);
  const isIn = useRef(false);

  /** Once a connection, whoever ends it. Only this gives camera, microphone and loudspeaker back on both systems. */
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
      callNotification.show(props.backToCall); // the package itself rests the camera there
      room.current.connect({ accessToken, videoFormat });
    },
    disconnect: () => leave(),
    flipCamera: () => room.current?.flipCamera(),
    async setMicrophone(on) {
      await room.current?.setLocalAudioEnabled(on);
    },
    async setCamera(on) {
      await room.current?.setLocalVideoEnabled(on);
    },
  }));

  // Ahead of the package's own farewell, which forgets the room without leaving it.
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
      onRoomDidDisconnect={() => leave(props.onParticipantLeft)} // else the patient would sit before a dead picture
      onRoomDidFailToConnect={({ error }) => leave(() => props.onConnectFailed(new Error(String(error))))}
    />
  );
};

export const RemoteVideo: RemoteVideoComponent = ({ participantSid, videoTrackSid, style }) => (
  <TwilioVideoParticipantView trackIdentifier={{ participantSid, videoTrackSid }} style={style} />
);

/** Without its order Android draws the caller over it, and a camera that is off would leave its last picture. */
export const LocalPreview: LocalPreviewComponent = ({ enabled, style }) =>
  enabled ? <TwilioVideoLocalView enabled applyZOrder style={style} /> : null;
