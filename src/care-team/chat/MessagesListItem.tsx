import { replaceEqualDeep } from '@tanstack/react-query';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ForScreenReaders } from '@/design-system/content/ForScreenReaders';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Caption } from '@/design-system/typography/Caption';

import type { ShownMessage } from './daySections';
import { ActivityMessage } from './messages/ActivityMessage';
import { AppointmentMessage } from './messages/AppointmentMessage';
import { BasicMessage } from './messages/BasicMessage';
import { ChangeTherapistMessage } from './messages/ChangeTherapistMessage';
import { MessageContainer } from './messages/MessageContainer';
import { MessageDivider } from './messages/MessageDivider';
import { Notice } from './messages/Notice';
import { PaymentCompletedMessage, PtOndemandEndedMessage, PtOndemandStartedMessage } from './messages/PaidConsultationMessage';
import { ServiceMessage } from './messages/ServiceMessage';

function contentOf(message: ShownMessage): ReactNode {
  switch (message.type) {
    case 'text':
      return <BasicMessage message={message} />;
    case 'activity':
      return <ActivityMessage message={message} />;
    case 'appointment':
      return <AppointmentMessage message={message} />;
    case 'pt_on_demand_payment_success':
      return <PaymentCompletedMessage />;
    case 'pt_on_demand_started':
      return <PtOndemandStartedMessage to={message.to} />;
    case 'pt_on_demand_ended':
      return <PtOndemandEndedMessage from={message.from} />;
    case 'patient_assignment_change':
      return null;
    default:
      return <ServiceMessage type={message.type} />;
  }
}

interface MessagesListItemProps {
  message: ShownMessage;
  /** How many new messages begin with this one. */
  unreadCount: number;
}

/** Compares the content, since each fetch makes new objects of the same messages. */
const isUnchanged = (one: MessagesListItemProps, other: MessagesListItemProps) =>
  one.unreadCount === other.unreadCount && replaceEqualDeep(one.message, other.message) === one.message;

export const MessagesListItem = memo(function MessagesListItem({ message, unreadCount }: MessagesListItemProps) {
  const content = contentOf(message);
  const isOwn = message.direction === 'from_patient';
  return (
    <View testID="messageItem" style={styles.item}>
      {unreadCount > 0 && <Notice translate="TRANSLATION.NEW_MESSAGES" translateParams={{ count: unreadCount }} />}
      {message.type === 'patient_assignment_change' && <ChangeTherapistMessage message={message} />}
      {content && (
        <MessageContainer outbound={isOwn} isLastInGroup={message.isLastInGroup ?? false}>
          {isOwn && (
            <ForScreenReaders>
              <Caption translate="TRANSLATION.YOU" />
            </ForScreenReaders>
          )}
          {content}
        </MessageContainer>
      )}
      {message.type === 'pt_on_demand_payment_success' && <MessageDivider translate="TRANSLATION.CHAT_OPEN" />}
    </View>
  );
}, isUnchanged);

const styles = StyleSheet.create({ item: { ...readingColumn, paddingHorizontal: DefaultScreenPadding } });
