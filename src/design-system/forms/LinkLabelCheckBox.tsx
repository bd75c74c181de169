import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { BaseCheckBox } from '../choices/BaseCheckBox';
import { TextLink } from '../content/TextLink';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';

interface LinkLabelCheckBoxProps extends Omit<ComponentProps<typeof BaseCheckBox>, 'checked' | 'useRedBorder'> {
  /** Whether the box is ticked at first; afterwards only the patient changes it. */
  selected?: boolean;
  onSelectChanged?(selected: boolean): void;
  /** Draws the box with the error border. */
  showValidation?: boolean;
  startLabel?: TranslationKey;
  linkFirstLabel?: TranslationKey;
  middleLabel?: TranslationKey;
  linkSecondLabel?: TranslationKey;
  linkThirdLabel?: TranslationKey;
  endLabel?: TranslationKey;
  onFirstLinkPressed?(): void;
  onSecondLinkPressed?(): void;
  onThirdLinkPressed?(): void;
}

interface SentencePart {
  name: string;
  label?: TranslationKey;
  isLink?: boolean;
  onPress?(): void;
}

/** A consent to tick, in a sentence with up to three links. A press on a link never ticks the box. */
export function LinkLabelCheckBox({
  selected = false,
  onSelectChanged,
  showValidation = false,
  startLabel,
  linkFirstLabel,
  middleLabel,
  linkSecondLabel,
  linkThirdLabel,
  endLabel,
  onFirstLinkPressed,
  onSecondLinkPressed,
  onThirdLinkPressed,
  style,
  ...rest
}: LinkLabelCheckBoxProps) {
  const translate = useTranslate();
  const [checked, setChecked] = useState(selected);

  const parts: SentencePart[] = [
    { name: 'start', label: startLabel },
    { name: 'first', label: linkFirstLabel, isLink: true, onPress: onFirstLinkPressed },
    { name: 'middle', label: middleLabel },
    { name: 'second', label: linkSecondLabel, isLink: true, onPress: onSecondLinkPressed },
    { name: 'middle again', label: linkThirdLabel && middleLabel },
    { name: 'third', label: linkThirdLabel, isLink: true, onPress: onThirdLinkPressed },
    { name: 'end', label: endLabel },
  ];
  const sentence = parts.flatMap(part => (part.label ? [{ ...part, text: translate(part.label) }] : []));

  function toggle() {
    setChecked(!checked);
    onSelectChanged?.(!checked);
  }

  return (
    <View style={styles.row}>
      <KeyboardDismissingPressable
        testID="linkLabelCheckbox"
        role="checkbox"
        aria-checked={checked}
        aria-label={sentence.map(({ text }) => text).join('')}
        hitSlop={12}
        onPress={toggle}
        style={styles.touchArea}
      >
        <BaseCheckBox {...rest} checked={checked} useRedBorder={showValidation} style={[!checked && styles.unticked, style]} />
      </KeyboardDismissingPressable>
      <Body color={dark_blue._70} style={styles.sentence}>
        {sentence.map(({ name, text, isLink, onPress }) =>
          isLink ? (
            <TextLink key={name} onPress={() => onPress?.()} style={styles.link}>
              {text}
            </TextLink>
          ) : (
            text
          ),
        )}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // Browsers know no touch area beyond an element's edge: the room around a small box is part of the button.
  touchArea: { minWidth: 44, minHeight: 44, padding: SpacingScale.sm2, margin: -SpacingScale.sm2 },
  unticked: { backgroundColor: Colors.white },
  link: { color: blue._100 },
  sentence: { flex: 1, marginLeft: SpacingScale.md },
});
