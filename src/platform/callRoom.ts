import { askLocalServer } from './localServer';

/** The other side of a call, as the development server plays it. */
export interface Caller {
  isThere: boolean;
  microphone: boolean;
  camera: boolean;
  /** Shown as the caller's picture. */
  film: string | null;
}

/** Nobody plays the caller: they stay until the patient hangs up. */
const unplayed: Caller = { isThere: true, microphone: true, camera: false, film: null };

const playedBy = (room: Record<string, unknown>): Caller => ({
  isThere: room.open === true && room.caller_present === true,
  microphone: room.caller_microphone === true,
  camera: room.caller_camera === true,
  film: typeof room.caller_video_url === 'string' ? room.caller_video_url : null,
});

const interval = 1000;

/** Joins the call that the token opens and tells of the caller every second, until the patient leaves. `joined` fails when nothing answers. */
export function joinCallRoom(token: string, onCaller: (caller: Caller) => void) {
  let isIn = true;
  let timer: ReturnType<typeof setTimeout>;

  async function look() {
    const room = await askLocalServer(`/stand-in/call_rooms/${encodeURIComponent(token)}`);
    if (!isIn) return;
    if (room) lookSoon();
    onCaller(room ? playedBy(room) : unplayed);
  }
  function lookSoon() {
    if (isIn) timer = setTimeout(() => look().catch(lookSoon), interval); // a connection that breaks is no end of the call
  }

  return {
    joined: look(),
    leave() {
      isIn = false;
      clearTimeout(timer);
    },
  };
}
