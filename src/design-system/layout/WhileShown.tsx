import { Activity, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Rests its children while another screen hides them, and keeps what they hold. Put it around every long list: browsers give a hidden
 * screen no size, and a list whose rows seem to take no room draws all of them.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const [isShown, setShown] = useState(false);

  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const look = () => setShown(element.checkVisibility?.() ?? true);
    look();
    const observer = new ResizeObserver(look);
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return (
    <View ref={frame} style={styles.frame}>
      <Activity mode={isShown ? 'visible' : 'hidden'}>{children}</Activity>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
