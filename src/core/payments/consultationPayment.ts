import type { StorageValue } from '../storage/definitions';
import { updateStorageValue } from '../storage/storage';

type ConsultationPayment = StorageValue<'CONSULTATION_PAYMENTS'>[string];

/** In milliseconds. Later the provider may have dropped the key, and with it what it stands for. */
const lasts = 24 * 60 * 60 * 1000;

/** A clock that was set back must not make it last any longer. */
function unlessOld(payment?: ConsultationPayment): ConsultationPayment | undefined {
  const now = Date.now();
  if (!payment || now - payment.firstSentAt >= lasts) return undefined;
  return payment.firstSentAt > now ? { ...payment, firstSentAt: now } : payment;
}

/**
 * The device remembers the payment of a consultation from before the provider may take the money until the patient's record shows what
 * was bought: however often the patient tries meanwhile, on whatever page, it is one payment. Gives what is remembered after the change.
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
