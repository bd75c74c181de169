import { HeaderShownContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DefaultScreenPadding } from '../tokens/spacing';

/** Keeps what scrolls over the whole display clear of its upper and lower edge. Below a header nothing is left to do at the top. */
export function useScreenPadding() {
  const isBelowHeader = useContext(HeaderShownContext);
  const { top, bottom } = useSafeAreaInsets();
  return { paddingTop: isBelowHeader ? 0 : top, paddingBottom: Math.max(bottom, DefaultScreenPadding) };
}
