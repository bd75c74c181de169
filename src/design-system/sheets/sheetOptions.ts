import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';

import type { Options } from '../layout/pageOptions';

/** For the route of a `BottomSheet`: the screen below stays in view and, for the analytics, in front. */
export const sheetOptions: Options = { ...TransparentModalScreenOptions, trackScreen: null };
