import { Platform } from 'react-native';
import { z } from 'zod';

import { languageCode, type Locale } from '@/localisation/locales';
import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';

import { getMarketCountryCode, type Market } from '../config/markets';
import { AssertStatus, schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

/** What every part of the onboarding record is sent with. */
export const patientOnboardingParams = (market: Market, locale: Locale) => ({
  omit_therapist_assignment: true,
  country_code: getMarketCountryCode(market),
  language_code: languageCode(locale),
});

const putOnboarding = (api: Api, market: Market, locale: Locale, body: object) =>
  api('patient_onboarding', { method: 'PUT', body: { ...body, ...patientOnboardingParams(market, locale) } }, AssertStatus.OK);

/** What the sign-up forms ask for; each sends what its market needs. */
export interface SignUpFields {
  email?: string;
  first_name?: string;
  last_name?: string;
  phone_number?: string;
  preferred_name?: string;
  zip_code?: string;
  npo_consent?: true;
  physiotherapist_invitation_confirmation?: true;
}

export const patientOnboarding1 = (api: Api, market: Market, locale: Locale, fields: SignUpFields) =>
  putOnboarding(api, market, locale, { gdpr_consent: true, ...fields });

/** The answers to the health questions, as they stand. */
export const patientOnboarding2 = (api: Api, market: Market, locale: Locale, answers: object) =>
  putOnboarding(api, market, locale, answers);

export const patientOnboardingSetPayer = (api: Api, market: Market, locale: Locale, payerId: number) =>
  putOnboarding(api, market, locale, { payer_id: payerId });

export const patientOnboardingSetNHS = (api: Api, market: Market, locale: Locale, nhsNumber: string, clinicianInfo: string) =>
  putOnboarding(api, market, locale, { nhs_number: nhsNumber, clinician_info: clinicianInfo });

/** Tells which advertisement brought the patient. An id that cannot be had is left out. */
export async function patientOnboardingSetAdjustIds(api: Api, market: Market, locale: Locale, answers: object = {}): Promise<void> {
  const orNone = (id: Promise<string>) => id.catch(() => undefined);
  const [adjust_advertising_id, adjust_adid, adjust_device_id] = await Promise.all([
    Platform.OS === 'android' ? orNone(attribution.advertisingId()) : undefined,
    orNone(attribution.deviceId()),
    orNone(device.uniqueId()),
  ]);
  const ids = { onboarding_device_type: Platform.OS, adjust_device_id, adjust_adid, adjust_advertising_id };
  await putOnboarding(api, market, locale, { ...ids, ...answers });
}

export const patientOnboardingComplete = (api: Api) =>
  api('patient_onboarding/complete', { method: 'POST', body: { first_day_activities_variant: 'warm_start' } }, AssertStatus.OK);

/** When the patient would like the first call, in their own words; null when they said nothing. */
export const patientOnboardingSuggestKickoffAppointment = (api: Api, message: string | null) =>
  api('patient_onboarding/suggest_kickoff_appointment', { method: 'POST', body: { suggested_kickoff_message: message } }, AssertStatus.OK);

/** Gives the id of the physiotherapist. */
export async function assignTherapist(api: Api, patientId: number, body?: { drop_in_call: true }): Promise<number> {
  const { therapist_id } = await api(
    path`patients/${patientId}/assign_therapist`,
    { method: 'PUT', body },
    schemaResponseHandler(z.object({ therapist_id: z.number() }), 'bad assignTherapist response'),
  );
  return therapist_id;
}

/** Gives the id of the selected plan. */
export async function selectSubscription(api: Api, patientId: number, planId: number): Promise<number> {
  const { subscription_plan } = await api(
    path`patients/${patientId}/subscriptions`,
    { method: 'POST', body: { subscription_plan_id: planId } },
    schemaResponseHandler(z.object({ subscription_plan: z.object({ id: z.number() }) }), 'bad selectSubscription response'),
  );
  return subscription_plan.id;
}
