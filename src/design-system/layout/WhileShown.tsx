import { lazy, Suspense, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Pauses its children while another screen hides them, and keeps their state. Put it around every long list: browsers give a hidden screen
 * no size, and a list whose rows seem to take no room draws all of them.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const [isShown, setShown] = useState(false);

  const look = useEffectEvent(() => setShown((frame.current as unknown as HTMLElement).checkVisibility?.() ?? true));
  useLayoutEffect(() => look()); // the observer hears too late of rows that come just as their screen is hidden
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => look());
    observer.observe(frame.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, []);

  return (
    <View ref={frame} style={styles.frame}>
      <Suspense>{isShown ? children : <Never />}</Suspense>
    </View>
  );
}

/**
 * It never loads: while React waits for it, what stood in its place is hidden and gets no new rows. `Activity` would go on drawing it, but
 * without its effects: `FlashList` then asks for rows that are gone, and may never end its first drawing.
 */
const Never = lazy(() => new Promise<never>(() => undefined));

const styles = StyleSheet.create({ frame: { flex: 1 } });
