import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import type { SettingsRoutes } from '@/core/navigation/routes';
import { getSelfcareInvoices } from '@/core/payments/invoices';
import { useApi } from '@/core/server/useApi';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { reportError } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';
import { share } from '@/platform/share';

import { ReceiptSubscriptionItem } from './ReceiptSubscriptionItem';

/** What the patient has paid for their plans, with the receipts. */
export default function SelfcareReceiptsScreen({ navigation }: NativeStackScreenProps<SettingsRoutes, 'SelfcareReceipts'>) {
  const { api } = useApi();
  const { id } = useUser();
  const translate = useTranslate();
  const { paddingBottom } = useScreenPadding();
  const { selfCareSubscriptions, subscriptionsStatus, refreshSubscriptions } = useSelfCareContext();
  const invoices = useQuery({ queryKey: ['receipts', id], queryFn: () => getSelfcareInvoices(api, { status: 'paid' }) });

  const lacksSubscriptions = !selfCareSubscriptions && subscriptionsStatus === 'error';
  if (invoices.isLoadingError || lacksSubscriptions) {
    return <LoadFailed onRetry={() => Promise.all([invoices.refetch(), lacksSubscriptions && refreshSubscriptions()])} />;
  }
  if (!invoices.data || subscriptionsStatus === 'pending') return <LoadingView loading />;

  // Invoices for other things than plans are left out.
  const receipts = invoices.data.flatMap(invoice => {
    const subscription = selfCareSubscriptions?.find(one => one.id === invoice.subscription);
    return subscription ? [{ invoice, interval: subscription.interval }] : [];
  });

  const save = (address: string) =>
    share
      .remoteFile(address, 'receipt.pdf', translate('TRANSLATION.PROFILE.RECEIPT.DOWNLOAD'))
      .catch((error: unknown) => reportError(error, 'warn'));

  const open = (url: string) =>
    push(navigation, 'WebView', {
      title: 'TRANSLATION.PROFILE.RECEIPT.TITLE',
      url,
      showCloseButton: true,
      showBackButton: false,
      onFileDownload: address => void save(address),
    });

  return (
    <View style={styles.page}>
      <WhileShown>
        <FlashList
          testID="receipts"
          data={receipts}
          keyExtractor={({ invoice }) => invoice.id}
          renderItem={({ item }) => <ReceiptSubscriptionItem {...item} onReceiptPress={open} />}
          ListEmptyComponent={<Body translate="TRANSLATION.PROFILE.RECEIPT.EMPTY" style={styles.empty} />}
          contentContainerStyle={[styles.list, { paddingBottom }]}
        />
      </WhileShown>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  empty: { textAlign: 'center' },
  list: { padding: DefaultScreenPadding },
});
