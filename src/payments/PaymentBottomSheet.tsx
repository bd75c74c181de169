import { Modal, StyleSheet, View } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { PlaceholderNotice } from '@/design-system/layout/PlaceholderNotice';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

export interface PaymentBottomSheetProps {
  open: boolean;
  productToBuy: 'pt_on_demand';
  /** The step at which the purchase begins. */
  initialRouteName: 'PaymentItem' | 'SelectConsultation' | 'PtOnDemandInfo';
  /** Told whether something was bought. */
  onSheetClose: (success: boolean) => void;
}

/** A purchase over the screen from which it is made. It is still to be built: nothing can be bought here yet. */
export default function PaymentBottomSheet({ open, onSheetClose }: PaymentBottomSheetProps) {
  const close = () => onSheetClose(false);
  return (
    <Modal visible={open} transparent animationType="slide" onRequestClose={close}>
      <View style={styles.screen}>
        <View style={styles.sheet}>
          <PlaceholderNotice />
          <StandardButton translate="TRANSLATION.CLOSE" onPress={close} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: `${Colors.overlayBackground}66` },
  sheet: {
    height: '85%',
    padding: SpacingScale.lg,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white,
  },
});
