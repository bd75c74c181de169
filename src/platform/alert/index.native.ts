import { Alert, Platform } from 'react-native';

import { openWindow } from '../host/windows';
import { hostWords } from '../host/words';
import type { AlertButton, ShowAlert } from './types';

/** Android's own alert shows three buttons and drops the rest. That of iOS has no limit, and lies above open modal screens as well. */
const mostButtons = Platform.OS === 'ios' ? Infinity : 3;
const waiting: { title: string; message?: string; buttons: AlertButton[] }[] = [];

function showFirst() {
  const first = waiting[0];
  if (!first) return;
  const { title, message } = first;
  const buttons = first.buttons.map(button => ({
    ...button,
    onPress() {
      waiting.shift();
      try {
        button.onPress?.();
      } finally {
        showFirst();
      }
    },
  }));
  if (buttons.length <= mostButtons) Alert.alert(title, message, buttons, { cancelable: false });
  else openWindow({ kind: 'alert', title, message, buttons });
}

export const showAlert: ShowAlert = (title, message, buttons = []) => {
  waiting.push({ title, message, buttons: buttons.length > 0 ? buttons : [{ text: hostWords().ok }] });
  if (waiting.length === 1) showFirst();
};
