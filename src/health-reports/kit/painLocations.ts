import type { ValidatorRule } from '@/core/validation/rules';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import type { TranslationKey } from '@/localisation/textKeys';

/** A side is there only for joints that have two. Both sides are two records. */
export type PainLocation = { location: string; lateral_location?: string };

export interface LocationOption {
  value: string;
  label: TranslationKey;
  hasSides?: boolean;
}

export const locationOptions: readonly LocationOption[] = [
  { value: 'neck', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NECK' },
  { value: 'upper_back', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.UPPER_BACK' },
  { value: 'lower_back', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.LOWER_BACK' },
  { value: 'jaw', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.JAW', hasSides: true },
  { value: 'shoulder', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.SHOULDER', hasSides: true },
  { value: 'elbow', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.ELBOW', hasSides: true },
  { value: 'hand', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HAND', hasSides: true },
  { value: 'hip', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HIP', hasSides: true },
  { value: 'knee', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.KNEE', hasSides: true },
  { value: 'foot', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.FOOT', hasSides: true },
];
export const noLocation: LocationOption = { value: 'none', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NONE' };

const isLocation = (item: unknown): item is PainLocation => typeof item === 'object' && item !== null && 'location' in item;
export const readLocations = (answer: unknown): PainLocation[] => (Array.isArray(answer) ? answer.filter(isLocation) : []);

const lacksSide = ({ location, lateral_location: side }: PainLocation) =>
  !side && locationOptions.some(({ value, hasSides }) => hasSides && value === location);

export const painLocationRules: readonly ValidatorRule[] = [
  { function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.ALTERNATIVE' },
  {
    // Its message stands below the location's own boxes.
    function(value) {
      if (readLocations(value).some(lacksSide)) throw 'painLocations.side';
    },
  },
];

/** Sets the ticked sides of a location, or unticks it when `sides` is missing. The location that was changed last comes last. */
export function changeLocation(locations: readonly PainLocation[], location: string, sides?: readonly string[]): PainLocation[] {
  const others = locations.filter(each => each.location !== location);
  if (!sides) return others;
  return [...others, ...(sides.length > 0 ? sides.map(side => ({ location, lateral_location: side })) : [{ location }])];
}

/** A location without its side is not stored until it has one, or until another location changes. */
export const isKeptBack = (locations: readonly PainLocation[], changed: string): boolean =>
  locations.some(each => each.location === changed && lacksSide(each));
