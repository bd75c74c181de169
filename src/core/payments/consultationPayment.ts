import type { StorageValue } from '../storage/definitions';
import { updateStorageValue } from '../storage/storage';

type ConsultationPayment = StorageValue<'CONSULTATION_PAYMENTS'>[string];

/** In milliseconds. After a day the payment provider may have forgotten the idempotency key. */
const lasts = 24 * 60 * 60 * 1000;

/** A clock that was set back must not make it last any longer. */
function unlessOld(payment?: ConsultationPayment): ConsultationPayment | undefined {
  const now = Date.now();
  if (!payment || now - payment.firstSentAt >= lasts) return undefined;
  return payment.firstSentAt > now ? { ...payment, firstSentAt: now } : payment;
}

/**
 * Changes what this device remembers of the payment for a consultation, and returns the result. A payment is remembered from before the
 * money can be taken until the patient's record shows the consultation. Whoever tries again meanwhile continues it, and never pays twice.
 */
export async function updateConsultationPayment(
  patientId: number,
  change: (held?: ConsultationPayment) => ConsultationPayment | undefined,
): Promise<ConsultationPayment | undefined> {
  let next: ConsultationPayment | undefined;
  await updateStorageValue('CONSULTATION_PAYMENTS', payments => {
    const { [patientId]: held, ...others } = payments;
    next = change(unlessOld(held));
    if (next === held) return payments;
    return next ? { ...others, [patientId]: next } : others;
  });
  return next;
}

export const readConsultationPayment = (patientId: number) => updateConsultationPayment(patientId, held => held);
