import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Invoice } from '@/core/payments/invoices';
import { priceMinorToMajorUnit } from '@/core/payments/money';
import { getSubscriptionExpiryDateFromTimestamp } from '@/core/subscriptions/dates';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/layout/Card';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';

interface ReceiptSubscriptionItemProps {
  invoice: Invoice;
  /** How often the plan is paid. */
  interval?: string;
  onReceiptPress: (address: string) => void;
}

/** One payment for a plan. */
export const ReceiptSubscriptionItem = memo(function ReceiptSubscriptionItem({
  invoice: { created, total, hosted_invoice_url: address },
  interval = '',
  onReceiptPress,
}: ReceiptSubscriptionItemProps) {
  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <BodySmall color={dark_blue._70}>{getSubscriptionExpiryDateFromTimestamp(created, 'SE')}</BodySmall>
      <View style={styles.row}>
        <BodyBold translate="TRANSLATION.PROFILE.RECEIPT.MEMBERSHIP" translateParams={{ interval }} />
        <Body translate="TRANSLATION.PROFILE.RECEIPT.PRICE" translateParams={{ price: priceMinorToMajorUnit(total) }} />
      </View>
      {address && (
        <TextButton translate="TRANSLATION.PROFILE.RECEIPT.SHOW_RECEIPT" onPress={() => onReceiptPress(address)} style={styles.button} />
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { ...readingColumn, gap: SpacingScale.xsm, marginBottom: SpacingScale.sm2, padding: SpacingScale.md },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: SpacingScale.md },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm2 },
});
