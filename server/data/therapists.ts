import type { Language } from './records.ts';

export const therapistId = 201;
const portrait = '/media/maria.svg';
export const therapistAvatars = { small: portrait, medium: portrait, large: portrait };
export const therapistName = { first_name: 'Maria', last_name: 'Lind' };

const bios: Record<Language, [bio: string, availability: string, experience: string, outside: string]> = {
  en: [
    'I help you to move with less pain, one small step after the other.',
    'Monday to Friday, 8 am to 5 pm. I answer messages within a day.',
    'Physiotherapist for fourteen years, most of them with knees, hips and backs.',
    'I swim in cold lakes and bake bread that never turns out the same.',
  ],
  sv: [
    'Jag hjälper dig att röra dig med mindre smärta, ett litet steg i taget.',
    'Måndag till fredag, 8 till 17. Jag svarar på meddelanden inom ett dygn.',
    'Fysioterapeut i fjorton år, mest med knän, höfter och ryggar.',
    'Jag badar i kalla sjöar och bakar bröd som aldrig blir likadant.',
  ],
  fr: [
    'Je vous aide à bouger avec moins de douleur, un petit pas après l’autre.',
    'Du lundi au vendredi, de 8 h à 17 h. Je réponds aux messages sous un jour.',
    'Kinésithérapeute depuis quatorze ans, surtout pour les genoux, les hanches et le dos.',
    'Je nage dans des lacs froids et je fais un pain toujours différent.',
  ],
  es: [
    'Le ayudo a moverse con menos dolor, paso a paso.',
    'De lunes a viernes, de 8 a 17 h. Respondo a los mensajes en un día.',
    'Fisioterapeuta desde hace catorce años, sobre todo con rodillas, caderas y espaldas.',
    'Nado en lagos fríos y hago un pan que nunca sale igual.',
  ],
};

export function therapistRecord(language: Language) {
  const [bio, bio_availability, bio_experience, bio_outside_the_clinic] = bios[language];
  return {
    id: therapistId,
    ...therapistName,
    assignment_role: 'main_therapist',
    assignment_ended_at: null,
    bio,
    bio_availability,
    bio_experience,
    bio_outside_the_clinic,
    avatars: therapistAvatars,
    profession: 'physical_therapist',
  };
}
