import { loadTexts } from '@/localisation/tables';
import { translate, updateTranslationLocale } from '@/localisation/translate';

import type { AppConfig } from '../config/appConfig';
import analytics from '../telemetry/analytics';
import type { AvailableJoints } from '../treatment/availableJoints';
import type { User } from '../user/user';
import { clearAnswers, getAnswer, storeAnswer, type HealthQuestionAnswer } from './answers';
import { getInitialTag } from './initialTag';
import { getQuestion } from './questionRepository';
import { getExploreRepository, getRepository } from './repositoryBuilder';
import { Tag } from './tag';

interface Visit {
  /** The market; "SE BankID" knows the date of birth. */
  where: 'SE' | 'SE BankID' | 'UK' | 'US';
  /** Recent pain can be treated. */
  acute?: boolean;
  payer?: 'private_sector';
  switching?: boolean;
}
type Answers = Partial<Record<keyof typeof Tag, HealthQuestionAnswer>>;

const joints: AvailableJoints = { hip: true, knee: true, lower_back: true, hand: true, shoulder: true, neck: true };

function flowOf({ where, payer, switching = false }: Visit) {
  const appConfig = { market: where.slice(0, 2), auth: { method: where === 'SE BankID' ? 'bankid' : 'email' } } as AppConfig;
  return { appConfig, user: { id: 7, payer: { category: payer ?? 'public_sector' } } as User, isTreatmentSwitching: switching };
}

/** Takes the longest way that needs no doctor, except for the given answers. Gives each question with its part of the progress bar. */
function walk(visit: Visit, joint: string, answers: Answers = {}) {
  const given: Answers = {
    SEEK_HELP_FOR: joint,
    MOST_PAINFUL_JOINT: `left_${joint}`,
    ACUTE_DURATION_OF_PAIN: 'more_than_6_months',
    DURATION_OF_PAIN: 'more_than_three_weeks',
    STIFFNESS_PRESENT: 'true',
    ACUTE_RADIATING_PAIN: 'true',
    RADIATING_PAIN: '5',
    ...answers,
  };
  const isCustomTreatmentEnabled = visit.acute ?? false;
  const repository = getRepository({ ...flowOf(visit), isCustomTreatmentEnabled, availableJoints: joints, previousJoints: [] });
  clearAnswers();
  const path: [string, number][] = [];
  let tag = Tag.SEEK_HELP_FOR;
  while (tag !== Tag.STOP) {
    const question = getQuestion(repository, tag);
    path.push([Tag[tag], question.percentageDone]);
    storeAnswer(tag, given[Tag[tag] as keyof typeof Tag] ?? 'no');
    tag = question.next();
  }
  return path.slice(1);
}

/** Questions in consecutive positions; a dot stands for one that is counted, but not asked. */
const positions = (first: number, total: number, names: string) =>
  names.split(' ').flatMap((name, index): [string, number][] => (name === '.' ? [] : [[name, (first + index) / total]]));

const body = {
  SE: 'GENDER DATE HEIGHT WEIGHT',
  'SE BankID': 'GENDER HEIGHT WEIGHT',
  UK: 'GENDER DATE HEIGHT WEIGHT',
  US: 'GENDER HEIGHT WEIGHT DATE',
};

const load =
  'PAIN_UNDER_PRESSURE_OR_MOVEMENT STIFFNESS_PRESENT STIFFNESS_DURATION WORKS_STANDING_WALKING_ROTATING SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT SPECIFIC_JOINT_PAIN';
const diagnosis = 'SPECIFIC_JOINT_OA_DIAGNOSED';
const examined = 'SPECIFIC_JOINT_EXAMINED';
const side = 'MOST_PAINFUL_JOINT';
const acute = 'ACUTE_DURATION_OF_PAIN';
const hand = `HAND_SPECIFIC_FINGER_JOINT ${side}`;
const wrists = 'HAND_KNUCKLE_SWOLLEN HAND_WRISTS_PAIN HAND_WRISTS_SWOLLEN SPECIFIC_JOINT_PAIN';
const back =
  'FREQUENCY_OF_PAIN WHEN_PAIN_OCCURS PAIN_CAUSED_BY_ACCIDENT LOW_BACK_LOSS_SENSATION HAVE_HAD_CANCER SPECIFIC_JOINT_PAIN RADIATING_PAIN';
const neck =
  'FREQUENCY_OF_PAIN WHEN_PAIN_OCCURS NECK_RELATED_PAIN PAIN_CAUSED_BY_ACCIDENT REDUCED_SENSATION REDUCED_STRENGTH HAVE_HAD_CANCER SPECIFIC_JOINT_PAIN RADIATING_PAIN RADIATING_DISTANCE';
const shoulder =
  'FREQUENCY_OF_PAIN WHEN_PAIN_OCCURS PAIN_CAUSED_BY_ACCIDENT CHEST_PAIN HAVE_HAD_CANCER SPECIFIC_JOINT_PAIN RADIATING_PAIN PAIN_TYPE';
const payer = 'private_sector';

test.each<[joint: string, visit: Visit, total: number, path: string]>([
  ['hip', { where: 'UK' }, 13, `${side} ${diagnosis} ${load}`],
  ['knee', { where: 'US', acute: true }, 14, `${side} ${acute} ${diagnosis} ${load}`],
  ['hip', { where: 'SE BankID', acute: true }, 14, `${side} ${acute} ${diagnosis} ${examined} ${load}`],
  ['hip', { where: 'SE BankID', acute: true, payer }, 14, `${side} ${acute} ${diagnosis} . ${load}`],
  ['knee', { where: 'SE BankID', acute: true, switching: true }, 10, `${side} ${diagnosis} ${examined} ${load}`],
  ['hip', { where: 'UK', switching: true }, 10, `${side} ${diagnosis} ${load}`],

  ['hand', { where: 'UK' }, 12, `${hand} ${diagnosis} ${wrists}`],
  ['hand', { where: 'SE BankID', acute: true }, 13, `${hand} ${acute} ${diagnosis} ${examined} ${wrists}`],
  ['hand', { where: 'SE BankID', acute: true, payer }, 13, `${hand} ${acute} ${diagnosis} ${wrists}`],
  ['hand', { where: 'US', acute: true }, 13, `${hand} ${acute} ${diagnosis} ${wrists}`],
  ['hand', { where: 'SE BankID', switching: true }, 9, `${hand} ${diagnosis} ${examined} ${wrists}`],

  ['lower_back', { where: 'UK' }, 12, back],
  ['lower_back', { where: 'UK', acute: true }, 13, back],
  ['lower_back', { where: 'SE' }, 14, `${examined} DURATION_OF_PAIN ${back}`],
  ['lower_back', { where: 'SE', acute: true }, 15, `${acute} ${examined} DURATION_OF_PAIN ${back}`],
  ['lower_back', { where: 'SE', payer }, 14, `DURATION_OF_PAIN ${back}`],
  ['lower_back', { where: 'SE', acute: true, payer }, 15, `${acute} DURATION_OF_PAIN ${back}`],

  ['neck', { where: 'UK', acute: true }, 16, neck],
  ['neck', { where: 'SE' }, 16, `${examined} ${neck}`],
  ['neck', { where: 'SE', acute: true }, 17, `${acute} ${examined} ${neck}`],
  ['neck', { where: 'SE', payer }, 16, neck],
  ['neck', { where: 'SE', acute: true, payer }, 17, `${acute} ${neck}`],

  ['shoulder', { where: 'UK' }, 14, `${side} ${shoulder}`],
  ['shoulder', { where: 'SE' }, 15, `${side} ${examined} ${shoulder}`],
  ['shoulder', { where: 'UK', acute: true }, 15, `${side} ${acute} ${shoulder}`],
  ['shoulder', { where: 'SE', acute: true }, 16, `${side} ${acute} ${examined} ${shoulder}`],
])('%s in %o has %i questions', (joint, visit, total, path) => {
  expect(walk(visit, joint)).toEqual(positions(2, total, visit.switching ? path : `${path} ${body[visit.where]}`));
});

const pain = 'ACUTE_SPECIFIC_JOINT_PAIN';
const radiating = 'ACUTE_RADIATING_PAIN ACUTE_RADIATING_PAIN_SCALE';
const flags = 'ACUTE_NIGHT_PAIN ACUTE_PAIN_CAUSED_BY_ACCIDENT ACUTE_CHEST_PAIN ACUTE_REDUCED_SENSATION';
const rest = 'ACUTE_HAVE_HAD_CANCER ACUTE_WEIGHT_LOSS';

test.each<[joint: string, visit: Visit, first: number, total: number, path: string]>([
  [
    'hip',
    { where: 'UK', acute: true },
    5,
    20,
    `ACUTE_SPECIFIC_JOINT_EXAMINED ACUTE_FREQUENCY_OF_PAIN ${pain} ${radiating} ${flags} ACUTE_REDUCED_SENSATION_ABDOMEN ${rest}`,
  ],
  [
    'hip',
    { where: 'UK', acute: true, payer },
    5,
    20,
    `ACUTE_FREQUENCY_OF_PAIN ${pain} ${radiating} ${flags} ACUTE_REDUCED_SENSATION_ABDOMEN ${rest}`,
  ],
  [
    'hand',
    { where: 'SE BankID', acute: true },
    6,
    20,
    `ACUTE_SPECIFIC_JOINT_EXAMINED ACUTE_FREQUENCY_OF_PAIN ${pain} . . ${flags} . ${rest}`,
  ],
  [
    'wrist',
    { where: 'UK', switching: true },
    4,
    19,
    `ACUTE_SPECIFIC_JOINT_EXAMINED ACUTE_FREQUENCY_OF_PAIN ${pain} . . ${flags} . ${rest}`,
  ],
])('recent pain in the %s (%o) has questions of its own, from %i of %i', (joint, visit, first, total, path) => {
  const visited = walk(visit, joint, { ACUTE_DURATION_OF_PAIN: joint === 'wrist' ? 'more_than_6_months' : '1_to_3_months' });
  const begin = visited.findIndex(([name]) => name === 'ACUTE_DURATION_OF_PAIN') + 1;
  expect(visited.slice(begin)).toEqual(positions(first, total, `${path} ${body[visit.where]}`));
});

const recent = { ACUTE_DURATION_OF_PAIN: 'less_than_1_month' };

test.each<[joint: string, answers: Answers, last: string, end: string]>([
  ['other', {}, '', 'JOINT_NOT_SUPPORTED'],
  ['lower_back', { DURATION_OF_PAIN: 'less_than_three_weeks' }, 'DURATION_OF_PAIN', 'BACK_NOT_CHRONIC'],
  ['lower_back', { LOW_BACK_LOSS_SENSATION: 'yes' }, 'LOW_BACK_LOSS_SENSATION', 'RED_FLAG'],
  ['neck', { PAIN_CAUSED_BY_ACCIDENT: 'yes_not_examined' }, 'PAIN_CAUSED_BY_ACCIDENT', 'RED_FLAG'],
  ['shoulder', { CHEST_PAIN: 'yes' }, 'CHEST_PAIN', 'RED_FLAG'],
  ['knee', { ...recent, ACUTE_PAIN_CAUSED_BY_ACCIDENT: 'yes_not_examined' }, 'ACUTE_PAIN_CAUSED_BY_ACCIDENT', 'RED_FLAG'],
  ['knee', { ...recent, ACUTE_CHEST_PAIN: 'yes' }, 'ACUTE_CHEST_PAIN', 'RED_FLAG'],
  ['hip', { ...recent, ACUTE_REDUCED_SENSATION_ABDOMEN: 'yes' }, 'ACUTE_REDUCED_SENSATION_ABDOMEN', 'RED_FLAG'],
])('%s with %o ends the questions early', (joint, answers, last, end) => {
  const visited = walk({ where: 'SE', acute: true }, joint, answers);
  expect(visited.at(-1)).toEqual([end, 0]);
  expect(visited.at(-2)?.[0] ?? '').toBe(last);
});

test.each<[joint: string, answers: Answers, skipped: string[]]>([
  ['hip', { STIFFNESS_PRESENT: 'false' }, ['STIFFNESS_DURATION']],
  ['hip', { SPECIFIC_JOINT_OA_DIAGNOSED: 'true' }, ['SPECIFIC_JOINT_EXAMINED']],
  ['neck', { RADIATING_PAIN: '0' }, ['RADIATING_DISTANCE']],
  ['neck', { REDUCED_SENSATION: 'yes', REDUCED_STRENGTH: 'yes', HAVE_HAD_CANCER: 'yes', PAIN_CAUSED_BY_ACCIDENT: 'yes_examined' }, []],
  ['knee', { ...recent, ACUTE_RADIATING_PAIN: 'false' }, ['ACUTE_RADIATING_PAIN_SCALE']],
  ['knee', { ...recent, ACUTE_FREQUENCY_OF_PAIN: 'never' }, [pain, ...radiating.split(' ')]],
])('%s with %o leaves out %o and moves nothing else', (joint, answers, skipped) => {
  const visit: Visit = { where: 'SE', acute: true };
  const whole = walk(visit, joint, 'ACUTE_DURATION_OF_PAIN' in answers ? recent : {});
  expect(walk(visit, joint, answers)).toEqual(whole.filter(([name]) => !skipped.includes(name)));
});

test.each<[Visit, Answers, string[]]>([
  [{ where: 'SE' }, { SPECIFIC_JOINT_OA_DIAGNOSED: 'true' }, ['from onboarding']],
  [{ where: 'SE' }, { SPECIFIC_JOINT_EXAMINED: 'true' }, ['from onboarding']],
  [{ where: 'SE' }, { SPECIFIC_JOINT_EXAMINED: 'false' }, ['no']],
  [{ where: 'SE', payer }, {}, []],
])('a knee in %o with %o is reported as examined: %o', (visit, answers, traits) => {
  const identify = vi.spyOn(analytics, 'identify');
  walk(visit, 'knee', answers);
  expect(identify.mock.calls).toEqual(traits.map(specific_joint_examined => ['7', { specific_joint_examined }]));
  identify.mockRestore();
});

test('another joint begins the answers anew, and titles name the side chosen last', async () => {
  await loadTexts('en-GB', { signedIn: true });
  updateTranslationLocale('en-GB');
  walk({ where: 'UK' }, 'hip');
  const repository = getRepository({
    ...flowOf({ where: 'UK' }),
    isCustomTreatmentEnabled: false,
    availableJoints: joints,
    previousJoints: [],
  });
  storeAnswer(Tag.SEEK_HELP_FOR, 'knee');
  getQuestion(repository, Tag.SEEK_HELP_FOR).next();
  expect([getAnswer(Tag.SEEK_HELP_FOR), getAnswer(Tag.MOST_PAINFUL_JOINT)]).toEqual(['knee', undefined]);

  const { title } = getQuestion(repository, Tag.SPECIFIC_JOINT_OA_DIAGNOSED);
  for (const chosen of ['left', 'right']) {
    storeAnswer(Tag.MOST_PAINFUL_JOINT, `${chosen}_knee`);
    expect(title(translate)).toContain(`${chosen} knee`);
  }
});

test.each([
  ['SE', 'lower_back', 'DURATION_OF_PAIN'],
  ['UK', 'lower_back', 'FREQUENCY_OF_PAIN'],
  ['SE', 'neck', 'FREQUENCY_OF_PAIN'],
  ['SE', 'hand', 'HAND_SPECIFIC_FINGER_JOINT'],
  ['SE', 'knee', 'MOST_PAINFUL_JOINT'],
] as const)('in %s, the questions about an already chosen %s begin with %s', (where, joint, first) => {
  clearAnswers();
  storeAnswer(Tag.SEEK_HELP_FOR, joint);
  const repository = getExploreRepository(flowOf({ where, switching: true }));
  const tag = getInitialTag(where, joint) ?? Tag.MOST_PAINFUL_JOINT;
  expect(Tag[tag]).toBe(first);
  expect(getQuestion(repository, tag).percentageDone).toBeGreaterThan(0);
});
