import { useState, type RefObject } from 'react';
import type { TextInput } from 'react-native';

import type { BaseTextInputProps } from '@/design-system/inputs/BaseTextInput';

import type { GroupMember } from '../group';
import { findKeyword, followChange, mentionInstead, withoutMarkup, type Writing } from '../mentions';
import { MentionField } from './MentionField';

interface Mentions {
  /** With mention markup. */
  text: string;
  onChangeText: (text: string) => void;
  members: readonly GroupMember[];
  input: RefObject<TextInput | null>;
}

/** Lets the patient mention members while writing. `field` is for a `BaseTextInput`, `suggestions` for `MentionSuggestions`. */
export function useMentions({ text, onChangeText, members, input }: Mentions) {
  const [caret, setCaret] = useState(() => withoutMarkup(text).length);
  /** Where to put the caret when the new text is not exactly what was typed. */
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const keyword = findKeyword({ text, caret })?.toLocaleLowerCase();

  function write(next: Writing, typed?: string) {
    onChangeText(next.text);
    setCaret(next.caret);
    setSelection(withoutMarkup(next.text) === typed ? undefined : { start: next.caret, end: next.caret });
  }

  const field: BaseTextInputProps = {
    ref: input,
    field: MentionField,
    value: text,
    selection,
    onChangeText: typed => write(followChange(text, typed), typed),
    onSelectionChange({ nativeEvent }) {
      setCaret(nativeEvent.selection.start);
      setSelection(undefined);
    },
  };
  return {
    field,
    suggestions: {
      members: keyword === undefined ? [] : members.filter(({ firstName }) => firstName.toLocaleLowerCase().includes(keyword)),
      onSelect(member: GroupMember) {
        write(mentionInstead({ text, caret }, member));
        input.current?.focus();
      },
    },
  };
}
