import { z } from 'zod';

import { Locales } from '@/localisation/locales';

import { SelectableMarkets } from '../config/markets';
import { Experiments } from '../experiments/definitions';
import { authenticationHeadersSchema } from './schemas';

interface StorageOptions {
  /** True when the value outlives a sign-out. */
  keepOnClear: boolean;
}

export interface StorageDefinition<S extends z.ZodType = z.ZodType, D = unknown> {
  schema: S;
  defaultValue: D;
  options: StorageOptions;
}

export function createStorageDefinition<S extends z.ZodType>(schema: S, options?: Partial<StorageOptions>): StorageDefinition<S, undefined>;
export function createStorageDefinition<S extends z.ZodType>(
  schema: S,
  options: Partial<StorageOptions> | undefined,
  defaultValue: z.output<S>,
): StorageDefinition<S, z.output<S>>;
export function createStorageDefinition(schema: z.ZodType, options?: Partial<StorageOptions>, defaultValue?: unknown): StorageDefinition {
  return { schema, defaultValue, options: { keepOnClear: false, ...options } };
}

const kept = { keepOnClear: true };

/** Everything that the app keeps on the device. A key's name here is its name in the store, so renaming one loses its values. */
export const storageDefinitions = {
  ACCESSIBILITY_SETTINGS: createStorageDefinition(
    z.object({
      A11Y_isScreenReaderEnabled: z.boolean().optional(),
      A11Y_isReduceMotionEnabled: z.boolean().optional(),
      A11Y_isBoldTextEnabled: z.boolean().optional(),
      A11Y_isGrayscaleEnabled: z.boolean().optional(),
      A11Y_isInvertColorsEnabled: z.boolean().optional(),
      A11Y_isReduceTransparencyEnabled: z.boolean().optional(),
      A11Y_fontScale: z.number().optional(),
      deviceLanguage: z.string().nullish(),
    }),
  ),
  AUTHENTICATION_HEADERS: createStorageDefinition(authenticationHeadersSchema),
  REFRESH_TOKEN: createStorageDefinition(z.string()),
  IS_PAGE_SIGNED_IN: createStorageDefinition(z.boolean()),
  AUTHENTICATION_LOST_UID: createStorageDefinition(z.string()),
  CONSULTATION_PAYMENTS: createStorageDefinition(
    // By patient id, and kept after a sign-out: nobody may pay twice because they signed out while the bank was still asking.
    z.record(
      z.string(),
      z.object({
        body: z.object({ idempotency_key: z.string(), price_id: z.string(), payment_method: z.string().optional() }),
        firstSentAt: z.number(),
        isPaid: z.boolean(),
      }),
    ),
    kept,
    {},
  ),
  DAILY_NOTIFICATION_REMINDER: createStorageDefinition(
    z.object({ state: z.enum(['snoozed', 'never', 'show']), weekNumber: z.number() }),
    undefined,
    { state: 'show', weekNumber: 0 },
  ),
  DEBUG_APP_VERSION: createStorageDefinition(z.string(), kept),
  DEBUG_AUTH_METHOD: createStorageDefinition(z.enum(['email', 'bankid']), kept),
  DEBUG_NETWORK_CONFIG: createStorageDefinition(
    z.object({
      api_root: z.string(),
      api_v2_root: z.string(),
      auth_api_root: z.string(),
      type: z.enum(['custom', 'sandbox', 'local']).default('sandbox'),
      sandbox: z.string().default(''),
    }),
    kept,
  ),
  feature_flags: createStorageDefinition(z.unknown(), kept, {}),
  ENABLE_OPTIMIZELY_SDK_KEY: createStorageDefinition(z.boolean(), kept),
  FORCED_EXPERIMENTS: createStorageDefinition(z.object(Experiments).partial(), kept),
  DECIDED_EXPERIMENTS: createStorageDefinition(z.array(z.string())),
  HAS_USED_CANCEL_OFFER_COUPON: createStorageDefinition(z.boolean()),
  GROUPS_GUIDE_VIEWED: createStorageDefinition(z.boolean()),
  GROUPS_POSTS_VIEWED: createStorageDefinition(z.array(z.number())),
  GROUPS_VIEWED: createStorageDefinition(z.boolean()),
  LAST_INCOMING_VOICE_CALL: createStorageDefinition(
    z.object({
      identifier: z.string().optional(),
      callerAvatarUrl: z.string().nullish(),
      callerFirstName: z.string().nullish(),
      callerLastName: z.string().nullish(),
      callId: z.string().nullish(),
      callState: z.string().optional(),
    }),
  ),
  IS_LAST_MISSED_VOICE_CALL_DISMISSED: createStorageDefinition(z.string(), kept), // the service goes on calling it missed
  INAPP_REVIEW_DISPLAYED_ON: createStorageDefinition(z.string(), kept),
  PERSONAL_NUMBER: createStorageDefinition(z.string()),
  SEEN_WEEK_ACTIVITY: createStorageDefinition(z.number()),
  SELECTED_MARKET: createStorageDefinition(z.enum(SelectableMarkets)),
  SELECTED_LOCALE: createStorageDefinition(z.enum(Locales)),
  SHOW_TIME_TRAVEL: createStorageDefinition(z.boolean(), kept),
  SHOW_DEVELOPER_TOOLS: createStorageDefinition(z.boolean(), kept, false),
  STARTUP_TIMES: createStorageDefinition(z.array(z.object({ bundleLoadTime: z.number(), appLoadTime: z.number() })), undefined, []),
  TRIAL_OFFER_SHOWN: createStorageDefinition(z.boolean()),
  PUSH_TOKEN_ID: createStorageDefinition(z.number()),
  ASKED_NOTIFICATION_PERMISSION: createStorageDefinition(z.boolean(), undefined, false),
  FIRST_EXERCISE_HELP_GIVEN: createStorageDefinition(z.boolean(), undefined, false),
  FAST_ID_TOKEN_EXPIRY: createStorageDefinition(z.boolean(), kept),
  LAST_VERSION_DIFFERENCE: createStorageDefinition(z.number(), undefined, 0),
  WAS_BADGE_NOTIFICATION_CLICKED: createStorageDefinition(z.boolean()),
  PHYSICAL_EXAMINATION_ACTIVITY_STATE: createStorageDefinition(z.enum(['showed', 'booked'])),
  VIDEO_CALL_LAST_ANSWERED_ID: createStorageDefinition(z.number().optional()),
  WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID: createStorageDefinition(z.number()),
};

export type StorageKey = keyof typeof storageDefinitions;
type Definition<K extends StorageKey> = (typeof storageDefinitions)[K];

/** What is written under a key. */
export type StorageInput<K extends StorageKey> = z.input<Definition<K>['schema']>;

/** What a read gives: the stored value or the key's default, which most keys lack. */
export type StorageValue<K extends StorageKey> = z.output<Definition<K>['schema']> | Definition<K>['defaultValue'];

/** Lists change with `useUpdateStorageValue` only: of two quick writes of a whole list, one would be lost. */
export type ListKey = { [K in StorageKey]: StorageInput<K> extends readonly unknown[] ? K : never }[StorageKey];
