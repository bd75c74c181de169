const day = 86_400_000;

/** Days are texts such as 2024-05-03: they compare and sort as they stand. */
export const dateOf = (time: Date) =>
  `${time.getFullYear()}-${String(time.getMonth() + 1).padStart(2, '0')}-${String(time.getDate()).padStart(2, '0')}`;
export const addDays = (date: string, days: number) => new Date(Date.parse(`${date}T00:00:00Z`) + days * day).toISOString().slice(0, 10);
export const daysBetween = (from: string, to: string) =>
  Math.round((Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / day);

/** Times are given without fractions of a second. */
export const timeText = (time: Date | number) => `${new Date(time).toISOString().slice(0, 19)}Z`;
export const now = () => timeText(Date.now());
export const daysFromNow = (days: number) => timeText(Date.now() + days * day);
