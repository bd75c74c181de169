import { Call, Voice } from '@twilio/voice-react-native-sdk';
import { Platform } from 'react-native';

import { callNotification } from '../callNotification';
import { createListeners } from '../listeners';
import { permissions } from '../permissions';
import { runningCall } from '../runningCall';
import { within } from '../within';
import type { VoiceLine } from './types';

/** The package's types want all of them, but its phone part takes what it is given. */
type CallScreenOptions = Parameters<Voice['setCallKitConfiguration']>[0];

interface Connection {
  call?: Call;
  isOver: boolean;
}

/** An iPhone that opens no call, because another one runs, never answers. */
const patience = 30_000;

const voice = new Voice();
const ended = createListeners();
let token = '';
let callName: string | undefined;
let isMuted = false;
let current: Connection | undefined;

const ignore = () => {}; // the call goes on without, or is over already

/** Tells the end once, whoever hung up, also when the vendor never answered. */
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

/** The package shows a notification of its own, but only where the patient allows them. */
async function keepMicrophone(connection: Connection) {
  const [status] = await permissions.check(['notifications']);
  if (status !== 'granted' && !connection.isOver) callNotification.show(callName ?? '');
}

/** Settles when the call stands, has ended before, or cannot be connected. */
const standing = (connection: Connection, call: Call) =>
  new Promise<void>((resolve, reject) => {
    call.on(Call.Event.Connected, () => {
      if (isMuted) void call.mute(true).catch(ignore); // iPhones forget what was asked of a call that did not stand yet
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
  await standing(connection, call);
}

export const voiceLine: VoiceLine = {
  async prepare(next) {
    token = next;
  },
  async setSystemCallName(name) {
    const isFirst = callName === undefined;
    callName = name;
    // Each setting makes the link to the phone's call screen anew: a running call could no longer be hung up.
    if (isFirst && Platform.OS === 'ios') {
      await voice.setCallKitConfiguration({
        callKitIncludesCallsInRecents: false, // nobody can be called back there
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
