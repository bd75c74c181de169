import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import type { LinkedHealthQuestionOption, LinkedOptionsHealthQuestionData } from '@/core/health-questions/questions';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { FormDivider } from '@/design-system/forms/FormDivider';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import { useTranslate } from '@/localisation/useTranslate';

import { NextButton } from '../parts/NextButton';
import { QuestionNote } from '../parts/QuestionNote';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';

/** A ticked option of one side, such as "left_thumb", with the parts ticked below it. */
interface Ticked {
  key: string;
  parts: readonly string[];
}

const partNeeded = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.SPECIFIC_JOINT' }] as const;

/** Options with parts of their own, each side for itself: the fingers with their joints. */
export function LinkedOptionsHealthQuestion({ data, onNext }: QuestionViewProps<LinkedOptionsHealthQuestionData>) {
  const [ticked, setTicked] = useEntry<readonly Ticked[]>(data.tag, []);
  const [wasRefused, setWasRefused] = useState(false);
  const isAnswered = ticked.length > 0 && ticked.every(({ parts }) => parts.length > 0);

  const without = (key: string) => ticked.filter(other => other.key !== key);
  const tick = (key: string, parts: readonly string[]) => setTicked([...without(key), { key, parts }]);

  function goOn() {
    if (!isAnswered) return setWasRefused(true);
    storeAnswer(
      data.tag,
      ticked.flatMap(({ key, parts }) => parts.map(part => `${key}_${part}`)),
    );
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <QuestionNote text={data.subTitle} />
      {/* The message is repeated right above the button: the finger that lacks a joint may be out of view. */}
      <StandardValidation
        validationError={ticked.length > 0 ? 'TRANSLATION.INPUT_VALIDATOR.SPECIFIC_JOINT' : 'TRANSLATION.INPUT_VALIDATOR.ALTERNATIVE'}
        validationVisible={wasRefused && !isAnswered}
        validationIconVisible
        style={styles.sides}
      >
        {data.categories.map((name, index) => (
          <View key={name} role="group" aria-label={name} testID={name}>
            {index > 0 && <FormDivider />}
            <H5 aria-level={2}>{`${name}:`}</H5>
            {data.options.map(option => {
              const key = `${index === 0 ? 'left' : 'right'}_${option.id}`;
              return (
                <OptionWithParts
                  key={key}
                  option={option}
                  parts={ticked.find(other => other.key === key)?.parts}
                  wasRefused={wasRefused}
                  onTick={checked => (checked ? tick(key, []) : setTicked(without(key)))}
                  onParts={parts => tick(key, parts)}
                />
              );
            })}
          </View>
        ))}
      </StandardValidation>
      <NextButton isAnswered={isAnswered} onPress={goOn} />
    </>
  );
}

interface OptionWithPartsProps {
  option: LinkedHealthQuestionOption;
  /** Those ticked; undefined while the option itself is not. */
  parts: readonly string[] | undefined;
  wasRefused: boolean;
  onTick: (checked: boolean) => void;
  onParts: (parts: readonly string[]) => void;
}

function OptionWithParts({ option, parts, wasRefused, onTick, onParts }: OptionWithPartsProps) {
  const translate = useTranslate();
  return (
    <View testID={option.id}>
      <StandardCheckBox label={option.translationKey} selected={parts !== undefined} onSelectChanged={onTick} />
      {parts && (
        <View role="group" aria-label={translate(option.translationKey)} style={styles.parts}>
          <StandardCheckBoxGroup
            options={option.linkedOptions}
            selected={parts}
            onSelected={onParts}
            validators={partNeeded}
            validationVisible={wasRefused}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { paddingBottom: SpacingScale.lg },
  parts: { marginLeft: SpacingScale.xxl },
});
