import { Call, Voice } from '@twilio/voice-react-native-sdk';
import { Platform } from 'react-native';

import { callNotification } from '../callNotification';
import { createListeners } from '../listeners';
import { permissions } from '../permissions';
import { runningCall } from '../runningCall';
import { within } from '../within';
import type { VoiceLine } from './types';

/** The package's types require all options, but its native part does with some of them. */
type CallScreenOptions = Parameters<Voice['setCallKitConfiguration']>[0];

interface Connection {
  call?: Call;
  isOver: boolean;
}

/** An iPhone never answers when it cannot open the call because another one is running. */
const patience = 30_000;

const voice = new Voice();
const ended = createListeners();
let token = '';
let callName: string | undefined;
let isMuted = false;
let current: Connection | undefined;

const ignore = () => {}; // the call goes on without, or is over already

/** Reports the end of a call once, whoever hung up, and even if the vendor never answered. */
function end(connection: Connection) {
  if (connection.isOver) return;
  connection.isOver = true;
  if (current === connection) {
    current = undefined;
    runningCall.set(null);
    callNotification.hide();
  }
  setTimeout(ended.tell, 0);
}

/** Android needs a notification for this. The package shows one itself, but only where the patient allows notifications. */
async function keepMicrophone(connection: Connection) {
  const [status] = await permissions.check(['notifications']);
  if (status !== 'granted' && !connection.isOver) callNotification.show(callName ?? '');
}

/** Resolves once the call is connected, or has ended before that. Rejects when it cannot be connected. */
const connected = (connection: Connection, call: Call) =>
  new Promise<void>((resolve, reject) => {
    call.on(Call.Event.Connected, () => {
      if (isMuted) void call.mute(true).catch(ignore); // iPhones forget what was asked before the call was connected
      resolve();
    });
    call.on(Call.Event.Disconnected, () => {
      end(connection);
      resolve();
    });
    call.on(Call.Event.ConnectFailure, reject);
  });

async function open(connection: Connection, conference: string) {
  const call = await voice.connect(token, { params: { To: conference }, contactHandle: callName, notificationDisplayName: callName });
  if (connection.isOver) return void call.disconnect().catch(ignore); // hung up while it was being connected
  connection.call = call;
  await connected(connection, call);
}

export const voiceLine: VoiceLine = {
  async prepare(next) {
    token = next;
  },
  async setSystemCallName(name) {
    const isFirst = callName === undefined;
    callName = name;
    // Only once: each time the link to the phone's call screen is made anew, and a running call could no longer be hung up.
    if (isFirst && Platform.OS === 'ios') {
      await voice.setCallKitConfiguration({
        callKitIncludesCallsInRecents: false, // nobody can be called back from that list
      } as CallScreenOptions);
    }
  },
  connect(conference) {
    const connection: Connection = { isOver: false };
    current = connection;
    isMuted = false;
    runningCall.set(voiceLine.disconnect);
    keepMicrophone(connection).catch(ignore);
    return within(patience, open(connection, conference));
  },
  disconnect() {
    const connection = current ?? { isOver: false };
    void connection.call?.disconnect().catch(ignore);
    end(connection);
  },
  setMuted(muted) {
    isMuted = muted;
    void current?.call?.mute(muted).catch(ignore);
  },
  onEnded: ended.add,
};
