import { held } from '../held';

/** A camera or microphone of the patient. Whatever is still being opened when it is switched off goes off at once. */
function createDevice(onStream: (stream: MediaStream | null) => void = () => {}) {
  let stream: MediaStream | undefined;
  let attempts = 0;

  const stop = (stopped?: MediaStream) => stopped?.getTracks().forEach(track => track.stop());
  function switchOff() {
    attempts += 1;
    stop(stream);
    stream = undefined;
    onStream(null);
  }

  return {
    switchOff,
    async switchOn(wanted: MediaStreamConstraints) {
      switchOff(); // many phones open only one camera at a time
      const attempt = attempts;
      const opened = await navigator.mediaDevices?.getUserMedia(wanted);
      if (attempt !== attempts) return stop(opened);
      stream = opened;
      onStream(opened ?? null);
    },
  };
}

/** What the patient's camera sees. */
export const ownPicture = held<MediaStream | null>(null);

const camera = createDevice(ownPicture.set);
const microphone = createDevice();
let facingMode: 'user' | 'environment' = 'user';

const setCamera = async (on: boolean) => (on ? camera.switchOn({ video: { facingMode } }) : camera.switchOff());
const setMicrophone = async (on: boolean) => (on ? microphone.switchOn({ audio: true }) : microphone.switchOff());

export const ownDevices = {
  setCamera,
  setMicrophone,
  flipCamera() {
    facingMode = facingMode === 'user' ? 'environment' : 'user';
    return setCamera(true);
  },
  /** Without a camera or microphone the call goes on. */
  open() {
    facingMode = 'user';
    setCamera(true).catch(() => {});
    setMicrophone(true).catch(() => {});
  },
  close() {
    camera.switchOff();
    microphone.switchOff();
  },
};
