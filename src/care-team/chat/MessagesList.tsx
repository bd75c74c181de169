import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useMemo, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { useDates } from '@/localisation/useDates';

import type { MessageDaySection, ShownMessage } from './daySections';
import { MessagesListItem } from './MessagesListItem';

type Row = { key: string } & ({ timestamp: string } | { message: ShownMessage });

/** Each day below its date, the newest message last. */
const rowsOf = (sections: readonly MessageDaySection[]): Row[] =>
  sections
    .flatMap(({ timestamp, data }) => [
      ...data.map(message => ({ key: `message${message.id}`, message })),
      { key: `day${timestamp}`, timestamp },
    ])
    .reverse();

function DateSeparator({ timestamp }: { timestamp: string }) {
  const dates = useDates();
  return (
    <Caption id={`day${timestamp}`} color={dark_blue._70} style={styles.date}>
      {dates.calendar(timestamp)}
    </Caption>
  );
}

interface MessagesListProps {
  messages: readonly MessageDaySection[];
  oldestUnreadMessageId?: number;
  unreadMessageCount: number;
  /** Changes with each message that the patient sends: it is brought into view. */
  lastSentId?: number;
  canLoadEarlier: boolean;
  isLoadingEarlier: boolean;
  earlierFailed: boolean;
  getEarlierConversation: () => unknown;
  /** Stands below the newest message. */
  footer?: ReactElement;
}

/** The conversation, opened at its newest message. Older ones come as the patient goes back to them. */
export function MessagesList(props: MessagesListProps) {
  const { messages, oldestUnreadMessageId, unreadMessageCount, lastSentId, footer } = props;
  const { canLoadEarlier, isLoadingEarlier, earlierFailed, getEarlierConversation } = props;
  const list = useRef<FlashListRef<Row>>(null);
  const rows = useMemo(() => rowsOf(messages), [messages]);

  useEffect(() => {
    if (lastSentId !== undefined) list.current?.scrollToEnd({ animated: true });
  }, [lastSentId]);

  // The list lays its rows out in any order: this is the one in which browsers read them out.
  const readingOrder = { 'aria-owns': rows.map(row => row.key).join(' ') };
  return (
    <WhileShown>
      <View {...readingOrder} style={styles.page}>
        <FlashList
          ref={list}
          testID="messagesList"
          data={rows}
          keyExtractor={row => row.key}
          getItemType={row => ('message' in row ? row.message.type : 'day')}
          extraData={`${oldestUnreadMessageId} ${unreadMessageCount}`}
          renderItem={({ item }) =>
            'message' in item ? (
              <MessagesListItem message={item.message} unreadCount={item.message.id === oldestUnreadMessageId ? unreadMessageCount : 0} />
            ) : (
              <DateSeparator timestamp={item.timestamp} />
            )
          }
          maintainVisibleContentPosition={keepsPlace}
          onStartReached={() => void getEarlierConversation()}
          // The list tells once that its start is near, and again only after it was not: a short page would end the matter.
          onStartReachedThreshold={canLoadEarlier ? 2 : -1}
          ListHeaderComponent={
            <View style={styles.start}>
              {isLoadingEarlier && <ActivityIndicator />}
              {earlierFailed && !isLoadingEarlier && <TextButton translate="TRANSLATION.TRY_AGAIN" onPress={getEarlierConversation} />}
            </View>
          }
          ListFooterComponent={footer}
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        />
      </View>
    </WhileShown>
  );
}

const keepsPlace = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: SpacingScale.md2, paddingBottom: SpacingScale.lg }, // the tab that puts the keyboard away covers no words
  start: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  date: { textAlign: 'center', marginTop: SpacingScale.sm, marginBottom: SpacingScale.sm2 },
});
