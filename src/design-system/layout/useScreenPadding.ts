import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DefaultScreenPadding } from '../tokens/spacing';

/** Keeps a screen's content clear of the header, when it lies under one, and of the display's edges. */
export function useScreenPadding(underHeader = false) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { top, bottom } = useSafeAreaInsets();
  return { paddingTop: underHeader ? headerHeight : top, paddingBottom: Math.max(bottom, DefaultScreenPadding) };
}
