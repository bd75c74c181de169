import { createListeners } from '../listeners';

/** Told when a window lies down over all screens, such as a call. They keep their focus, but what plays there falls silent. */
export const covered = createListeners();
