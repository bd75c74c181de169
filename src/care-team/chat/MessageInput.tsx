import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput, type TextStyle } from 'react-native';

import { isBlank } from '@/core/links/universalLinks';
import { sendOnce } from '@/core/server/sendOnce';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { useKeptState } from '@/core/useKeptState';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { SendButton } from '@/design-system/inputs/SendButton';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { readingColumn } from '@/design-system/tokens/widths';
import { useTranslate } from '@/localisation/useTranslate';

import { MessageDismissKeyboard } from './MessageDismissKeyboard';
import { loadedMessages, pageSize } from './loadedMessages';
import { getChatMessages, sendMessage } from './requests';
import type { SentMessage } from './useSentMessages';

const form = 'message';

interface MessageInputProps {
  /** Draws nothing and keeps what is written. */
  hidden: boolean;
  /** The chat is closed for this patient; `onDisabledFocus` tells why. */
  disabled: boolean;
  onDisabledFocus: () => void;
  /** Called once the server has the message. */
  onMessageSent: (message: SentMessage) => void;
}

/** Where the patient writes to the physiotherapist. What is written stays until the server has it. */
export function MessageInput({ hidden, disabled, onDisabledFocus, onMessageSent }: MessageInputProps) {
  const translate = useTranslate();
  const { api, escalateError } = useApi();
  const client = useQueryClient();
  const { id: userId } = useUser();
  const therapist = useActiveTherapistQuery();
  const [text, setText] = useKeptState(form, '');
  const field = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const [sending, setSending] = useState(false);

  async function send() {
    setSending(true);
    try {
      const { data } = therapist.data ? therapist : await therapist.refetch({ throwOnError: true });
      if (!data) return false;
      const { queryKey } = loadedMessages(api, userId);
      const held = client.getQueryData(queryKey)?.messages;
      await sendOnce(client, {
        form,
        what: `${data.id} ${text}`,
        held,
        findSame: async () =>
          (await getChatMessages(api, userId, { limit: pageSize })).filter(({ from, body }) => from.id === userId && body === text),
        send: () => sendMessage(api, data.id, text),
      });
      analytics.track(AnalyticEvents.MESSAGE_TAB.MESSAGE_SENT, { recipient_id: data.id });
      setText('');
      if (!held) await client.cancelQueries({ queryKey }); // it may lack this message, and is fetched again below
      onMessageSent({ to: data.id, body: text, after: held ? (held[0]?.id ?? 0) : Infinity });
      return true;
    } catch (error) {
      escalateError(error);
      return false;
    } finally {
      setSending(false);
    }
  }

  if (hidden) return null;
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {focused && <MessageDismissKeyboard />}
        <BaseTextInput
          ref={field}
          testID="InputField"
          translatePlaceholder="TRANSLATION.WRITE_MESSAGE"
          multiline
          editable={!sending && !disabled}
          value={text}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          backgroundColor={Colors.white}
          style={styles.field}
          inputStyle={styles.text}
        />
        <SendButton disabled={isBlank(text)} sending={sending} field={field} onPress={send} />
        {disabled && (
          <KeyboardDismissingPressable
            aria-label={translate('TRANSLATION.WRITE_MESSAGE')}
            testID="MessageInputPressable"
            onPress={onDisabledFocus}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </View>
  );
}

const highest = 200;
const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white, ...Shadows.titleBar },
  row: { ...readingColumn, flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  field: { flex: 1, borderWidth: 0 },
  // Browsers would else keep two lines, whatever is written.
  text: { maxHeight: highest, fieldSizing: 'content' } as TextStyle,
});
