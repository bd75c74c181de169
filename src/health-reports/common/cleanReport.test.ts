import { cleanReport as cleanFollowUp } from '../followUp/cleanReport';
import type { FormSelections } from '../kit/questionForm';
import { cleanReport as cleanWeek1 } from '../week1/cleanReport';

const reports = { week1: cleanWeek1, followUp: cleanFollowUp };
const notWorking = { wpai: { employed: '0' } };

test.each<[what: string, report: keyof typeof reports, location: string, answers: FormSelections, sent: FormSelections]>([
  ['who works', 'week1', 'neck', { work_situation: '0', wpai: { a: 1 } }, { work_situation: '0', wpai: { a: 1, employed: '1' } }],
  ['who does not', 'followUp', 'neck', { work_situation: '3' }, { work_situation: '3', ...notWorking }],
  [
    'a text without its outer blanks',
    'week1',
    'neck',
    { free_text_medical_information: ' Stairs\nhurt ' },
    { free_text_medical_information: 'Stairs\nhurt', ...notWorking },
  ],
  [
    'no description of an injection that is not ticked',
    'week1',
    'shoulder',
    { injection_received_types: ['1'], injection_received_types_information: 'Gel' },
    { injection_received_types: ['1'], ...notWorking },
  ],
  [
    'the description typed before "no injection"',
    'followUp',
    'shoulder',
    { injection_received_types_information: 'Gel' },
    { injection_received_types_information: 'Gel', ...notWorking },
  ],
  [
    'no trouble with walking without an illness',
    'week1',
    'hip',
    { other_health_problems: { diabetes: 'false' } },
    { other_health_problems: { diabetes: 'false', causing_walking_difficulties: 'false' }, ...notWorking },
  ],
  [
    'the answer on walking with one',
    'week1',
    'knee',
    { other_health_problems: { diabetes: 'true', causing_walking_difficulties: 'true' } },
    { other_health_problems: { diabetes: 'true', causing_walking_difficulties: 'true' }, ...notWorking },
  ],
  ['no word on walking for a hand', 'week1', 'hand', {}, notWorking],
  [
    'no description of side effects after "no"',
    'followUp',
    'neck',
    { unwanted_side_effects: 'false', unwanted_side_effects_information: 'Dizzy' },
    { unwanted_side_effects: 'false', ...notWorking },
  ],
  [
    'no description of a kind that is not ticked',
    'followUp',
    'neck',
    { type_of_unwanted_side_effects: ['0'], unwanted_side_effects_information: 'Dizzy' },
    { type_of_unwanted_side_effects: ['0'], ...notWorking },
  ],
  ['no list for "nowhere"', 'followUp', 'neck', { pain_locations: [{ location: 'none' }] }, notWorking],
  [
    'the places without "nowhere"',
    'followUp',
    'neck',
    { pain_locations: [{ location: 'knee', lateral_location: 'left' }, { location: 'none' }] },
    { pain_locations: [{ location: 'knee', lateral_location: 'left' }], ...notWorking },
  ],
  [
    'finger joints without their fingers',
    'followUp',
    'hand',
    { hand_specific_finger_joints: ['left_thumb', 'left_thumb_ip', 'right_index', 'right_index_pip', 'right_index_mcp'] },
    { hand_specific_finger_joints: ['left_thumb_ip', 'right_index_pip', 'right_index_mcp'], ...notWorking },
  ],
  ['no finger joints beside "none"', 'followUp', 'hand', { hand_specific_finger_joints: ['left_thumb_ip', 'none'] }, notWorking],
])('a report is sent with %s', (_what, report, location, answers, sent) => {
  const before = structuredClone(answers);
  expect(reports[report](answers, { location })).toEqual(sent);
  expect(answers).toEqual(before); // the next try starts from them again
});

test('the statements on a bad back are sent by name, ticked or not', () => {
  const { rmdq } = cleanWeek1({ rmdq: ['0', '12', '24'] }, { location: 'lower_back' });
  const ticked = Object.entries(rmdq ?? {}).filter(([, answer]) => answer === 'true');
  expect(ticked.map(([name]) => name)).toEqual(['stay_at_home', 'painful_back', 'rmdq_none']);
  expect(Object.keys(cleanFollowUp({}, { location: 'lower_back' }).rmdq ?? {})).toHaveLength(25);
});
