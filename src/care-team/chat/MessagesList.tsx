import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useToday } from '@/core/device/useToday';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { useDates } from '@/localisation/useDates';
import { UpwardScroller } from '@/platform/upwardScroller';
import type { UpwardScrollerHandle } from '@/platform/upwardScroller/types';

import type { MessageDaySection } from './daySections';
import { MessagesListItem } from './MessagesListItem';

function DateSeparator({ timestamp }: { timestamp: string }) {
  const dates = useDates();
  const today = useToday(); // "today" is yesterday in an app that stayed open overnight
  return (
    <Caption color={dark_blue._70} style={styles.date}>
      {dates.calendar(timestamp, today)}
    </Caption>
  );
}

interface MessagesListProps {
  messages: readonly MessageDaySection[];
  oldestUnreadMessageId?: number;
  unreadMessageCount: number;
  /** When the patient last came to the chat. */
  cameAt: number;
  /** When the newest messages were asked for. */
  askedAt: number;
  /** Changes with each message that the patient sends: it is brought into view. */
  lastSentAt?: number;
  canLoadEarlier: boolean;
  isLoadingEarlier: boolean;
  earlierFailed: boolean;
  getEarlierConversation: () => unknown;
  /** Stands below the newest message. */
  footer?: ReactElement;
}

/** The conversation, opened at its newest message. Older ones come as the patient goes back to them. */
export function MessagesList(props: MessagesListProps) {
  const { messages, oldestUnreadMessageId, unreadMessageCount, cameAt, askedAt, lastSentAt, footer } = props;
  const { canLoadEarlier, isLoadingEarlier, earlierFailed, getEarlierConversation } = props;
  const list = useRef<UpwardScrollerHandle>(null);

  useEffect(() => {
    if (lastSentAt !== undefined) list.current?.scrollToEnd();
  }, [lastSentAt]);

  // Each time the patient comes to the chat, unread messages are scrolled into view, even if they load a little later. Not if the patient
  // has scrolled meanwhile, and not for messages that are written later.
  const ledAt = useRef(0);
  const hasUnread = oldestUnreadMessageId !== undefined;
  useEffect(() => {
    if (ledAt.current === cameAt) return;
    if (hasUnread) list.current?.scrollToEnd();
    if (hasUnread || askedAt >= cameAt) ledAt.current = cameAt;
  }, [cameAt, askedAt, hasUnread]);

  // One row for each message, since the list keeps its place by its rows. The oldest message of a day has the date above it.
  const rows = messages.flatMap(({ timestamp, data }) =>
    data.map((message, index) => (
      <View key={message.id}>
        {index === data.length - 1 && <DateSeparator timestamp={timestamp} />}
        <MessagesListItem message={message} unreadCount={message.id === oldestUnreadMessageId ? unreadMessageCount : 0} />
      </View>
    )),
  );
  return (
    <UpwardScroller
      ref={list}
      testID="messagesList"
      onNearStart={() => {
        if (canLoadEarlier) void getEarlierConversation();
      }}
      onMove={() => {
        ledAt.current = cameAt;
      }}
      header={
        <>
          {isLoadingEarlier && <ActivityIndicator style={styles.start} />}
          {earlierFailed && !isLoadingEarlier && (
            <TextButton translate="TRANSLATION.TRY_AGAIN" onPress={getEarlierConversation} style={styles.start} />
          )}
        </>
      }
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {rows.reverse()}
      {footer}
    </UpwardScroller>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingTop: SpacingScale.md2,
    paddingBottom: SpacingScale.lg, // the tab that puts the keyboard away covers no words
  },
  start: { alignSelf: 'center', minHeight: 44 },
  date: { textAlign: 'center', marginTop: SpacingScale.sm, marginBottom: SpacingScale.sm2 },
});
