import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';

import { isBlank } from '@/core/links/universalLinks';
import { useApi } from '@/core/server/useApi';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { SendButton } from '@/design-system/inputs/SendButton';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { MentionSuggestions } from '../editor/MentionSuggestions';
import { useMentions } from '../editor/useMentions';
import type { GroupMember } from '../group';
import { commentForm } from '../keys';

interface CommentInputProps {
  postId: number;
  members: readonly GroupMember[];
  input: RefObject<TextInput | null>;
  autoFocus: boolean;
  /** Resolves once the server has accepted the comment. */
  onSend: (text: string) => Promise<unknown>;
}

/** Where the patient writes a comment. The text is cleared only once the server has accepted it. */
export function CommentInput({ postId, members, input, autoFocus, onSend }: CommentInputProps) {
  const { escalateError } = useApi();
  const [text, setText] = useKeptState(commentForm(postId), '');
  const { whileSending, isSending } = useStaysWhileSending();
  const mentions = useMentions({ text, onChangeText: setText, members, input });

  async function send() {
    try {
      await whileSending(() => onSend(text));
      setText('');
      return true;
    } catch (error) {
      escalateError(error);
      return false;
    }
  }

  return (
    <>
      <MentionSuggestions {...mentions.suggestions} />
      <View style={styles.bar}>
        <View style={styles.row}>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.field}>
            <BaseTextInput
              {...mentions.field}
              testID="commentInput"
              multiline
              scrollEnabled={false}
              autoFocus={autoFocus}
              editable={!isSending}
              translatePlaceholder="TRANSLATION.GROUP_POST.WRITE_A_COMMENT"
              style={styles.box}
              inputStyle={styles.words}
            />
          </ScrollView>
          <SendButton disabled={isBlank(text)} sending={isSending} field={input} onPress={send} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { ...Shadows.titleBar, padding: SpacingScale.sm, backgroundColor: Colors.white },
  row: {
    ...readingColumn,
    flexDirection: 'row',
    alignItems: 'center',
    maxHeight: 120,
    borderWidth: 2,
    borderColor: blue._10,
    borderRadius: 12,
    backgroundColor: blue._5,
  },
  field: { flex: 1, flexGrow: 1, alignSelf: 'stretch' }, // else a long comment would grow out of its box
  box: { borderWidth: 0, backgroundColor: 'transparent' },
  words: { lineHeight: 24 },
});
