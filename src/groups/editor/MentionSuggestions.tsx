import { ScrollView, StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Overline } from '@/design-system/typography/Overline';

import type { GroupMember } from '../group';
import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';

interface MentionSuggestionsProps {
  members: readonly GroupMember[];
  onSelect: (member: GroupMember) => void;
}

/** The members whose names match what is typed after an "@". Place it right above the keyboard. */
export function MentionSuggestions({ members, onSelect }: MentionSuggestionsProps) {
  if (members.length === 0) return null;
  return (
    <ScrollView testID="mentionSuggestions" keyboardShouldPersistTaps="always" style={styles.list}>
      {members.map((member, index) => (
        <KeyboardDismissingPressable
          key={member.userId ?? index}
          dismissKeyboard={false}
          onPress={() => onSelect(member)}
          style={({ pressed }) => [styles.member, pressed && styles.pressed]}
        >
          <GroupMemberAvatar member={member} />
          <Overline style={styles.name}>{member.firstName}</Overline>
        </KeyboardDismissingPressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { ...readingColumn, ...Shadows.titleBar, flexGrow: 0, maxHeight: 200, backgroundColor: Colors.white },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    paddingVertical: SpacingScale.sm,
    paddingHorizontal: SpacingScale.md,
    borderBottomWidth: 1.5,
    borderColor: blue._10,
  },
  pressed: { backgroundColor: blue._10 },
  name: { flex: 1 },
});
