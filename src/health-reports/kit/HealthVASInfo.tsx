import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyLong } from '@/design-system/typography/BodyLong';

import { EQ5DCopyrightNotice } from './EQ5DCopyrightNotice';
import { Footer } from './Footer';
import { QuestionContainer } from './QuestionContainer';

const lines = [
  'TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.INFO.1',
  'TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.INFO.2',
  'TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.INFO.3',
] as const;

/** Explains the scale of today's health before the step that shows it. */
export const HealthVASInfo = ({ onNext }: { onNext: (valid: boolean) => unknown }) => (
  <>
    <QuestionContainer>
      {lines.map(line => (
        <View key={line} style={styles.line}>
          <BodyLong>• </BodyLong>
          <BodyLong translate={line} style={styles.text} />
        </View>
      ))}
      <EQ5DCopyrightNotice />
    </QuestionContainer>
    <Footer isValid onNext={onNext} />
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginBottom: SpacingScale.sm },
  text: { flex: 1 },
});
