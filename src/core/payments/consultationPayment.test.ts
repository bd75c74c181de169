import { readConsultationPayment, updateConsultationPayment } from './consultationPayment';

const hour = 60 * 60 * 1000;
const payment = (firstSentAt: number) => ({ body: { idempotency_key: 'key', price_id: 'price' }, firstSentAt, isPaid: true });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  return () => vi.useRealTimers();
});

test.each([
  ['lasts for a day', [23], true],
  ['is forgotten then', [24], false],
  ['lasts for a day when the clock was set back', [-1000, -977], true],
  ['is forgotten after that day too', [-1000, -976], false],
])('a payment %s', async (_case, looks, isHeld) => {
  const start = Date.now();
  await updateConsultationPayment(1, () => payment(start));
  expect(await readConsultationPayment(2)).toBeUndefined(); // another patient on this device
  let held;
  for (const hours of looks) {
    vi.setSystemTime(start + hours * hour);
    held = await readConsultationPayment(1);
  }
  expect(Boolean(held)).toBe(isHeld);
});
