import { ScrollView, View } from 'react-native';

import type { Activity } from '@/core/activities/activity';
import { blue } from '@/design-system/tokens/colors';
import { FakeAppContext } from '@/developer/catalogue/fixtures/FakeAppContext';
import { samplePicture } from '@/developer/catalogue/fixtures/samplePicture';
import { onOff, withKnobs, type StoryModule } from '@/developer/catalogue/story';

import { ActivityItem } from './cards/ActivityItem';
import PausedTreatmentScreen from './PausedTreatmentScreen';

export const pausedTreatmentStories: StoryModule = {
  kind: 'Today',
  wrappers: [({ children }) => <View style={{ flex: 1, backgroundColor: blue._10 }}>{children}</View>],
  stories: {
    PausedTreatment: () => (
      <FakeAppContext user={{ treatment_pause: { currently_active: true, starts_at: '2021-12-05', ends_at: '2021-12-12' } }}>
        <PausedTreatmentScreen />
      </FakeAppContext>
    ),
  },
};

const films = { image_url: samplePicture, video_file_url: '', video_thumbnail_file_url: '' };
const plain = { required: false, is_overridable: false };

const activities = (completed_on: string | null): Activity[] => [
  {
    ...plain,
    id: 1,
    completed_on,
    type: 'exercise',
    start_date: '2021-12-08',
    exercise: {
      ...films,
      exercise_level_id: 53,
      name: 'hip_strengthener',
      level: 1,
      max_level: 2,
      repetitions: '15',
      next_level_equipment: ['resistance_band'],
      equipment: [],
      primary_function: 'strength',
      duration_unit: '',
      displayed_first_time: false,
      title: 'Höftlyft',
      about: 'Stärker höften.',
      tip_title: 'Tips',
      tip_description: '',
      instructions_icon_name: 'REPETITIONS',
      instructions_text1: 'Ligg på rygg.',
      instructions_text2: 'Lyft höften.',
      instructions_text3: null,
      variation_title: null,
      caption_file_url: null,
    },
  },
  {
    id: 2,
    required: false,
    completed_on,
    type: 'text_lesson',
    start_date: '',
    text_lesson: {
      text_lesson_part_id: 1,
      name: 'text_lesson_1',
      part: 1,
      total_parts: 5,
      title: 'Varför rörelse hjälper',
      image_url: samplePicture,
      content: [],
      questions: [],
    },
  },
  {
    id: 12,
    required: false,
    completed_on,
    type: 'functional_test',
    start_date: '',
    functional_test: { ...films, title: 'Res dig från stolen', tip_title: 'Tips', tip_description: 'Ta det lugnt.', content: [] },
  },
  { ...plain, id: 2, completed_on, type: 'followup_health_report' },
  { ...plain, id: 12, completed_on, type: 'weekly_health_report', is_overridable: true },
  { ...plain, id: 0, completed_on, type: 'physical_examination' },
  { ...plain, id: 1, completed_on, type: 'introduction' },
  { ...plain, id: 1, completed_on, type: 'book_medical_referral_meeting' },
  { ...plain, id: 1, completed_on, type: 'update_payment_method' },
  { ...plain, id: 0, completed_on, type: 'attestation_form' },
];
const nothing = () => undefined;

export const activityItemStories: StoryModule = {
  kind: 'Today',
  stories: {
    'All ActivityItems': withKnobs({ completed: onOff('Completed'), locked: onOff('Locked') }, ({ completed, locked }) => (
      <FakeAppContext user={{ patient_profile: { country: 'USA' } }}>
        <ScrollView>
          {activities(completed ? 'some date' : null).map((activity, index) => (
            <ActivityItem key={index} activity={activity} locked={locked} onPress={nothing} />
          ))}
        </ScrollView>
      </FakeAppContext>
    )),
  },
};
