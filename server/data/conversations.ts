import type { Account } from '../common/account.ts';
import { daysFromNow, timeText } from '../common/dates.ts';
import { addMessage } from '../common/messages.ts';
import type { Language, StoredMessage } from './records.ts';
import { therapistId, therapistName } from './therapists.ts';

const firstWords: Record<Language, [string, string, string]> = {
  en: ['Welcome! I am Maria, your physiotherapist.', 'Thank you! Nice to meet you.', 'Write to me whenever something is unclear.'],
  sv: ['Välkommen! Jag heter Maria och är din fysioterapeut.', 'Tack! Trevligt att träffas.', 'Skriv till mig om något är oklart.'],
  fr: ['Bienvenue ! Je suis Maria, votre kinésithérapeute.', 'Merci ! Enchantée.', 'Écrivez-moi si quelque chose n’est pas clair.'],
  es: ['¡Bienvenida! Soy Maria, su fisioterapeuta.', '¡Gracias! Encantada.', 'Escríbame si algo no está claro.'],
};

export function greet(account: Account, newId: () => number) {
  firstWords[account.user.language_code].forEach((body, index) => {
    const at = daysFromNow(index / 24 - 8);
    addMessage(account, newId, 'text', { body, created_at: at, read_at: at, fromPatient: index === 1 });
  });
}

export const appointmentMembers = (account: Account, id: number, start: string): Record<string, unknown> => ({
  included: {
    appointment: {
      id,
      start_time: start,
      end_time: timeText(Date.parse(start) + 1_800_000),
      medium: 'video',
      purpose: 'follow_up',
      location: null,
      ics_url: '/media/appointment.ics',
      state: null,
      patient_id: account.id,
      patient_first_name: account.user.first_name,
      patient_last_name: account.user.last_name,
      patient_number: account.user.patient_profile.phone_number ?? '',
      patient_preferred_name: account.user.preferred_name,
    },
  },
});

export const activityMembers = (comment: string, week: number, title: string): Record<string, unknown> => ({
  included: {
    activity: {
      activity_name: 'exercise',
      comment,
      week_number: week,
      translations: { title },
      exercise: {
        id: 11,
        current_level: 2,
        exercise_number: 1,
        level: 2,
        levels: [1, 2, 3].map(level => ({ id: 10 + level, level })),
        name: 'sit_to_stand',
        new: false,
      },
    },
  },
});

export const assignmentMembers = (change: 'assignment_started' | 'assignment_ended'): Record<string, unknown> => ({
  message_data: { previously_active_therapist: { id: therapistId, ...therapistName }, assignment_role: 'main_therapist', change },
});

/** In turn the patient's and the physiotherapist's. */
const smallTalk = [
  'Lite stelt på morgonen, men bättre efter övningarna.',
  'Det är vanligt. Stelheten brukar släppa när du kommer igång.',
  'Ska jag vila om det gör ont?',
  'Ta det lugnt en dag, men sluta inte helt. Smärta upp till fem är okej.',
  'Då förstår jag. Tack!',
  'Hur känns knät i dag?',
];

/** Forty messages over five days, one of every kind among them. */
export function longConversation(account: Account) {
  const special: Record<number, Partial<StoredMessage> & { type: string }> = {
    1: { type: 'patient_assignment_change', members: assignmentMembers('assignment_started') },
    6: {
      type: 'activity',
      body: 'Bra kämpat! Prova gärna en lugnare takt.',
      members: activityMembers('Det stramar lite framtill.', 2, 'Res dig från en stol'),
    },
    12: { type: 'appointment', members: appointmentMembers(account, 1012, daysFromNow(-1)) },
    18: { type: 'guided_care_started' },
    20: { type: 'guided_care_ended' },
    24: { type: 'pt_on_demand_payment_success' },
    25: { type: 'pt_on_demand_started' },
    28: { type: 'pt_on_demand_ended' },
    32: { type: 'patient_end_treatment' },
  };
  account.messages = Array.from({ length: 40 }, (_, index) => {
    const id = index + 1;
    const created_at = daysFromNow((id - 40.5) / 8);
    const fromPatient = !special[id] && (id === 39 || (id % 2 === 1 && id < 38));
    const body = special[id] ? null : (smallTalk[index % smallTalk.length] ?? '');
    return { id, type: 'text', created_at, read_at: id === 38 || id === 40 ? null : created_at, fromPatient, body, ...special[id] };
  });
}
