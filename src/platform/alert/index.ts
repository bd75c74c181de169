import { openWindow } from '../host/windows';
import { hostWords } from '../host/words';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons = []) =>
  void openWindow({ kind: 'alert', title, message, buttons: buttons.length > 0 ? buttons : [{ text: hostWords().ok }] });
