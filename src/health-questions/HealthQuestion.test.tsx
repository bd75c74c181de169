import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, within } from '@testing-library/react';

import type { AppConfig } from '@/core/config/appConfig';
import { clearAnswers, getAnswer, storeAnswer } from '@/core/health-questions/answers';
import { getQuestion } from '@/core/health-questions/questionRepository';
import { getRepository } from '@/core/health-questions/repositoryBuilder';
import { Tag } from '@/core/health-questions/tag';
import { RootActionsContext } from '@/core/root/actions';
import { AppConfigContext, UserContext } from '@/core/root/contexts';
import analytics from '@/core/telemetry/analytics';
import type { User } from '@/core/user/user';
import { updateTranslationLocale } from '@/localisation/translate';

import { HealthQuestion } from './HealthQuestion';

interface Visit {
  joint?: string;
  market?: 'SE' | 'UK' | 'US';
  isTreatmentSwitching?: boolean;
}

beforeEach(() => {
  updateTranslationLocale('cimode'); // every text is its key
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 12) });
  clearAnswers();
});
afterEach(() => vi.useRealTimers());

const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const Stack = createNativeStackNavigator();

/** Shows a question as a patient with this joint meets it. */
async function ask(tag: Tag, { joint = 'knee', market = 'SE', isTreatmentSwitching = false }: Visit = {}) {
  const appConfig = { market, locale: 'en-US', auth: { method: 'email' } } as AppConfig;
  const user = { id: 7 } as User;
  const repository = getRepository({
    appConfig,
    user,
    isTreatmentSwitching,
    isCustomTreatmentEnabled: false,
    availableJoints: { hip: true, knee: true, lower_back: true, hand: false, shoulder: false, neck: false },
    previousJoints: [{ location: 'hip', course_week: 0 }],
  });
  storeAnswer(Tag.SEEK_HELP_FOR, joint);
  for (const earlier of [Tag.SEEK_HELP_FOR, Tag.SPECIFIC_JOINT_PAIN]) getQuestion(repository, earlier).next(); // they prepare what follows
  const onNext = vi.fn(() => Promise.resolve());
  render(
    <QueryClientProvider client={new QueryClient()}>
      <RootActionsContext value={{ escalateError: vi.fn(), refreshUserAndResetNavigation: vi.fn() }}>
        <AppConfigContext value={appConfig}>
          <UserContext value={user}>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Question">{() => <HealthQuestion data={getQuestion(repository, tag)} onNext={onNext} />}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </UserContext>
        </AppConfigContext>
      </RootActionsContext>
    </QueryClientProvider>,
  );
  await pass(10);
  return onNext;
}

const type = (field: string, text: string) => fireEvent.change(screen.getByTestId(field), { target: { value: text } });
async function press(element: HTMLElement) {
  fireEvent.click(element);
  await pass(310); // a sooner press counts as a slip of the finger
}
const goOn = () => press(screen.getByRole('button', { name: /NEXT$/ }));
const message = () =>
  screen
    .queryAllByRole('alert')
    .map(({ textContent }) => textContent?.split('.').at(-1))
    .filter(Boolean)
    .join(' and ');

test.each([
  ['1', 'HEIGHT_RANGE'],
  ['', 'HEIGHT_REQUIRED'],
  ['099', 'HEIGHT_RANGE'],
  ['1.7', 'HEIGHT_RANGE'],
  ['251', 'HEIGHT_RANGE'],
  ['250', ''],
  [' 250 ', ''],
])('a height of "%s" cm is answered with "%s"', async (text, expected) => {
  const onNext = await ask(Tag.HEIGHT);
  expect(document.activeElement).toBe(screen.getByTestId('numberInputHealthQuestion-input'));
  type('numberInputHealthQuestion-input', text);
  expect(message()).toBe('');
  await goOn();
  expect(message()).toBe(expected);
  expect(getAnswer(Tag.HEIGHT)).toBe(expected ? undefined : text.trim());
  expect(onNext).toHaveBeenCalledTimes(expected ? 0 : 1);
});

test('feet lead on to the inches and back, and are stored as inches', async () => {
  await ask(Tag.HEIGHT, { market: 'US' });
  const [feet, inches] = [screen.getByTestId<HTMLInputElement>('feetInput'), screen.getByTestId<HTMLInputElement>('inchesInput')];
  type('feetInput', '9');
  expect(document.activeElement).toBe(inches);
  expect(message()).toBe('FEET_RANGE');

  fireEvent.keyDown(inches, { key: 'Backspace' });
  expect(document.activeElement).toBe(feet);
  expect(feet.value).toBe('');

  type('feetInput', '5');
  type('inchesInput', '12');
  await goOn();
  expect(message()).toBe('INCHES_RANGE');
  type('inchesInput', '0');
  await goOn();
  expect(getAnswer(Tag.HEIGHT)).toBe('60');
});

test.each([
  ['UK', '04091986', '1986-09-04'],
  ['SE', '19600203', '1960-02-03'],
  ['SE', '20260310', '2026-03-10'],
  ['SE', '20260311', undefined], // tomorrow
  ['UK', '31021990', undefined],
  ['SE', '1960', undefined],
] as const)('in %s the date %s is stored as %s', async (market, text, expected) => {
  const onNext = await ask(Tag.DATE, { market });
  const field = screen.getByTestId('dateInputHealthQuestion-input');
  type('dateInputHealthQuestion-input', text);
  expect(message()).toBe('');
  fireEvent.blur(field);
  expect(message()).toBe(expected ? '' : 'DATE_INVALID');
  await goOn();
  expect(getAnswer(Tag.DATE)).toBe(expected);
  expect(onNext).toHaveBeenCalledTimes(expected ? 1 : 0);
});

test('a date from the wheel is stored in the words of the US', async () => {
  await ask(Tag.DATE, { market: 'US' });
  expect(screen.getByRole('button', { name: /NEXT$/ }).getAttribute('aria-disabled')).toBe('true');
  await press(screen.getByRole('button', { name: /DATE_OF_BIRTH/ }));
  await press(screen.getByTestId('genericModalButton-0'));
  await goOn();
  expect(getAnswer(Tag.DATE)).toBe('March 10, 1964');
});

test('no pain at all is an answer too, but none is not', async () => {
  await ask(Tag.SPECIFIC_JOINT_PAIN);
  await goOn();
  expect(message()).toBe('PAIN_REQUIRED');
  await press(screen.getByRole('radio', { name: '0' }));
  expect(message()).toBe('');
  await goOn();
  expect(getAnswer(Tag.SPECIFIC_JOINT_PAIN)).toBe('0');
});

test('several answers are stored in the order in which they were ticked', async () => {
  const onNext = await ask(Tag.WHEN_PAIN_OCCURS, { joint: 'lower_back' });
  await goOn();
  expect(message()).toBe('ALTERNATIVE');
  expect(onNext).not.toHaveBeenCalled();
  for (const name of [/WALKING/, /SITTING/, /LIFTING/, /SITTING/]) await press(screen.getByRole('checkbox', { name }));
  expect(message()).toBe('');
  await goOn();
  expect(getAnswer(Tag.WHEN_PAIN_OCCURS)).toEqual(['walking', 'lifting']);
});

test('each finger needs a joint, and each hand stands for itself', async () => {
  await ask(Tag.HAND_SPECIFIC_FINGER_JOINT, { joint: 'hand' });
  const box = (hand: string, name: RegExp) => within(screen.getByRole('group', { name: new RegExp(hand) })).getByRole('checkbox', { name });
  await goOn();
  expect(message()).toBe('ALTERNATIVE');

  await press(box('LEFT_HAND', /THUMB$/));
  expect(message()).toBe('SPECIFIC_JOINT and SPECIFIC_JOINT'); // beside the thumb, and above the button
  await press(box('LEFT_HAND', /CMC/));
  await press(box('LEFT_HAND', /\.IP/));
  await press(box('RIGHT_HAND', /THUMB$/));
  await press(box('RIGHT_HAND', /\.IP/));
  await press(box('LEFT_HAND', /LITTLE/));
  await press(box('LEFT_HAND', /LITTLE/));
  await goOn();
  expect(getAnswer(Tag.HAND_SPECIFIC_FINGER_JOINT)).toEqual(['left_thumb_cmc', 'left_thumb_ip', 'right_thumb_ip']);
});

test('the first press on an answer counts, and the question goes on by itself', async () => {
  const identify = vi.spyOn(analytics, 'identify');
  const onNext = await ask(Tag.MOST_PAINFUL_JOINT);
  fireEvent.click(screen.getByRole('radio', { name: /LEFT_KNEE/ }));
  expect(screen.getByRole('radio', { name: /LEFT_KNEE/ }).getAttribute('aria-checked')).toBe('true');
  await pass(390);
  fireEvent.click(screen.getByRole('radio', { name: /RIGHT_KNEE/ }));
  expect(onNext).not.toHaveBeenCalled();
  await pass(500);
  expect(onNext).toHaveBeenCalledTimes(1);
  expect(getAnswer(Tag.MOST_PAINFUL_JOINT)).toBe('left_knee');
  expect(identify.mock.calls).toEqual([['7', { painPosition: 'left_knee' }]]);
});

test('an answer that may end the intake can be corrected at once', async () => {
  const onNext = await ask(Tag.PAIN_CAUSED_BY_ACCIDENT, { joint: 'lower_back' });
  fireEvent.click(screen.getByRole('radio', { name: /ACCIDENT_NOT_EXAMINED/ }));
  await pass(300);
  fireEvent.click(screen.getByRole('radio', { name: /NO$/ }));
  await pass(1000);
  expect(getAnswer(Tag.PAIN_CAUSED_BY_ACCIDENT)).toBe('no');
  expect(onNext).toHaveBeenCalledTimes(1);
});

test('a patient in treatment sees earlier treatments, also in week 0, and answers to questions', async () => {
  const track = vi.spyOn(analytics, 'track');
  await ask(Tag.SEEK_HELP_FOR, { isTreatmentSwitching: true });
  expect(screen.getAllByRole('radio').map(({ textContent }) => textContent?.match(/(?<=\.)[A-Z_]+(?=TRANS|$)/g))).toEqual([
    ['HIP', 'PREVIOUS'],
    ['KNEE'],
    ['LOWER_BACK'],
    ['OTHER_JOINT'],
  ]);
  const questions = screen.getByRole('button', { name: /FAQS/ });
  await press(questions);
  expect(screen.getByText(/FAQS_3_ANSWER/)).toBeTruthy();
  await press(questions);
  expect(screen.queryByText(/FAQS_3_ANSWER/)).toBeNull();
  expect(track.mock.calls).toEqual([['Treatment switching FAQ Clicked']]);
});

test.each([Tag.RED_FLAG, Tag.BACK_NOT_CHRONIC])('on the end %s there is nothing to press', async tag => {
  await ask(tag, { joint: 'lower_back' });
  expect(screen.getByText(/_TITLE$/)).toBeTruthy();
  expect(document.querySelector('[role="button"], [role="radio"], button, a')).toBeNull();
});
