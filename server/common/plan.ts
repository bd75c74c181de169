import { assignedExercise, exercisesFor, highestLevelOf } from '../data/exercises.ts';
import { functionalTestRecord, lessonKeys, lessonRecord } from '../data/lessons.ts';
import type { ActivityList, Course, Language, Plan, PlannedActivity } from '../data/records.ts';
import { type Account, today } from './account.ts';
import { addDays, daysBetween, now } from './dates.ts';
import { merge } from './merge.ts';

type NewId = () => number;
const questionnaires = ['w1_health_report', 'followup_health_report'];
const weekAlerts = ['week_due', 'week_starts_tomorrow'];

export const emptyPlan = (newId: NewId, weekNumber: number, startDate: string): Plan => ({
  week: { id: newId(), week_number: weekNumber, start_date: startDate },
  items: [],
  plannedUntil: addDays(startDate, -1),
  levels: {},
  lastWeek: null,
  library: { exercises: {}, lessons: [] },
  pain: [],
  functionality: [],
});

/** The joint under treatment, and its week. Both are missing in the state "explore". */
export const currentCourse = ({ user, plan }: Account): Course =>
  user.state === 'explore'
    ? { course_week: null, location: null }
    : { course_week: plan.week.week_number, location: user.patient_profile.health_journal?.most_painful_location.location ?? null };

export const dayOfWeek = (account: Account) => daysBetween(account.plan.week.start_date, today(account)) + 1;
const isDaily = (item: PlannedActivity) => item.type === 'exercise' && item.date !== null;
const allDone = ({ plan }: Account) => plan.items.every(item => isDaily(item) || !item.required || item.completed_on);
const trains = ({ user }: Account) =>
  user.state === 'in_treatment' && !user.treatment_pause?.currently_active && user.patient_profile.health_journal !== null;

export function addExercise({ plan }: Account, newId: NewId, key: string, date: string): PlannedActivity {
  const last = plan.items.findLast(item => item.exercise?.key === key);
  const firstTime = last?.exercise ? last.exercise.firstTime && !last.completed_on : !(key in plan.library.exercises);
  const level = (plan.levels[key] ??= 1);
  plan.library.exercises[key] = level;
  const item: PlannedActivity = {
    id: newId(),
    type: 'exercise',
    completed_on: null,
    required: true,
    list: 'todays_exercises',
    date,
    exercise: { key, level, firstTime },
  };
  plan.items.push(item);
  return item;
}

export function addActivity(account: Account, newId: NewId, type: string, more: Partial<PlannedActivity> = {}): PlannedActivity {
  const { plan } = account;
  const list: ActivityList = questionnaires.includes(type) ? 'health_questionnaires' : 'activities';
  const item: PlannedActivity = { id: newId(), type, completed_on: null, required: true, list, date: null, ...more };
  if (type === 'text_lesson') {
    const key = lessonKeys[Math.max(0, plan.week.week_number - 1) % lessonKeys.length] ?? '';
    item.lesson ??= { key, partId: lessonKeys.indexOf(key) + 1 };
    plan.library.lessons = [...new Set([...plan.library.lessons, item.lesson.key])];
  }
  plan.items.push(item);
  return item;
}

/** The first week begins the day after the introduction was finished; a custom plan only once the physiotherapist has made it. */
const introductionIsOver = (account: Account) =>
  account.user.state === 'in_introduction' &&
  account.user.current_course_strategy !== 'custom' &&
  account.plan.week.week_number === 0 &&
  account.plan.items.length > 0 &&
  allDone(account) &&
  account.plan.items.every(({ doneOn = '' }) => doneOn < today(account));

function updateAlerts(account: Account) {
  const others = account.user.account_alerts.filter(alert => !weekAlerts.includes(alert));
  const day = dayOfWeek(account);
  if (!trains(account) || account.plan.week.week_number === 0 || day < 7) account.user.account_alerts = others;
  else if (allDone(account)) account.user.account_alerts = [...others, 'week_starts_tomorrow'];
  else account.user.account_alerts = day > 7 ? [...others, 'week_due'] : others;
}

/** Begins the next week on the patient's current day, with its lesson, reports and exercises. */
export function startNextWeek(account: Account, newId: NewId) {
  const { plan, user } = account;
  const week = plan.week.week_number + 1;
  plan.lastWeek = plan.week.week_number === 0 ? null : exerciseCount(account);
  plan.week = { id: newId(), week_number: week, start_date: today(account) };
  plan.items = plan.items.filter(item => !item.completed_on && item.required && !isDaily(item) && week > 1);
  plan.plannedUntil = addDays(today(account), -1);
  if (user.state === 'in_introduction') {
    user.state = 'in_treatment';
    user.groups.eligibility = { eligible: true, reason: 'eligible' };
    user.patient_profile.physical_examination_pending = false; // else the chat would ask for an activity that is gone
  }
  addActivity(account, newId, 'text_lesson');
  addActivity(account, newId, week === 1 ? 'w1_health_report' : 'weekly_health_report');
  if (week % 6 === 0) addActivity(account, newId, 'followup_health_report');
  if (week % 4 === 0) addActivity(account, newId, 'functional_test');
  followCalendar(account, newId);
}

/** Brings the plan up to date: begins the next week if this one is over and done, else adds the exercises that are due by today. */
export function followCalendar(account: Account, newId: NewId) {
  const { plan } = account;
  const date = today(account);
  if (introductionIsOver(account)) return startNextWeek(account, newId);
  if (trains(account) && plan.plannedUntil < date) {
    const over = daysBetween(plan.week.start_date, date) >= 7;
    if (plan.week.week_number > 0 && over && allDone(account)) return startNextWeek(account, newId);
    const joint = account.user.patient_profile.health_journal?.most_painful_location.location;
    const first = addDays(plan.plannedUntil, 1);
    const weekAgo = addDays(date, -6); // days without a visit count for the week, too, but not those of a long absence
    for (let next = first > weekAgo ? first : weekAgo; next <= date; next = addDays(next, 1)) {
      if (joint && next >= plan.week.start_date) for (const key of exercisesFor(joint)) addExercise(account, newId, key, next);
    }
    plan.plannedUntil = date;
  }
  updateAlerts(account);
}

/** Moves the plan on the calendar, as if it had begun earlier (or later). */
export function movePlan({ plan }: Account, days: number) {
  plan.week.start_date = addDays(plan.week.start_date, days);
  plan.plannedUntil = addDays(plan.plannedUntil, days);
  for (const item of plan.items) {
    if (item.date) item.date = addDays(item.date, days);
    if (item.doneOn) item.doneOn = addDays(item.doneOn, days);
  }
}

export function complete(account: Account, item: PlannedActivity) {
  if (item.completed_on) return false;
  item.completed_on = now();
  item.doneOn = today(account);
  updateAlerts(account);
  return true;
}

/** Completes the activities that asked for what the patient has just done elsewhere, such as saving a card. */
export function finishOpen(account: Account, type: string) {
  for (const item of account.plan.items) if (item.type === type) complete(account, item);
}

/** The next occurrence is harder after "easy" and easier after "hard". */
export function rateExercise({ plan }: Account, item: PlannedActivity, difficulty: 'easy' | 'medium' | 'hard') {
  if (!item.exercise) return;
  const { key, level } = item.exercise;
  const step = { easy: 1, medium: 0, hard: -1 }[difficulty];
  plan.levels[key] = Math.min(highestLevelOf(key), Math.max(1, level + step));
  for (const other of plan.items) if (other.exercise?.key === key) other.exercise.firstTime = false;
}

function exerciseCount(account: Account) {
  const { plan } = account;
  const given = plan.items.filter(item => item.type === 'exercise');
  const daily = given.filter(item => item.date === today(account)).length;
  const daysLeft = Math.max(0, 7 - dayOfWeek(account));
  return {
    total_exercises: given.length + daily * daysLeft,
    completed_exercises: given.filter(item => item.completed_on).length,
  };
}
/** What the members of a group see of each other. */
export function dayCount(account: Account) {
  const given = account.plan.items.filter(item => item.type === 'exercise' && item.date === today(account));
  return { total: given.length, completed: given.filter(item => item.completed_on).length };
}
export function weekCount(account: Account) {
  const lessons = account.plan.items.filter(item => item.type === 'text_lesson');
  return { ...exerciseCount(account), total_lessons: lessons.length, completed_lessons: lessons.filter(item => item.completed_on).length };
}

/** An activity with its texts, as the app reads it. */
export function activityRecord(item: PlannedActivity, language: Language, origin: string): Record<string, unknown> {
  const { id, type, completed_on, required, exercise, lesson, members } = item;
  const record: Record<string, unknown> = { id, type, completed_on, required };
  if (exercise) {
    record.start_date = item.date;
    record.exercise = assignedExercise(exercise.key, exercise.level, exercise.firstTime, language);
  } else if (lesson) {
    record.start_date = item.date;
    record.text_lesson = { ...lessonRecord(lesson.key, language, origin), text_lesson_part_id: lesson.partId };
  } else if (type === 'functional_test') {
    record.start_date = item.date;
    record.functional_test = functionalTestRecord(language);
  } else if (type === 'self_care_activation') {
    record.grace_period_expired = false;
  }
  return merge(record, members);
}

export function currentActivities(account: Account, language: Language, origin: string) {
  const lists: Record<ActivityList, unknown[]> = {
    activities: [],
    yesterdays_exercises: [],
    todays_exercises: [],
    health_questionnaires: [],
  };
  const date = today(account);
  for (const item of account.plan.items) {
    const record = activityRecord(item, language, origin);
    if (!isDaily(item)) lists[item.list].push(record);
    else if (item.date === date) lists.todays_exercises.push(record);
    else if (item.date === addDays(date, -1) && (!item.completed_on || item.doneOn === date)) lists.yesterdays_exercises.push(record);
  }
  return lists;
}
