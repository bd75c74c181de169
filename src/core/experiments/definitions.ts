import { z } from 'zod';

import type { Market } from '../config/markets';

export const experimentSchemaOptionals = z.object({
  userId: z.string().optional(),
  audiences: z.object({}).optional(),
  variables: z.object({}).optional(),
});

const withVariants = <const V extends readonly string[]>(variants: V) => experimentSchemaOptionals.extend({ variant: z.enum(variants) });

/** The running experiments and what may be decided for each. */
export const Experiments = {
  invite_a_friend: withVariants(['control', 'variant_1']),
  premium_heads_up_activity: withVariants(['control', 'variant_1']),
};

export type ExperimentFlag = keyof typeof Experiments;
export type ExperimentDecision<F extends ExperimentFlag = ExperimentFlag> = z.output<(typeof Experiments)[F]>;
export type Variant<F extends ExperimentFlag = ExperimentFlag> = ExperimentDecision<F>['variant'];

/** Where each experiment runs. */
export const MarketFlags: Record<Market, readonly ExperimentFlag[]> = {
  US: [],
  SE: ['invite_a_friend', 'premium_heads_up_activity'],
  UK: [],
  FR: [],
};
