import dayjs from 'dayjs';

import { prepareRawMessageData } from './daySections';
import type { ChatMessage } from './message';

const patient = 7;
const person = (id: number) => ({ id, avatar: null, first_name: 'A', last_name: 'B', preferred_name: 'A' });

/** "T" is from the physiotherapist, "P" from the patient; written at this hour of the patient's own first of May. */
const message = (from: 'T' | 'P', hour: number): ChatMessage => ({
  id: hour,
  type: 'text',
  body: from,
  read_at: null,
  created_at: dayjs('2026-05-01T00:00').add(hour, 'hour').toISOString(),
  from: person(from === 'T' ? 201 : patient),
  to: person(from === 'T' ? patient : 201),
});

/** Each message as it is drawn, newest first: "<" names the sender, ">" ends the run. */
const drawn = (messages: ChatMessage[]) =>
  prepareRawMessageData(messages, patient).map(({ data }) =>
    data.map(({ direction, isFirstInGroup, isLastInGroup }) => {
      const letter = direction === 'from_therapist' ? 'T' : 'P';
      return `${isFirstInGroup ? '<' : ''}${letter}${isLastInGroup ? '>' : ''}`;
    }),
  );

test('whoever writes after a notice, or in place of somebody else, is named', () => {
  const notice: ChatMessage = { ...message('T', 10), type: 'guided_care_started' };
  const successor = { ...message('T', 12), from: person(202) };
  expect(drawn([successor, message('T', 11), notice, message('T', 9)])).toEqual([['<T>', '<T>', '<T>', '<T>']]);
});

test('runs of messages end where the side changes, and with the patient’s own day', () => {
  expect(drawn([])).toEqual([]);
  expect(drawn([message('T', 13), message('T', 12), message('P', 11), message('P', 10), message('T', 9)])).toEqual([
    ['T>', '<T', 'P>', 'P', '<T>'],
  ]);
  const overnight = [message('T', 25), message('T', 24), message('T', 23)];
  expect(drawn(overnight)).toEqual([['T>', '<T'], ['<T>']]);
  expect(prepareRawMessageData(overnight, patient).map(({ timestamp }) => timestamp)).toEqual([
    overnight[1]?.created_at,
    overnight[2]?.created_at,
  ]);
});
