import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useApi } from '@/core/server/useApi';
import { useKeptState } from '@/core/useKeptState';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Stars } from '@/design-system/choices/Stars';
import { Locked } from '@/design-system/forms/Locked';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

import { useMembership } from '../useMembership';

interface Entries {
  rating?: number;
  comment?: string;
}

/** Asks how the group was, once it has ended. */
export function GroupsEndRatingScreen({ initialRating }: { initialRating?: number }) {
  const translate = useTranslate();
  const { escalateError } = useApi();
  const { rateExperience } = useMembership();
  const [entries, setEntries, forget] = useKeptState<Entries>(`rating of group ${useUser().groups.membership?.id}`, {
    rating: initialRating,
  });
  const { rating, comment } = entries;
  const [isSending, setIsSending] = useState(false);

  async function send(given: Entries & { rating: number }) {
    setIsSending(true);
    try {
      await rateExperience(given);
      forget();
    } catch (error) {
      escalateError(error);
    }
    setIsSending(false);
  }

  return (
    <StickyFooterLayout>
      <Locked when={isSending} style={styles.content}>
        <H2 aria-level={1} translate="TRANSLATION.GROUP_LEAVE_POLL.TITLE" style={styles.text} />
        <Stars
          aria-label={translate('TRANSLATION.GROUP_LEAVE_POLL.TITLE')}
          rating={rating}
          onRatingChanged={stars => setEntries({ ...entries, rating: stars })}
        />
        {rating !== undefined && (
          <>
            <H4 aria-level={2} translate="TRANSLATION.GROUP_LEAVE_POLL.PROMPT" style={styles.text} />
            <StandardTextInput
              translatePlaceholder="TRANSLATION.GROUP_LEAVE_POLL.PLACEHOLDER"
              value={comment}
              onChangeText={text => setEntries({ ...entries, comment: text })}
              multiline
              numberOfLines={3}
              textAlignVertical="top"
              style={styles.comment}
            />
            <CTAButton translationKey="TRANSLATION.GROUP_LEAVE_POLL.PRIMARY" onPress={() => send({ rating, comment })} />
          </>
        )}
      </Locked>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.xxl },
  text: { textAlign: 'center' },
  comment: { minHeight: 90 },
});
