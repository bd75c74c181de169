import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones the screen reader stays in a dialog by itself, and the back gesture closes it. */
export function useHeldFocus(_dialog: RefObject<View | null>, _onEscape: () => void, _options?: { givesBack?: boolean }) {}
