/** Where the wheel stands for patients who have not chosen a time. */
export const DEFAULT_REMINDER_TIME = '10:00';

/** The stored time of day ("07:30") for the time picker, which reads it in UTC. */
export function reminderDate(time: string | null): Date {
  const date = new Date(`2020-01-01T${time?.slice(0, 5)}:00Z`);
  return Number.isNaN(date.getTime()) ? new Date(`2020-01-01T${DEFAULT_REMINDER_TIME}:00Z`) : date;
}
