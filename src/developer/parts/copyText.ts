import { showAlert } from '@/platform/alert';
import { clipboard } from '@/platform/clipboard';

/** Call it in the moment of a press. */
export const copyText = (text: string) =>
  clipboard.copy(text).then(
    () => showAlert('Copied!'),
    () => showAlert('This device does not let the app copy'),
  );
