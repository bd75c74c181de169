import { joinCallRoom } from '../callRoom';
import { createListeners } from '../listeners';
import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import type { VoiceLine } from './types';

const recorder = createRecorder<{ conference: string; token: string }>();
const ended = createListeners();
let token = '';
let isMuted = false;
let leave = () => {};

steerable('voiceLine', { connections: recorder.log, muted: () => isMuted });

function end() {
  leave();
  setTimeout(ended.tell, 0);
}

/** The states of a call, without its sound. */
export const voiceLine: VoiceLine = {
  async prepare(next) {
    token = next;
  },
  async setSystemCallName() {},
  async connect(conference) {
    recorder.add({ conference, token });
    isMuted = false;
    const room = joinCallRoom(token, ({ isThere }) => {
      if (!isThere) end();
    });
    leave = room.leave;
    await room.joined;
  },
  disconnect: end,
  setMuted(muted) {
    isMuted = muted;
  },
  onEnded: ended.add,
};
