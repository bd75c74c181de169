import type { AppConfig } from '../config/appConfig';
import type { Market } from '../config/markets';
import type { User } from '../user/user';
import { clearAnswers, storeAnswer, type HealthQuestionAnswer } from './answers';
import { formatAnswers } from './formatAnswers';
import { Tag } from './tag';

type Answers = Partial<Record<keyof typeof Tag, HealthQuestionAnswer>>;

/** What goes over the line. */
function sent(market: Market, answers: Answers, user?: User) {
  clearAnswers();
  for (const [name, answer] of Object.entries(answers)) storeAnswer(Tag[name as keyof typeof Tag], answer);
  return JSON.stringify(formatAnswers({ market } as AppConfig, user));
}

const body = { GENDER: 'female', HEIGHT: '170', WEIGHT: '70', DATE: '1960-02-03' };
const hip = { SEEK_HELP_FOR: 'hip', MOST_PAINFUL_JOINT: 'left_hip' };

test('a whole record has true, false and numbers as such, in the order that the server knows', () => {
  const answers: Answers = {
    ...hip,
    ...body,
    SPECIFIC_JOINT_OA_DIAGNOSED: 'false',
    SPECIFIC_JOINT_EXAMINED: 'false',
    PAIN_UNDER_PRESSURE_OR_MOVEMENT: 'true',
    STIFFNESS_PRESENT: 'true',
    STIFFNESS_DURATION: 'more_than',
    WORKS_STANDING_WALKING_ROTATING: 'false',
    SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT: 'false',
    SPECIFIC_JOINT_PAIN: '7',
  };
  expect(sent('SE', answers)).toBe(
    '{"specific_joint_oa_diagnosed":false,"pain_under_pressure_or_movement":true,"stiffness_present":true,"stiffness_duration":"more_than",' +
      '"works_standing_walking_rotating":false,"sought_care_for_injured_specific_joint":false,"specific_joint_pain":7,' +
      '"specific_joint_examined":false,"most_painful_joint":"left_hip","gender":"female","height":170,"height_unit":"cm","weight":70,' +
      '"weight_unit":"kg","birthday":"1960-02-03"}',
  );
});

const metric = { height_unit: 'cm', weight_unit: 'kg' };
const acute = { ...hip, ACUTE_DURATION_OF_PAIN: '1_to_3_months', ACUTE_RADIATING_PAIN_SCALE: '7' };
const sentAcute = { ...metric, pain_duration: '1_to_3_months', most_painful_joint: 'left_hip' };

test.each<[title: string, market: Market, answers: Answers, record: object]>([
  ['nothing answered', 'SE', {}, metric],
  ['never asked about an examination', 'SE', hip, { ...metric, specific_joint_examined: true, most_painful_joint: 'left_hip' }],
  [
    'a diagnosis after a denied examination',
    'SE',
    { ...hip, SPECIFIC_JOINT_EXAMINED: 'false', SPECIFIC_JOINT_OA_DIAGNOSED: 'true' },
    { ...metric, specific_joint_oa_diagnosed: true, specific_joint_examined: true, most_painful_joint: 'left_hip' },
  ],
  [
    'a hand is asked in spite of a diagnosis',
    'SE',
    {
      SEEK_HELP_FOR: 'hand',
      SPECIFIC_JOINT_EXAMINED: 'false',
      SPECIFIC_JOINT_OA_DIAGNOSED: 'true',
      HAND_SPECIFIC_FINGER_JOINT: ['left_thumb_ip'],
    },
    { ...metric, specific_joint_oa_diagnosed: true, specific_joint_examined: false, hand_specific_finger_joints: ['left_thumb_ip'] },
  ],
  ['radiating pain', 'UK', { ...acute, ACUTE_RADIATING_PAIN: 'true' }, { ...sentAcute, radiating_pain: 7 }],
  ['radiating pain taken back', 'UK', { ...acute, ACUTE_RADIATING_PAIN: 'false' }, sentAcute],
  [
    'an elbow, however long it has hurt',
    'SE',
    { SEEK_HELP_FOR: 'elbow', MOST_PAINFUL_JOINT: 'right_elbow', ACUTE_DURATION_OF_PAIN: '3_to_6_months' },
    { ...metric, pain_duration: '3_to_6_months', most_painful_joint: 'right_elbow' },
  ],
  [
    'a back in Sweden',
    'SE',
    { SEEK_HELP_FOR: 'lower_back', DURATION_OF_PAIN: 'more_than_three_weeks', WHEN_PAIN_OCCURS: ['walking', 'lifting'] },
    {
      ...metric,
      when_low_back_pain_occurs: ['walking', 'lifting'],
      low_back_three_weeks_pain: true,
      specific_joint_examined: true,
      most_painful_joint: 'lower_back',
    },
  ],
  ['a neck', 'UK', { SEEK_HELP_FOR: 'neck', REDUCED_STRENGTH: 'no' }, { ...metric, reduced_strength: 'no', most_painful_joint: 'neck' }],
  [
    'inches, and a weight that is no number for the server',
    'US',
    { HEIGHT: '70', WEIGHT: '070', DATE: 'September 4, 1961' },
    { height: 70, height_unit: 'in', weight: '070', weight_unit: 'lb', birthday: 'September 4, 1961' },
  ],
])('%s', (_title, market, answers, record) => {
  expect(JSON.parse(sent(market, answers))).toEqual(record);
});

test('for a patient in treatment the health journal knows the body, even where it lacks a value', () => {
  const user = { patient_profile: { health_journal: { gender: 'male', height: 181 } } } as User;
  expect(JSON.parse(sent('UK', body, user))).toEqual({ ...metric, gender: 'male', height: 181, birthday: '1960-02-03' });
});
