import { StyleSheet } from 'react-native';

import { useKeptState } from '@/core/useKeptState';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { messageField } from '@/design-system/inputs/messageField';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { H5 } from '@/design-system/typography/H5';

import { useExerciseContext } from '../exerciseContext';
import { useExerciseCompletion, withoutRating } from '../useExerciseCompletion';
import { FollowUpCard, FollowUpTitleBar } from './FollowUpCard';

/** Exercises for the hand have no levels: only a message is asked for, and it may stay empty. */
export function HandExerciseFollowUp() {
  const { activity, selfCareUser } = useExerciseContext();
  const { busy, complete } = useExerciseCompletion();
  const [message, setMessage, forget] = useKeptState(`exercise ${activity.id}`, '');

  async function finish() {
    if (await complete(withoutRating(message))) forget();
  }

  return (
    <SafeAreaView style={styles.page}>
      <FollowUpTitleBar />
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <FollowUpCard>
          <H3 aria-level={2} translate="TRANSLATION.EXERCISE_PAGE.HAND_FOLLOWUP.TITLE" style={styles.heading} />
          {!selfCareUser && (
            <>
              <H5 aria-level={3} translate="TRANSLATION.EXERCISE_PAGE.HAND_FOLLOWUP.SUBTITLE" />
              <Body translate="TRANSLATION.EXERCISE_PAGE.HAND_FOLLOWUP.BODY" style={styles.body} />
              <StandardTextInput
                {...messageField}
                translatePlaceholder="TRANSLATION.EXERCISE_PAGE.HAND_FOLLOWUP.PLACEHOLDER"
                value={message}
                editable={!busy}
                onChangeText={setMessage}
              />
            </>
          )}
        </FollowUpCard>
        <StandardButton translate="TRANSLATION.EXERCISE_PAGE.MARK_AS_COMPLETE" loading={busy} onPress={finish} />
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, flexGrow: 1, justifyContent: 'space-between', gap: SpacingScale.lg, paddingBottom: SpacingScale.lg },
  heading: { textAlign: 'center', marginBottom: SpacingScale.md },
  body: { marginVertical: SpacingScale.sm },
});
