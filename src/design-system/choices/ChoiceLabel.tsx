import type { StyleProp, TextStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { dark_blue } from '../tokens/colors';
import { Body } from '../typography/Body';

export interface Labelled {
  /** Wins over `translatedLabel`, which is a text in the patient's language already. */
  label?: TranslationKey;
  translatedLabel?: string;
}

interface ChoiceLabelProps extends Labelled {
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function ChoiceLabel({ label, translatedLabel, style, testID }: ChoiceLabelProps) {
  if (!label && !translatedLabel) return null;
  return (
    <Body color={dark_blue._70} translate={label} testID={testID} style={style}>
      {translatedLabel}
    </Body>
  );
}
