import { localServer } from '../localServer';
import type { VoiceLine } from './types';

const vendor = () => (require('./twilio') as typeof import('./twilio')).voiceLine;
const standIn = () => (require('./standIn') as typeof import('./standIn')).voiceLine;

/** Falls with the first call, not when the module loads: iPhones set up their call screen as soon as the package is there. */
const chosen = () => (localServer() ? standIn() : vendor());

export const voiceLine: VoiceLine = {
  prepare: token => chosen().prepare(token),
  setSystemCallName: name => chosen().setSystemCallName(name),
  connect: conference => chosen().connect(conference),
  disconnect: () => chosen().disconnect(),
  setMuted: muted => chosen().setMuted(muted),
  onEnded: listener => chosen().onEnded(listener),
};
