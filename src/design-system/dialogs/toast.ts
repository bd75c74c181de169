import type { Unsubscribe } from '@/platform/types';

export interface Toast {
  type: 'success';
  /** Title and body, already translated. */
  text1?: string;
  text2?: string;
  /** For screens whose lower part may be covered by a sheet. */
  atTop?: boolean;
}

type Listener = (toast: Toast) => void;
let host: Listener | undefined;

/** Shows a short message above whatever screen stands. */
export const showToast = (toast: Toast) => host?.(toast);

export function onToast(listener: Listener): Unsubscribe {
  host = listener;
  return () => {
    if (host === listener) host = undefined;
  };
}
