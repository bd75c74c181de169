import { lazyScreen } from './lazyScreen';

/** The row of a screen that is still to be built. */
export const placeholder = { component: lazyScreen(() => import('./PlaceholderScreen')) };
