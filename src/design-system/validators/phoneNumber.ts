import type { ValidatorRule } from '@/core/validation/rules';

import { CharacterCountValidator } from './CharacterCountValidator';
import { NumberValidator } from './NumberValidator';
import { RequiredValidator } from './RequiredValidator';

/**
 * A phone number as it is sent: without the blanks, hyphens, brackets and full stops that people write, and without the invisible
 * marks that come with a copied number. "(0)" stays for the field's rules to refuse: in "+46 (0)70" that digit is not dialled.
 */
export const withoutSeparators = (text: string) => text.replace(/(\(0\))|[\s\p{Pd}\p{Cf}()[\].]/gu, '$1');

/** The same rules, for a number as it is sent. */
export const ignoringSeparators = (rules: readonly ValidatorRule[]): readonly ValidatorRule[] =>
  rules.map(rule => ({
    ...rule,
    function: (value, args) => rule.function(typeof value === 'string' ? withoutSeparators(value) : value, args),
  }));

export const phoneNumberRules = ignoringSeparators([
  { function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' },
  { function: CharacterCountValidator.validate, args: { max: 14 }, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
  { function: NumberValidator.isNumeric, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
]);
