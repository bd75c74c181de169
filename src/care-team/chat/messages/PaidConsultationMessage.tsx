import { StyleSheet, View } from 'react-native';

import { SuccessIcon } from '@/design-system/icons/SuccessIcon';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { Subtitle } from '@/design-system/typography/Subtitle';

import type { ChatMessage } from '../message';
import { MessageHeader } from './MessageHeader';

export const PaymentCompletedMessage = () => (
  <View style={styles.row}>
    <SuccessIcon width={18} height={18} />
    <Subtitle translate="TRANSLATION.PAYMENT.PAYMENT_COMPLETED" style={styles.words} />
  </View>
);

export const PtOndemandStartedMessage = ({ to }: Pick<ChatMessage, 'to'>) => (
  <Body translate="TRANSLATION.PT_ON_DEMAND.MESSAGE.STARTED" translateParams={{ name: to.first_name }} />
);

export const PtOndemandEndedMessage = ({ from }: Pick<ChatMessage, 'from'>) => (
  <>
    <MessageHeader from={from} />
    <Body translate="TRANSLATION.PT_ON_DEMAND.MESSAGE.ENDED" />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  words: { flexShrink: 1 },
});
