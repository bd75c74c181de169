import { z } from 'zod';

const componentStatus = z.enum(['operational', 'degraded_performance', 'partial_outage', 'major_outage', 'under_maintenance']);
const variant = z.enum(['control', 'variant_1']);
const version = z.string().regex(/^\d+\.\d+\.\d+$/);
const bankIdFailures = [
  'INVALID_PARAMETERS',
  'ALREADY_IN_PROGRESS',
  'ACCESS_DENIED_RP',
  'RETRY',
  'INTERNAL_ERROR',
  'EXPIRED_TRANSACTION',
  'USER_CANCEL',
  'CLIENT_ERR',
  'CERTIFICATE_ERR',
  'CANCELLED',
  'START_FAILED',
] as const;

/** What tests and developers may set for the whole server. */
export const settingsSchema = z.object({
  webhook_delay_ms: z.int().min(0),
  drop_in_step_ms: z.int().min(0),
  async_processing_answers: z.int().min(0),
  lowest_version: version,
  store_version: version.nullable(),
  component_status: z.object({ app: componentStatus, 'app-us': componentStatus }),
  incidents: z.array(
    z.object({
      id: z.string(),
      components: z.array(z.object({ id: z.string(), status: componentStatus })),
      incident_updates: z.array(z.object({ body: z.string() })),
    }),
  ),
  bankid_outcome: z.enum(bankIdFailures).nullable(),
  remote_config: z.record(z.string(), z.string()),
  experiments: z.object({ invite_a_friend: variant, premium_heads_up_activity: variant }),
});
export type Settings = z.infer<typeof settingsSchema>;

export const defaultSettings = (): Settings => ({
  webhook_delay_ms: 5000,
  drop_in_step_ms: 40_000,
  async_processing_answers: 3,
  lowest_version: '0.0.0',
  store_version: null, // the version that the app says it has
  component_status: { app: 'operational', 'app-us': 'operational' },
  incidents: [],
  bankid_outcome: null,
  remote_config: {
    feature_flag_groups_general_availability_for_version_market: '{"SE":"0.0.1","UK":"0.0.1","US":"0.0.1"}',
    feature_flag_store_enabled: '{"SE":true}',
    in_app_review: '{"set2":{"enabled":false,"day":4,"week":3}}',
  },
  experiments: { invite_a_friend: 'control', premium_heads_up_activity: 'control' },
});
