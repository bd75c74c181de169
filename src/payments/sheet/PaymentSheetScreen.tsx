import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { TopRoutes } from '@/core/navigation/routes';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H3 } from '@/design-system/typography/H3';

import { PaymentNavigator } from './PaymentNavigator';

/** Sells something over the screen that offers it. No slip of the finger closes it. */
export default function PaymentSheetScreen({ route }: NativeStackScreenProps<TopRoutes, 'PaymentSheet'>) {
  const { productToBuy, initialRouteName, onSheetClose, whileOpen } = route.params;
  const close = usePopOwnRoute();
  const [isPaid, setPaid] = useState(false);
  const [back, setBack] = useState<{ go: () => void }>();

  const closeNow = useEffectEvent(close);
  useEffect(() => {
    const onAbort = () => closeNow();
    if (whileOpen.aborted) onAbort();
    whileOpen.addEventListener('abort', onAbort);
    return () => whileOpen.removeEventListener('abort', onAbort);
  }, [whileOpen]);

  const tellClosed = useEffectEvent(() => onSheetClose(false));
  useEffect(() => () => tellClosed(), []);

  function thank() {
    setPaid(true);
    onSheetClose(true);
  }

  return (
    <BottomSheet isHeld label="TRANSLATION.PAYMENT.TITLE" height={0.85} onClose={close} onBack={isPaid ? undefined : back?.go}>
      {isPaid ? (
        <ScrollView contentContainerStyle={styles.thanks}>
          <CheckmarkBadge />
          <LiveMessage>
            <H3 translate="TRANSLATION.PAYMENT.PAYMENT_COMPLETED" style={styles.centred} />
          </LiveMessage>
        </ScrollView>
      ) : (
        <PaymentNavigator
          initialRouteName={initialRouteName}
          productToBuy={productToBuy}
          onPaid={thank}
          onStep={({ isFirst, goBack }) => setBack(isFirst ? undefined : { go: goBack })}
        />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  thanks: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.lg, padding: SpacingScale.lg },
  centred: { textAlign: 'center' },
});
