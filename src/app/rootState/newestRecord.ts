import type { Api } from '@/core/server/api';
import { fetchUser, updateUser } from '@/core/user/requests';
import type { User } from '@/core/user/user';

import type { RootStore } from './store';

/** Every answer holds the patient's whole record, and on a slow line an older one may arrive last. This gives the newest. */
export function createNewestRecord(getState: RootStore['getState']) {
  let lastChange = 0;
  let newestAnswered = 0;
  /** Reads have numbers of their own: calls from elsewhere change the record, too. */
  let lastRead = 0;
  let newestRead = 0;
  const saving = new Map<string, Promise<User>>();

  /** Reads again if a change was saved meanwhile: the record may be older than the change. */
  async function read(api: Api): Promise<User> {
    const known = newestAnswered;
    const reading = ++lastRead;
    const user = await fetchUser(api);
    if (known !== newestAnswered) return read(api);
    if (reading < newestRead) return getState().user ?? user;
    newestRead = reading;
    return user;
  }

  /** Changes of the same fields are sent one after the other: on a slow line the older value could arrive last. */
  function saveInTurn(...[api, patientId, body]: Parameters<typeof updateUser>) {
    const names = Object.keys({ ...body, ...body.patient_profile }).join();
    const send = () => updateUser(api, patientId, body);
    const saved = saving.get(names)?.then(send, send) ?? send();
    saving.set(names, saved);
    return saved;
  }

  async function change(...[api, patientId, body]: Parameters<typeof updateUser>): Promise<User> {
    const number = ++lastChange;
    const answer = await saveInTurn(api, patientId, body);
    if (number > newestAnswered) {
      newestAnswered = number;
      return answer;
    }
    // The change is saved, whether or not the record can be read.
    return read(api).catch(() => getState().user ?? answer);
  }

  return { read, change };
}
