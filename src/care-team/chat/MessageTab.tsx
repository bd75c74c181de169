import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';
import { push } from '@/core/navigation/go';
import type { HomeTabs } from '@/core/navigation/routes';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { timeout } from '@/core/timeout';
import { hasExplore, isMessagesDisabled, isUserAwaitingPhysicalExamination } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { PaymentBottomSheet } from '@/payments/routes';

import { useConversation, useIsChatOpening } from '../queries';
import { prepareRawMessageData } from './daySections';
import { MessageDivider } from './messages/MessageDivider';
import { MessageInput } from './MessageInput';
import { MessagesList } from './MessagesList';
import { MessageTabHeader } from './MessageTabHeader';
import { NewMessages } from './NewMessages';
import { PhysicalExaminationRequired } from './PhysicalExaminationRequired';
import { PtOnDemandItem } from './PtOnDemandItem';
import { useMessages } from './useMessages';
import { useSentMessages, type SentMessage } from './useSentMessages';

/** How long the payment sheet shows its thanks. */
const thanks = 2000;

/** The chat with the physiotherapist. Patients whose chat is closed may buy a consultation, or read why it is. */
export default function MessageTab({ route }: BottomTabScreenProps<HomeTabs, 'Messages'>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const user = useUser();
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const isOffline = useIsOffline();
  const { unreadMessageCount, readLatestUnreadMessage, getConversation } = useConversation();
  const isOpening = useIsChatOpening();
  const { messages, askedAt, failed, ...list } = useMessages();
  const sent = useSentMessages(messages, askedAt);
  const [isPaying, setPaying] = useState(false);
  const sections = useMemo(() => prepareRawMessageData([...sent.messages, ...messages], user.id), [sent.messages, messages, user.id]);

  const [focusedAt, setFocusedAt] = useState(0);
  const reload = useCallback(() => {
    setFocusedAt(Date.now());
    if (!isOffline) void getConversation();
  }, [isOffline, getConversation]);
  useFocusEffect(reload);

  const isClosed = isMessagesDisabled(user);
  const hasOffer = isClosed && (isOpening || user.patient_profile.stripe_subscription_status === 'active' || hasExplore(user));

  async function closeSheet(success: boolean) {
    if (success) {
      await timeout(thanks);
      const refreshed = refreshUser(api).catch((error: unknown) => escalateError(error, null));
      await Promise.all([refreshed, readLatestUnreadMessage(), getConversation()]);
    }
    setPaying(false);
  }

  function onMessageSent(message: SentMessage) {
    sent.add(message);
    void readLatestUnreadMessage();
    void getConversation();
  }

  function offer() {
    if (!isOpening) return <PtOnDemandItem onOpenPayment={() => setPaying(true)} />;
    return (
      <View role="status">
        <MessageDivider translate="TRANSLATION.CHAT_OPENS_SOON" />
      </View>
    );
  }

  function content() {
    if (isOffline) return <GenericOfflineMessage onRetry={getConversation} />;
    if (failed) return <LoadFailed onRetry={getConversation} />;
    if (askedAt === undefined) return <ActivityIndicator size="large" style={styles.page} />;
    return (
      <MessagesList
        {...list}
        messages={sections}
        cameAt={Math.max(focusedAt, route.params?.tappedAt ?? 0)}
        askedAt={askedAt}
        unreadMessageCount={unreadMessageCount}
        lastSentAt={sent.lastSentAt}
        footer={hasOffer ? offer() : undefined}
      />
    );
  }

  if (!isOffline && isUserAwaitingPhysicalExamination(user)) return <PhysicalExaminationRequired />;
  return (
    <KeyboardAvoidingView testID="messageTabScreen" style={styles.page}>
      <TransparentStatusBar />
      {!isOffline && <MessageTabHeader />}
      <View style={styles.list}>{content()}</View>
      {isFocused && askedAt !== undefined && <NewMessages messages={messages} userId={user.id} />}
      {!hasOffer && (
        <MessageInput
          hidden={isOffline}
          disabled={isClosed}
          onDisabledFocus={() => push(navigation, 'FinishSelfcareActivityModal')}
          onMessageSent={onMessageSent}
        />
      )}
      {isPaying && (
        <PaymentBottomSheet
          open
          productToBuy="pt_on_demand"
          initialRouteName={hasExplore(user) ? 'PaymentItem' : 'SelectConsultation'}
          onSheetClose={closeSheet}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._15 },
  list: { flex: 1, marginTop: -20 }, // reaches below the rounded corners of the header
});
