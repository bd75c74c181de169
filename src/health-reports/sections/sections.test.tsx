import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { useState } from 'react';

import { timeout } from '@/core/timeout';
import { validate } from '@/core/validation/rules';
import { loadTexts } from '@/localisation/tables';

import { playServer } from '../../../test/playServer';
import { followUpReport } from '../followUp/followUpReport';
import { emptyForm, findSelectedOnly, recordAnswer, type FormAnswer, type QuestionForm } from '../kit/questionForm';
import { readSection, rulesOf } from '../kit/readSection';
import type { Row } from '../kit/row';
import { Section } from '../kit/Section';
import { week1Report } from '../week1/week1Report';
import { exerciseSection } from './exercise';
import { medicalHistorySection } from './medicalHistory';
import type { Report } from './report';
import { workSection } from './work';

const reports = { week1: week1Report, followUp: followUpReport };

const joints = {
  hip: { location: 'hip', lateral_location: 'right' },
  knee: { location: 'knee', lateral_location: 'left' },
  hand: { location: 'hand', lateral_location: 'left' },
  lower_back: { location: 'lower_back', lateral_location: 'undefined' },
  shoulder: { location: 'shoulder', lateral_location: 'right' },
  neck: { location: 'neck', lateral_location: 'undefined' },
} as const;
type Joint = keyof typeof joints;
const patients = { hip: 'hip', knee: 'knee', hand: 'hand', lower_back: 'back', shoulder: 'guided', neck: 'neck' };

const shown = (rows: readonly Row[], form: QuestionForm) => readSection(rows, form, {}, false).flat();
const isComplete = (rows: readonly Row[], form: QuestionForm) => shown(rows, form).every(({ valid }) => valid);

function give(rows: readonly Row[], form: QuestionForm, name: string, answer: FormAnswer) {
  const question = shown(rows, form).find(({ row }) => row.name === name);
  if (!question) throw new Error(`"${name}" does not show`);
  return recordAnswer(form, question.row, answer);
}

/** An answer that opens follow-ups where there are any. */
function fullAnswer(row: Row): FormAnswer {
  if (row.name === 'patient_acceptable_symptom_state') return 'false';
  switch (row.input) {
    case 'radio':
      return row.options[0]!.value;
    case 'boxes':
      return row.options.map(({ value }) => value);
    case 'scale':
      return 0;
    case 'stars':
      return '5';
    case 'number':
      return 38;
    case 'text':
      return 'Hurts at night';
    case 'painLocations':
      return [{ location: 'foot', lateral_location: 'left' }];
    case 'fingerJoints':
      return ['left_thumb', 'left_thumb_ip'];
  }
}

/** Answers what shows and is still open, one question after the other. */
function answerAll(rows: readonly Row[], form: QuestionForm) {
  for (;;) {
    const open = shown(rows, form).find(({ stored }) => stored === undefined);
    if (!open) return form;
    form = give(rows, form, open.row.name, fullAnswer(open.row));
  }
}

/** What the server expects of each joint when everything has been asked and answered: groups with the number of their answers. */
const medicines = 'medication_use medication_use_types medication_use_frequency';
const injections = 'injection_received injection_received_types injection_received_types_information';
const habits = 'exercise_choice physical_activity_choice specific_joint_pain sleep_rate';
const hipOrKnee = 'afraid_to_get_hurt_by_movement difficulty_walking joint_replacement_considering_v2';
const hand = 'afraid_to_get_hurt_by_movement hand_function hand_stiffness hand_feeling_last_week wants_operation_v2 fihoa:10';
const back = 'low_back_pain_rest low_back_radiating_pain rmdq:25 wants_operation_v2';
const shoulder = 'shoulder_pain_rest shoulder_radiating_pain wants_operation_v2 spadi:13';
const neck = 'neck_pain_rest neck_radiating_pain wants_operation_v2';
const everyJoint = {
  week1: `symptom_duration_v2 pain_in_other_joints other_pain_locations ${medicines} free_text_medical_information ${habits} eq5d:6
    educational_level_v2 work_situation wpai:6 patient_acceptable_symptom_state motivation_readiness`,
  followUp: `pain_locations ${medicines} ${habits} eq5d:6 work_situation wpai:6 patient_acceptable_symptom_state considers_treatment_failed
    unwanted_side_effects type_of_unwanted_side_effects unwanted_side_effects_information exercise_motivation free_text_medical_information
    therapist_appreciation recommend_others`,
};
const arthroscopy = 'arthroscopy_performed_on_specific_joint_v2';

test.each<[Report, Joint, string]>([
  ['week1', 'hip', `${injections} ${hipOrKnee} hoos:12 ${arthroscopy} other_health_problems:6`],
  ['week1', 'knee', `${injections} ${hipOrKnee} koos:12 ${arthroscopy} other_health_problems:6`],
  ['week1', 'hand', `${injections} ${hand} hand_dominant other_health_problems:6`],
  ['week1', 'lower_back', `${injections} ${back}`],
  ['week1', 'shoulder', `${injections} ${shoulder} ${arthroscopy}`],
  ['week1', 'neck', `${neck} npq:9`],
  ['followUp', 'hip', `${injections} ${hipOrKnee} hoos:12 weight`],
  ['followUp', 'knee', `${injections} ${hipOrKnee} koos:12 weight`],
  ['followUp', 'hand', `${injections} ${hand} hand_specific_finger_joints`],
  ['followUp', 'lower_back', `${injections} ${back} weight`],
  ['followUp', 'shoulder', `${injections} ${shoulder}`],
  ['followUp', 'neck', `${neck} npq:10 weight`],
])('%s, %s: with every follow-up opened, the server gets these answers and takes them', async (name, joint, own) => {
  const { steps, type, cleanReport } = reports[name];
  const specificJoint = joints[joint];
  let form = recordAnswer(emptyForm, { group: 'eq5d', name: 'overall_health_vas' }, 70);
  for (const { content } of steps) {
    if (typeof content !== 'function') continue;
    const rows = content({ report: name, joint: specificJoint, market: 'SE' });
    expect(shown(rows, form)).toHaveLength(1);
    form = answerAll(rows, form);
    expect(isComplete(rows, form)).toBe(true);
  }
  const body = cleanReport(form.selections, specificJoint);
  const received = Object.entries(body).map(([key, answer]) =>
    typeof answer === 'object' && !Array.isArray(answer) ? `${key}:${Object.keys(answer!).length}` : key,
  );
  expect(received.toSorted()).toEqual(`${everyJoint[name]} ${own}`.split(/\s+/).toSorted());

  const server = playServer();
  const patient = server.world.byEmail(`${patients[joint]}@example.com`)!;
  const activity = patient.plan.items.find(item => item.type === type)!;
  const answer = await server.request(`/web/patients/${patient.user.id}/${type}s/${activity.id}`, {
    method: 'PUT',
    headers: { ...server.signIn(patients[joint]).authHeaders, 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  expect(answer.status).toBe(200);
});

const sections = { medical: medicalHistorySection, work: workSection };
type Step = keyof typeof sections;
type Changes = [name: string, answer: FormAnswer][];
const no = (...questions: string[]): Changes => questions.map(name => [name, 'false']);
const noThenYes = (name: string): Changes => [
  [name, 'false'],
  [name, 'true'],
];
const problems = ['lung_disease', 'diabetes', 'cardiovascular_disease', 'rheumatoid_arthritis', 'balance_troubles'];
const hoursOff = 'missed_working_hours_due_to_oa missed_working_hours_due_to_other_reasons hours_actually_worked';

test.each<[Report, Joint, Step, Changes, removed: string, open: string]>([
  ['week1', 'knee', 'medical', no('pain_in_other_joints'), 'other_pain_locations', ''],
  [
    'week1',
    'knee',
    'medical',
    noThenYes('pain_in_other_joints'),
    `other_pain_locations ${arthroscopy}`,
    `other_pain_locations ${arthroscopy}`,
  ],
  [
    'week1',
    'hand',
    'medical',
    noThenYes('pain_in_other_joints'),
    'other_pain_locations hand_dominant',
    'other_pain_locations hand_dominant',
  ],
  [
    'week1',
    'neck',
    'medical',
    noThenYes('pain_in_other_joints'),
    'other_pain_locations wants_operation_v2',
    'other_pain_locations wants_operation_v2',
  ],
  ['week1', 'neck', 'medical', noThenYes('medication_use'), 'medication_use_types', 'medication_use_types'],
  ['week1', 'hip', 'medical', no('medication_use', 'injection_received'), 'medication_use_types injection_received_types', ''],
  [
    'week1',
    'hip',
    'medical',
    noThenYes('injection_received'),
    'injection_received_types lung_disease',
    'injection_received_types lung_disease',
  ],
  ['week1', 'shoulder', 'medical', noThenYes('injection_received'), 'injection_received_types', 'injection_received_types'],
  // The question on walking comes back as long as one problem remains.
  ['week1', 'knee', 'medical', no('diabetes'), 'causing_walking_difficulties', 'causing_walking_difficulties'],
  ['week1', 'knee', 'medical', no(...problems), 'causing_walking_difficulties', ''],
  ['week1', 'hand', 'medical', no(...problems), '', ''],
  [
    'followUp',
    'knee',
    'medical',
    noThenYes('medication_use'),
    'medication_use_types injection_received',
    'medication_use_types injection_received',
  ],

  ['week1', 'knee', 'work', [['work_situation', '4']], `${hoursOff} oa_productivity_effect`, ''],
  ['week1', 'knee', 'work', [['work_situation', '0']], 'oa_regular_activities_effect', 'oa_regular_activities_effect'],
  [
    'followUp',
    'knee',
    'work',
    [['work_situation', '4']],
    `${hoursOff} oa_productivity_effect oa_regular_activities_effect`,
    'oa_regular_activities_effect',
  ],
  ['week1', 'knee', 'work', [['hours_actually_worked', 0]], 'oa_productivity_effect', ''],
  ['week1', 'knee', 'work', [['hours_actually_worked', 40]], 'oa_regular_activities_effect', 'oa_regular_activities_effect'],
  ['followUp', 'hand', 'work', [['patient_acceptable_symptom_state', 'true']], 'considers_treatment_failed', ''],
  ['followUp', 'hand', 'work', [['patient_acceptable_symptom_state', 'false']], 'unwanted_side_effects', 'unwanted_side_effects'],
  // Readiness was 0, which is an answer like any other.
  ['followUp', 'hand', 'work', noThenYes('unwanted_side_effects'), 'type_of_unwanted_side_effects', 'type_of_unwanted_side_effects'],
])('%s, %s, %s: after %j only these answers go, and these are asked again', (report, joint, step, changes, removed, open) => {
  const rows = sections[step]({ report, joint: joints[joint] });
  const whole = answerAll(rows, emptyForm);
  const changed = changes.reduce((form, [name, answer]) => give(rows, form, name, answer), whole);

  const has = (form: QuestionForm) => rows.filter(row => findSelectedOnly(form, row) !== undefined).map(({ name }) => name);
  const left = has(changed);
  expect(
    has(whole)
      .filter(name => !left.includes(name))
      .join(' '),
  ).toBe(removed);
  expect(
    shown(rows, changed)
      .filter(({ valid }) => !valid)
      .map(({ row }) => row.name)
      .join(' '),
  ).toBe(open);
});

beforeAll(() => loadTexts('en-US', { signedIn: true }));

function open(rows: readonly Row[], filled: QuestionForm) {
  let selections = filled.selections;
  function Step() {
    const [form, setForm] = useState(filled);
    selections = form.selections;
    return <Section rows={rows} form={form} onUpdateForm={(question, answer) => setForm(held => recordAnswer(held, question, answer))} />;
  }
  render(<Step />, { wrapper: props => <QueryClientProvider client={new QueryClient()} {...props} /> });
  return {
    selections: () => selections,
    async choose(question: RegExp, answer: string) {
      fireEvent.click(within(screen.getByRole('group', { name: question })).getByRole('radio', { name: answer }));
      await act(() => timeout(310)); // a control takes its next press after a short while
    },
  };
}

test('a typed text is sent as it stands on the screen, however often the questions above it are answered', async () => {
  const rows = sections.medical({ report: 'week1', joint: joints.knee });
  const { choose, selections } = open(rows, answerAll(rows, emptyForm));
  const text = screen.getByRole('textbox', { name: /^Is there anything else/ });
  fireEvent.change(text, { target: { value: 'Fell in May' } });

  for (const answer of ['Yes', 'No', 'Yes']) await choose(/^Balance problems/, answer);
  expect(screen.queryByRole('button', { name: 'Next' })).toBeTruthy(); // offered since "No"
  await choose(/hard for you to walk/, 'No');
  expect(text.isConnected).toBe(true);
  expect(selections()).toMatchObject({ free_text_medical_information: 'Fell in May', other_health_problems: { balance_troubles: 'true' } });
});

test('the same work situation pressed again asks about daily activities again, and the step stays unfinished', async () => {
  const rows = sections.work({ report: 'followUp', joint: joints.knee });
  const { choose, selections } = open(rows, give(rows, emptyForm, 'work_situation', '4'));
  const activities = /everyday things/;
  await choose(activities, '3');
  expect(selections()).toHaveProperty('wpai');
  await choose(/^What is your work situation/, 'I’m retired');
  expect(selections()).not.toHaveProperty('wpai');
  await choose(/^Are you satisfied/, 'Yes');
  expect(within(screen.getByRole('group', { name: activities })).queryByRole('radio', { checked: true })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
});

const exercise = (joint: Joint, market: 'SE' | 'US' = 'SE') => exerciseSection({ report: 'followUp', joint: joints[joint], market });

test.each<[Joint, offersNext: boolean]>([
  ['knee', true],
  ['lower_back', true],
  ['hip', false],
  ['neck', false],
])('%s: a wrong weight is told once the field is left; Next meanwhile: %s', (joint, offersNext) => {
  const rows = exercise(joint);
  open(rows, answerAll(rows, emptyForm));
  const weight = screen.getByRole('textbox', { name: /^Your weight/ });
  fireEvent.change(weight, { target: { value: '25' } });
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent.blur(weight);
  expect(screen.getByRole('alert')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Next' }) !== null).toBe(offersNext);

  fireEvent.change(weight, { target: { value: '52' } });
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByRole('button', { name: 'Next' })).toBeTruthy();
});

const allowed = (rows: readonly Row[], name: string, texts: string[]) => {
  const row = rows.find(each => each.name === name)!;
  return texts.filter(text => validate(text, rulesOf(row)).valid);
};

test('weights fit the market, hours are one or two digits', () => {
  const weights = ['29', '30', '66', '67', '080', '8.5', '300', '301', '660', '661', ''];
  expect(allowed(exercise('hip'), 'weight', weights)).toEqual(['30', '66', '67', '300']);
  expect(allowed(exercise('hip', 'US'), 'weight', weights)).toEqual(['67', '300', '301', '660']);
  const work = workSection({ report: 'week1', joint: joints.hip });
  expect(allowed(work, 'hours_actually_worked', ['0', '07', '40', '', ' ', '-5', '1.', '1e'])).toEqual(['0', '07', '40']);
});
