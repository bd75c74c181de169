import { z } from 'zod';

import { updateConsultationPayment } from '../payments/consultationPayment';
import { assertRead, parseJSON, schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { providerGroupProfile, providerGroups } from './providerGroups';
import { getUserMarket, isUserInFirstHealthForm } from './rules';
import type { ResearchConsentState, User } from './user';

/** What a patient may change; only the members that change are sent. */
export interface UserUpdate {
  first_name?: string;
  last_name?: string;
  preferred_name?: string;
  unsubscribed?: boolean;
  patient_profile?: {
    phone_number?: string;
    birthday?: string;
    daily_reminder_time?: string;
    daily_reminder_enabled?: boolean;
    groups_push_enabled?: boolean;
    groups_card_dismissed?: boolean;
    groups_tac_accepted_at?: string;
    pt_on_demand_enabled?: boolean;
    research_consent_state?: ResearchConsentState;
    boa_consent?: boolean;
  };
}

/** What the app cannot go on without; the rest of the record is taken as the server sends it. */
const userSchema = z.looseObject({
  patient_profile: z.looseObject({ country: z.enum(['Sweden', 'France', 'United_Kingdom', 'USA']) }),
});

/** Reads the signed-in patient. A failing server is transient: the app offers another try, or goes on with what it has. */
export async function fetchUser(api: Api): Promise<User> {
  const { data } = await api('me', { method: 'GET' }, answer => parseJSON(answer, z.object({ data: userSchema }), assertRead), 'v2');
  return received(data as unknown as User, api);
}

/** Gives the whole changed record. */
export async function updateUser(api: Api, patientId: number, body: UserUpdate): Promise<User> {
  const user = await api(path`patients/${patientId}`, { method: 'PUT', body }, schemaResponseHandler(userSchema));
  return received(user as unknown as User, api);
}

/** Done with every record that the server sends. */
async function received(user: User, api: Api): Promise<User> {
  user.groups = { ...user.groups, eligibility: { ...user.groups?.eligibility } }; // the service may say nothing of groups, which means no
  // Once the record knows of the consultation, the payment that was kept for it can go: the next one is a new purchase.
  await updateConsultationPayment(user.id, held => (user.patient_profile.pt_on_demand_enabled ? undefined : held));
  if (getUserMarket(user) === 'US' && isUserInFirstHealthForm(user)) await placeInOnboarding(user, api);
  return user;
}

/** The server knows only one state before the treatment; US patients go on where they left their onboarding. */
async function placeInOnboarding(user: User, api: Api) {
  if (hasAnsweredHealthQuestions(user)) {
    user.state = 'in_health_questions_completed';
    return;
  }
  const [clinics, profile] = await Promise.all([providerGroups(api, user.id), providerGroupProfile(api, user.id)]);
  const clinic = profile?.us_provider_group_clinic?.name;
  if (clinic) user.provider_group_clinic = clinic;
  else if (clinics.length) user.state = 'in_primary_care_group';
}

function hasAnsweredHealthQuestions({ email, first_name, last_name, patient_profile: profile }: User) {
  const needed = [
    profile.health_journal?.most_painful_location_id,
    first_name,
    last_name,
    profile.zip_code,
    profile.phone_number,
    email,
    profile.therapist_id,
  ];
  return needed.every(Boolean);
}
