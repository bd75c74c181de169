import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Keyboard, View, type StyleProp, type ViewStyle } from 'react-native';

import { useHeldFocus } from '@/design-system/dialogs/useHeldFocus';
import { onHardwareBack } from '@/platform/hardwareBack';
import { raiseTopLayer } from '@/platform/topLayer';

interface CallWindowProps {
  /** What a screen reader calls the window. */
  label: string;
  /** Answers the back button and Escape, which never reach the screens below. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lies above all screens and takes the keyboard, until it gives it back to where the patient was. */
export function CallWindow({ label, onBack, style, children }: CallWindowProps) {
  const frame = useRef<View>(null);
  const back = () => onBack?.();
  useHeldFocus(frame, back, { givesBack: true });

  const goBack = useEffectEvent(back);
  useEffect(() => {
    raiseTopLayer();
    Keyboard.dismiss(); // it would cover the buttons
    return onHardwareBack(() => {
      goBack();
      return true;
    });
  }, []);

  return (
    <View ref={frame} role="dialog" aria-modal aria-label={label} tabIndex={-1} onAccessibilityEscape={back} style={style}>
      {children}
    </View>
  );
}
