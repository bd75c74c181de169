import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';
import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { useFollow } from '../forms/useFollow';
import { StandardValidation } from '../inputs/StandardValidation';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Subtitle } from '../typography/Subtitle';
import { useReportedValidity, type ValidityReports } from './useReportedValidity';

interface PainScaleProps extends ValidityReports {
  /** The question. */
  'aria-label': string | undefined;
  minText?: TranslationKey;
  maxText?: TranslationKey;
  /** For scales on which the low end is the bad one. */
  redTextLeft?: boolean;
  /** The level that the form holds; the scale follows it. */
  selected?: number;
  painValueSelected: (level: number) => void;
  validators?: readonly ValidatorRule[];
  testID?: string;
}

const levels = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const noRules: readonly ValidatorRule[] = [];

/** A level from 0 to 10, by a press on its number. */
export function PainScale({
  'aria-label': question,
  minText,
  maxText,
  redTextLeft = false,
  selected,
  painValueSelected,
  validators = noRules,
  testID,
  ...reports
}: PainScaleProps) {
  const [level, setLevel, { valid, label }] = useValidatedValue(selected, validators);
  const errorShown = useReportedValidity(valid, reports);
  const scale = useId();
  useFollow(selected, setLevel);

  function choose(next: number) {
    setLevel(next);
    painValueSelected(next);
  }

  const [good, bad] = [Colors.strongGreen, Colors.strongRed];
  return (
    <StandardValidation
      validationError={label}
      validationVisible={errorShown}
      validationIconVisible
      style={errorShown && styles.roomForMessage}
    >
      <View style={styles.ends}>
        <Subtitle translate={minText} color={redTextLeft ? bad : good} style={styles.end} />
        <Subtitle translate={maxText} color={redTextLeft ? good : bad} style={[styles.end, styles.highEnd]} />
      </View>
      <View role="radiogroup" aria-label={question} testID={testID} style={styles.cells}>
        {levels.map(each => {
          const filled = level !== undefined && each <= level;
          return (
            <KeyboardDismissingPressable
              key={each}
              partOf={scale} // the numbers are small, and patients correct a slip at once
              role="radio"
              aria-checked={each === level}
              testID={`painScale-${each}`}
              onPress={() => choose(each)}
              style={[styles.cell, filled && styles.filled, each === 0 && styles.first, each === 10 && styles.last]}
            >
              <Subtitle allowFontScaling={false} color={filled ? Colors.white : Colors.secondary}>
                {each}
              </Subtitle>
            </KeyboardDismissingPressable>
          );
        })}
      </View>
    </StandardValidation>
  );
}

const rounding = 10;

const styles = StyleSheet.create({
  roomForMessage: { paddingBottom: 25 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: SpacingScale.md, marginBottom: 10 },
  end: { flexShrink: 1 },
  highEnd: { textAlign: 'right' },
  cells: { flexDirection: 'row' },
  cell: {
    flex: 1,
    height: 37,
    marginLeft: -1, // neighbours share a line
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: dark_blue._30,
    backgroundColor: blue._5,
  },
  filled: { backgroundColor: blue._100 },
  first: { marginLeft: 0, borderTopLeftRadius: rounding, borderBottomLeftRadius: rounding },
  last: { borderTopRightRadius: rounding, borderBottomRightRadius: rounding },
});
