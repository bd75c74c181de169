import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { push } from '@/core/navigation/go';

import type { Purchase } from './purchaseStack';

interface PaymentBottomSheetProps extends Purchase {
  open: boolean;
  /** Called with true after a purchase, when the sheet says thank you until `open` is false, and with false when the sheet has closed. */
  onSheetClose: (success: boolean) => void;
}

/** A purchase over the screen from which it is made. It lies in a route of its own, so that dialogs and pages can lie above it. */
export function PaymentBottomSheet({ open, onSheetClose, productToBuy, initialRouteName }: PaymentBottomSheetProps) {
  const navigation = useNavigation();
  const tell = useRef(onSheetClose);
  useEffect(() => {
    tell.current = onSheetClose;
  });

  const show = useEffectEvent((whileOpen: AbortSignal) =>
    push(navigation, 'PaymentSheet', { productToBuy, initialRouteName, whileOpen, onSheetClose: success => tell.current(success) }),
  );
  useEffect(() => {
    if (!open) return;
    const opened = new AbortController();
    show(opened.signal);
    return () => opened.abort();
  }, [open]);

  return null;
}
