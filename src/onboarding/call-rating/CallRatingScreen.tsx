import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TopRoutes } from '@/core/navigation/routes';
import { useClosing } from '@/core/navigation/useClosing';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Stars } from '@/design-system/choices/Stars';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

const events = AnalyticEvents.DROPIN_CALL.RATING;

interface Entries {
  rating?: number;
  comment: string;
}

/** Asks how the first call was. `onDone` hears that the patient has answered, or closed the question. */
export default function CallRatingScreen({ route }: NativeStackScreenProps<TopRoutes, 'CallRating'>) {
  const pop = usePopOwnRoute();
  const translate = useTranslate();
  const [entries, setEntries, forget] = useKeptState<Entries>('rating of the first call', { comment: '' });
  const { rating, comment } = entries;
  const [isSent, setIsSent] = useState(false);
  useClosing(() => route.params?.onDone());

  function send() {
    analytics.track(events.SUBMIT, { ...(rating && { rating }), ...(comment && { comment }) });
    forget();
    route.params?.onDone();
    setIsSent(true);
  }

  function finish() {
    analytics.track(events.DONE);
    pop();
  }

  return (
    <StickyFooterLayout>
      {isSent ? (
        <View role="status" style={styles.content}>
          <H2 aria-level={1} translate="TRANSLATION.DROPIN.RATING.THANKS.HEADER" style={styles.text} />
          <Body translate="TRANSLATION.DROPIN.RATING.THANKS.BODY" style={styles.text} />
          <CTAButton translationKey="TRANSLATION.DROPIN.RATING.THANKS.CTA" onPress={finish} />
        </View>
      ) : (
        <View style={styles.content}>
          <H2 aria-level={1} translate="TRANSLATION.DROPIN.RATING.HEADER" style={styles.text} />
          <Stars
            aria-label={translate('TRANSLATION.DROPIN.RATING.HEADER')}
            rating={rating}
            onRatingChanged={stars => setEntries({ ...entries, rating: stars })}
          />
          <H4 aria-level={2} translate="TRANSLATION.DROPIN.RATING.BODY" style={styles.text} />
          <StandardTextInput
            translatePlaceholder="TRANSLATION.DROPIN.RATING.PLACEHOLDER"
            value={comment}
            onChangeText={text => setEntries({ ...entries, comment: text })}
            multiline
            numberOfLines={3}
            textAlignVertical="top"
            style={styles.comment}
          />
          <CTAButton translationKey="TRANSLATION.DROPIN.RATING.SEND" disabled={!rating && comment === ''} onPress={send} />
        </View>
      )}
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  text: { textAlign: 'center' },
  comment: { minHeight: 70 },
});
