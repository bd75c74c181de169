import { createListeners } from '../listeners';

/** Told when a window such as a call covers all screens. They keep their focus, but what plays there has to fall silent. */
export const covered = createListeners();
