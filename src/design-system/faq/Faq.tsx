import { StyleSheet, View } from 'react-native';

import { useRootActions } from '@/core/root/actions';
import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';

import { FormattedText } from '../content/FormattedText';
import { openUrl } from '../links/linking';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';

export interface FaqEntry {
  question: { translate: TranslationKey };
  answer: { translate: TranslationKey; translateParams?: TranslationParams };
}

/** Questions with their answers, below an open `PressableDropdown`. */
export function Faq({ data }: { data: readonly FaqEntry[] }) {
  const { escalateError } = useRootActions();
  return (
    <View style={styles.panel}>
      {data.map(({ question, answer }) => (
        <View key={question.translate} style={styles.entry}>
          <BodyBold translate={question.translate} />
          <FormattedText {...answer} onLinkPress={address => void openUrl(address).catch(escalateError)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: SpacingScale.md,
    padding: SpacingScale.md,
    paddingTop: SpacingScale.sm,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: blue._5,
  },
  entry: { gap: SpacingScale.xsm },
});
