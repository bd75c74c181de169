import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { useCloseFlow } from '../closeFlow';
import { useFinishPurchase } from '../useFinishPurchase';

/** The last page of a purchase. It leads on by itself, and there is no way back to the payment. */
export function PurchaseThanks({ children }: { children: ReactNode }) {
  const { hasFailed, finish } = useFinishPurchase();
  const closeFlow = useCloseFlow();
  useDisabledAndroidBackButton();

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {children}
        {hasFailed && (
          <View style={styles.buttons}>
            <CTAButton translationKey="TRANSLATION.TRY_AGAIN" onPress={finish} />
            <CTAButton type="tertiary" translationKey="TRANSLATION.CLOSE" onPress={closeFlow} />
          </View>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', gap: SpacingScale.lg, paddingBottom: SpacingScale.xl },
  buttons: { alignItems: 'center', gap: SpacingScale.sm, marginTop: 'auto', paddingTop: SpacingScale.lg },
});
