import { answer, api, calls, received } from '../../../test/plainApi.ts';
import { isShown } from './message';
import { getChatMessages, readMessage, sendMessage } from './requests';

const person = { id: 7, avatar: null, first_name: 'Maria', last_name: 'Lind', preferred_name: 'Maria' };
const common = { read_at: null, created_at: '2026-05-01T08:00:00Z', from: person, to: person, body: null };
const text = { ...common, id: 4, type: 'text' };
const reply = { activity_name: 'exercise', comment: 'Ont', translations: {}, week_number: 2 };

test('messages of an unknown kind, or without what their kind needs, are known as such', async () => {
  const activity = { ...common, id: 3, type: 'activity' };
  answer([
    text,
    { ...common, id: 5, type: 'hologram' },
    activity,
    { ...activity, included: { activity: { ...reply, exercise: null } } },
    { ...activity, id: 2, included: { activity: reply } },
  ]);
  const messages = await getChatMessages(api, 7, { limit: 15, before: 812 });
  expect(messages.filter(isShown).map(({ id }) => id)).toEqual([4, 2]);
  expect(messages).toHaveLength(5); // the others can still be marked as read
  expect(calls()).toEqual(['GET users/7/conversations?page[limit]=15&page[before]=812']);

  answer([text, { ...text, created_at: undefined }]);
  await expect(getChatMessages(api, 7, { limit: 15 })).rejects.toThrow('unexpected answer');
});

test('a text goes out as it was typed, and nothing is marked without a message', async () => {
  answer(200);
  await sendMessage(api, 201, '  Hej \n');
  await readMessage(api, null);
  expect(received).toEqual([{ call: 'POST messages', body: { to: 201, body: '  Hej \n' } }]);
  answer(201);
  await expect(sendMessage(api, 201, 'Hej')).rejects.toThrow();
});
