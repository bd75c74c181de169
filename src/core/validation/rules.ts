import type { TranslationKey } from '@/localisation/textKeys';

/** What a rule's test may be told. */
export interface RuleArgs {
  min?: number;
  max?: number;
  /** A date format such as "YYYY-MM-DD". */
  format?: string;
  regexp?: RegExp;
}

/** One demand on a value. The order in a rule list decides whose label the patient reads. */
export interface ValidatorRule {
  /**
   * Returns when the value passes, and throws a code such as "RequiredValidator.text" when it does not.
   * Written as a method, so that a test may name the kind of value and the arguments that it expects.
   */
  function(value: unknown, args?: RuleArgs): void;
  /** Shown when this rule is the first to fail; without it the value is invalid and nothing is said. */
  label?: TranslationKey;
  args?: RuleArgs;
}

export interface ValidationResult {
  valid: boolean;
  label?: TranslationKey;
  /** The code that the failing rule threw. */
  error?: unknown;
}

/** Runs the rules in their order up to the first that fails. */
export function validate(value: unknown, rules: readonly ValidatorRule[]): ValidationResult {
  for (const rule of rules) {
    try {
      rule.function(value, rule.args);
    } catch (error) {
      return { valid: false, label: rule.label, error };
    }
  }
  return { valid: true };
}
