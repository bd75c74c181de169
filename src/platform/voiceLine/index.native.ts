import { localServer } from '../localServer';
import type { VoiceLine } from './types';

const vendor = () => (require('./twilio') as typeof import('./twilio')).voiceLine;
const standIn = () => (require('./standIn') as typeof import('./standIn')).voiceLine;

/** Decided when a call begins: the package sets up the iPhone's call screen as soon as it is loaded. */
const chosen = () => (localServer() ? standIn() : vendor());

export const voiceLine: VoiceLine = {
  prepare: token => chosen().prepare(token),
  setSystemCallName: name => chosen().setSystemCallName(name),
  connect: conference => chosen().connect(conference),
  disconnect: () => chosen().disconnect(),
  setMuted: muted => chosen().setMuted(muted),
  onEnded: listener => chosen().onEnded(listener),
};
