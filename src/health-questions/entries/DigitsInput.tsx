import { StyleSheet } from 'react-native';

import { BaseTextInput, type BaseTextInputProps } from '@/design-system/inputs/BaseTextInput';
import { Colors } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

interface DigitsInputProps extends Omit<BaseTextInputProps, 'style' | 'children'> {
  unit: string;
  width: number;
}

/** A few large digits with their unit. */
export const DigitsInput = ({ unit, width, ...rest }: DigitsInputProps) => (
  <BaseTextInput
    variant={TypographyType.H2}
    keyboardType="numeric"
    allowFontScaling={false}
    textAlign="left"
    {...rest}
    style={[styles.box, { width }]}
  >
    <Body color={Colors.secondary} allowFontScaling={false}>
      {unit.toLowerCase()}
    </Body>
  </BaseTextInput>
);

const styles = StyleSheet.create({ box: { minHeight: 64, alignSelf: 'center' } });
