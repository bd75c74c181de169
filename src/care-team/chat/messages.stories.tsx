import { Fragment } from 'react';
import { ScrollView } from 'react-native';

import { Divider } from '@/design-system/layout/Divider';
import { Center } from '@/developer/catalogue/fixtures/Center';
import { FakeAppContext } from '@/developer/catalogue/fixtures/FakeAppContext';
import type { StoryModule } from '@/developer/catalogue/story';

import type { ShownMessage } from './daySections';
import { MessagesListItem } from './MessagesListItem';

const therapist = { avatar: null, id: 112, first_name: 'Maria', last_name: 'Lind', preferred_name: 'Maria' };
const patient = { avatar: null, id: 111, first_name: 'Anna', last_name: 'Ek', preferred_name: 'Anna' };
const common = {
  created_at: '2019-12-17T07:56:18.305Z',
  read_at: null,
  to: patient,
  from: therapist,
  direction: 'from_therapist',
} as const;

const messages: ShownMessage[] = [
  { ...common, id: 1, type: 'text', body: 'This a message from a therapist!' },
  { ...common, id: 2, type: 'text', body: 'This is a message from a patient!', to: therapist, from: patient, direction: 'from_patient' },
  {
    ...common,
    id: 3,
    type: 'appointment',
    body: 'This is an appointment message',
    included: {
      appointment: {
        start_time: '2021-11-22T14:16:37Z',
        end_time: '2021-11-22T15:16:37Z',
        purpose: 'kick_off',
        location: null,
        ics_url: 'phone',
        id: 1,
        medium: 'video',
        patient_first_name: 'Anna',
        patient_last_name: 'Ek',
        patient_id: 1,
        patient_number: '1',
        state: null,
        patient_preferred_name: null,
      },
    },
  },
  {
    ...common,
    id: 4,
    type: 'activity',
    body: 'This is a reply to an exercise activity comment.',
    included: {
      activity: {
        activity_name: 'exercise',
        comment: 'Test comment',
        translations: { title: 'Test variation' },
        week_number: 1,
        exercise: { current_level: 2, id: 3, level: 2, name: 'Test title', new: false, exercise_number: 3 },
      },
    },
  },
  {
    ...common,
    id: 5,
    type: 'activity',
    body: 'This is a reply to a comment in a weekly followup activity.',
    included: {
      activity: {
        activity_name: 'weekly_health_report',
        comment: 'Test comment',
        translations: { title: 'weekly health report' },
        week_number: 1,
      },
    },
  },
];

export const messageStories: StoryModule = {
  kind: 'Messages',
  wrappers: [Center],
  stories: {
    Types: () => (
      <FakeAppContext user={{ first_name: 'Anna' }}>
        <ScrollView style={{ width: '100%' }} contentContainerStyle={{ padding: 8 }}>
          {messages.map(message => (
            <Fragment key={message.id}>
              <MessagesListItem message={message} unreadCount={0} />
              <Divider />
            </Fragment>
          ))}
        </ScrollView>
      </FakeAppContext>
    ),
  },
};
