import { StyleSheet, View } from 'react-native';

import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { reportError } from '@/core/telemetry/trace';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { useTranslate } from '@/localisation/useTranslate';
import { showAlert } from '@/platform/alert';
import { clipboard } from '@/platform/clipboard';

import type { FormQuestion } from './questionForm';

export type ListedQuestion = Pick<FormQuestion, 'name' | 'label'>;

const listing = (questions: readonly ListedQuestion[]) =>
  questions.map(({ name, label }) => `json-key:${name}\nphrase-key: ${label}\n\n`).join('');

/** Tells developers under which keys the questions of a card are stored and worded. */
export function FormKeys({ questions = [] }: { questions?: readonly ListedQuestion[] }) {
  const isShown = useShowDeveloperTools();
  const translate = useTranslate();
  if (!isShown || questions.length === 0) return null;

  function show() {
    const keys = listing(questions);
    const copy = () => void clipboard.copy(keys).catch((error: unknown) => reportError(error, 'warn'));
    showAlert('Keys', keys, [{ text: 'Copy text', style: 'cancel', onPress: copy }, { text: translate('TRANSLATION.OK') }]);
  }

  return (
    <View testID="formKeysContainer" style={styles.corner}>
      <KeyboardDismissingPressable testID="formKeysPressable" aria-label="Keys" onPress={show} style={styles.button}>
        <Glyph name="information" size={28} />
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 1, bottom: 1, zIndex: 1 },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
