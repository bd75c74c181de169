import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CardScreen } from '@/platform/cards';
import { takeFocus } from '@/platform/focus';

import { CTAButton } from '../buttons/CTAButton';
import { Locked } from '../forms/Locked';
import { Card } from '../layout/Card';
import { KeyboardAwareScrollView } from '../layout/KeyboardAwareScrollView';
import { SafeAreaView } from '../layout/SafeAreaView';
import { blue } from '../tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { H5 } from '../typography/H5';
import { StripeCreditCardField } from './StripeCreditCardField';

interface NewCardFormProps {
  /** Saves the card in the field. */
  onSave: () => Promise<unknown>;
  isSaving: boolean;
}

/** Takes another card in place of the saved one. Fills a screen below its header. */
export function NewCardForm({ onSave, isSaving }: NewCardFormProps) {
  const [isComplete, setComplete] = useState(false);
  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
        <KeyboardAwareScrollView contentContainerStyle={styles.content}>
          <Card style={styles.card}>
            <H5 ref={takeFocus} translate="TRANSLATION.CHANGE_CC.HEADER" />
            <Locked when={isSaving}>
              <StripeCreditCardField setCreditCardDetails={({ complete }) => setComplete(complete)} style={styles.field} />
            </Locked>
            <CTAButton
              translationKey="TRANSLATION.CHANGE_PASSWORD_SCREEN.SEND"
              disabled={!isComplete}
              onPress={onSave}
              style={styles.button}
            />
          </Card>
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { padding: DefaultScreenPadding },
  card: { ...readingColumn, paddingHorizontal: SpacingScale.sm2 },
  field: { marginBottom: SpacingScale.md },
  button: { alignSelf: 'center' },
});
