import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { LiveMessage } from '../content/LiveMessage';
import { CheckmarkPicture } from '../icons/CheckmarkPicture';
import { Glyph } from '../icons/Glyph';
import { dark_blue, green } from '../tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { Body } from '../typography/Body';
import { H2 } from '../typography/H2';
import { onToast, type Toast } from './toast';

const visibleFor = 4000;
const tabBarHeight = 56;

/** The one place where short messages show, as a rule above the tab bar. */
export function Toasts() {
  const translate = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  const [toast, setToast] = useState<Toast>();

  useEffect(() => onToast(setToast), []);
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), visibleFor);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const place = toast.atTop ? { top: DefaultScreenPadding + top } : { bottom: DefaultScreenPadding + bottom + tabBarHeight };
  return (
    <View style={[styles.place, place]}>
      <View style={styles.toast}>
        <CheckmarkPicture />
        <LiveMessage role="status" style={styles.texts}>
          {toast.text1 && <H2 color={dark_blue._70}>{toast.text1}</H2>}
          {toast.text2 && <Body color={dark_blue._70}>{toast.text2}</Body>}
        </LiveMessage>
        <KeyboardDismissingPressable
          aria-label={translate('TRANSLATION.CLOSE')}
          dismissKeyboard={false} // the patient may be typing
          onPress={() => setToast(undefined)}
          style={styles.close}
        >
          <Glyph name="close" size={18} />
        </KeyboardDismissingPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: DefaultScreenPadding, right: DefaultScreenPadding, pointerEvents: 'box-none' },
  toast: {
    ...readingColumn,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm,
    paddingLeft: SpacingScale.md,
    borderRadius: 8,
    borderLeftWidth: 5,
    borderLeftColor: green._10,
    backgroundColor: green._10,
  },
  texts: { flex: 1, paddingVertical: SpacingScale.md },
  close: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
