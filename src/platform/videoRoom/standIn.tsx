import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { joinCallRoom, type Caller } from '../callRoom';
import { held, useHeld } from '../held';
import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import { ownDevices, ownPicture } from './ownDevices';
import { CameraPicture, Film } from './pictures';
import type { LocalPreviewComponent, RemoteVideoComponent, RoomComponent } from './types';

const recorder = createRecorder<string>();
let refusesNext = false;

steerable('videoRoom', { connections: recorder.log, refuse: () => void (refusesNext = true) });

const track = { participantSid: 'caller', videoTrackSid: 'film' };
const film = held<string | null>(null);

/** The patient's own side is real, the caller a film of the development server. */
export const Room: RoomComponent = function Room({ ref, ...props }) {
  const [token, setToken] = useState<string>();
  const caller = useRef<Caller>(undefined);

  useImperativeHandle(ref, () => ({
    connect: setToken,
    disconnect: () => setToken(undefined),
    flipCamera: ownDevices.flipCamera,
    setMicrophone: ownDevices.setMicrophone,
    setCamera: ownDevices.setCamera,
  }));

  const failed = useEffectEvent((error: unknown) => props.onConnectFailed(error));
  const changed = useEffectEvent((now: Caller) => {
    const before = caller.current;
    caller.current = now;
    if (!now.isThere) return props.onParticipantLeft();
    film.set(now.film);
    if (!before) {
      props.onJoined();
      props.onTrackAdded({ ...track, enabled: now.camera });
    } else if (before.camera !== now.camera) props.onTrackEnabled(track.videoTrackSid, now.camera);
    if ((before?.microphone ?? true) !== now.microphone) props.onRemoteMicrophone(now.microphone);
  });

  useEffect(() => {
    if (token === undefined) return;
    recorder.add(token);
    if (refusesNext) {
      refusesNext = false;
      failed(new Error('The room refuses the connection'));
      return;
    }
    let isIn = true;
    const room = joinCallRoom(token, now => {
      if (!now.isThere) room.leave();
      changed(now);
    });
    room.joined.catch((error: unknown) => isIn && failed(error));
    ownDevices.open();
    return () => {
      isIn = false;
      caller.current = undefined;
      room.leave();
      ownDevices.close();
    };
  }, [token]);

  return null;
};

export const RemoteVideo: RemoteVideoComponent = ({ style }) => {
  const address = useHeld(film);
  return address ? <Film address={address} style={style} /> : null;
};

export const LocalPreview: LocalPreviewComponent = ({ enabled, style }) => {
  const stream = useHeld(ownPicture);
  return enabled && stream ? <CameraPicture stream={stream} style={style} /> : null;
};
