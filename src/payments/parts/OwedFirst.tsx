import { ScrollView, StyleSheet } from 'react-native';

import { useFailedPayment } from '@/core/subscriptions/useFailedPayment';
import { LoadingView } from '@/design-system/content/LoadingView';
import { UnpaidInvoice } from '@/design-system/payments/UnpaidInvoice';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** Stands in place of a checkout that could only fail: the service sells nothing to whoever owes for the present plan. */
export function OwedFirst() {
  const failedPayment = useFailedPayment();
  return (
    <LoadingView loading={failedPayment.isLoading || failedPayment.isRepairing}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <UnpaidInvoice {...failedPayment} />
      </ScrollView>
    </LoadingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, padding: DefaultScreenPadding },
});
