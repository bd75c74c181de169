import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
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

const unfolding = LayoutAnimation.create(250, 'easeInEaseOut', 'scaleY');

/** Asks how the group was, once it has ended. */
export function GroupsEndRatingScreen({ initialRating }: { initialRating?: number }) {
  const translate = useTranslate();
  const { escalateError } = useApi();
  const { rateExperience } = useMembership();
  const [entries, setEntries, forget] = useKeptState<Entries>(`rating of group ${useUser().groups.membership?.id}`, {
    rating: initialRating,
  });
  const { rating, comment } = entries;
  const { setScrollRef, ScrollTargetView, scrollTo } = useScrollTracker();
  const [isSending, setIsSending] = useState(false);

  function rate(stars: number) {
    LayoutAnimation.configureNext(unfolding);
    setEntries({ ...entries, rating: stars });
  }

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
    <StickyFooterLayout ref={setScrollRef}>
      <Locked when={isSending} style={styles.content}>
        <H2 aria-level={1} translate="TRANSLATION.GROUP_LEAVE_POLL.TITLE" style={styles.text} />
        <Stars aria-label={translate('TRANSLATION.GROUP_LEAVE_POLL.TITLE')} rating={rating} onRatingChanged={rate} />
        {rating !== undefined && (
          <ScrollTargetView id="comment" style={styles.comment}>
            <H4 aria-level={2} translate="TRANSLATION.GROUP_LEAVE_POLL.PROMPT" style={styles.text} />
            <StandardTextInput
              translatePlaceholder="TRANSLATION.GROUP_LEAVE_POLL.PLACEHOLDER"
              value={comment}
              onChangeText={text => setEntries({ ...entries, comment: text })}
              onFocus={() => scrollTo('comment')}
              multiline
              numberOfLines={3}
              textAlignVertical="top"
              style={styles.field}
            />
            <CTAButton translationKey="TRANSLATION.GROUP_LEAVE_POLL.PRIMARY" onPress={() => send({ rating, comment })} />
          </ScrollTargetView>
        )}
      </Locked>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.xxl },
  text: { textAlign: 'center' },
  comment: { gap: SpacingScale.md },
  field: { minHeight: 90 },
});
