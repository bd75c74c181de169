import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import linda from '@/assets/images/payments/patient-linda.svg';
import maria from '@/assets/images/payments/patient-maria.svg';
import robert from '@/assets/images/payments/patient-robert.svg';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { Caption } from '@/design-system/typography/Caption';
import { useTranslate } from '@/localisation/useTranslate';

const endorsements = [
  {
    portrait: linda,
    quote: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.0.QUOTE',
    name: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.0.NAME',
  },
  {
    portrait: robert,
    quote: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.1.QUOTE',
    name: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.1.NAME',
  },
  {
    portrait: maria,
    quote: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.2.QUOTE',
    name: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.ENDORSEMENT.2.NAME',
  },
] as const;

/** What patients say. Each card leaves the edge of the next in view. The scroll bar stays: without it a mouse could not scroll. */
export function Endorsements() {
  const translate = useTranslate();
  const width = (Math.min(useWindowDimensions().width, readingColumn.maxWidth) * 7) / 9;

  return (
    <ScrollView
      horizontal
      decelerationRate="fast"
      snapToInterval={width + SpacingScale.sm2}
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      {endorsements.map(({ portrait, quote, name }) => (
        <View key={name} style={[styles.card, { width }]}>
          <View style={styles.quote}>
            <Image source={portrait} aria-hidden style={styles.portrait} />
            <Body style={styles.words}>{`“${translate(quote)}”`}</Body>
          </View>
          <Caption translate={name} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: -DefaultScreenPadding },
  cards: { gap: SpacingScale.sm2, paddingHorizontal: DefaultScreenPadding },
  card: { justifyContent: 'space-between', gap: SpacingScale.sm, padding: SpacingScale.md, borderRadius: 12, backgroundColor: blue._10 },
  quote: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2 },
  portrait: { width: 64, height: 64 },
  words: { flex: 1 },
});
