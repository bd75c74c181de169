import type { ReactionType } from '../post';

export interface Picker {
  /** "closing" lasts until the pictures have disappeared. Only then does the choice take effect. */
  phase: 'closed' | 'open' | 'closing';
  /** The finger is among the reactions. */
  isChoosing: boolean;
  chosen?: ReactionType;
}
export const closedPicker: Picker = { phase: 'closed', isChoosing: false };

/** "slide" tells how far the finger is from where it held the button, to the right and downwards. */
export type PickerStep = 'open' | 'release' | 'cancel' | 'end' | { slide: { dx: number; dy: number } };

const highest = -100;
const lowest = -20;

/** Undefined beside the reactions, and in the gaps between them, where the last one stays chosen. */
function reactionAt(dx: number): ReactionType | undefined {
  if (dx >= 0 && dx < 80) return 'like';
  if (dx >= 82 && dx < 160) return 'celebration';
  return dx >= 160 && dx < 240 ? 'hug' : undefined;
}

/** The picker opens by a long press. The finger then slides up onto a reaction, and lifts. */
export function movePicker(picker: Picker, step: PickerStep): Picker {
  if (step === 'open') return { phase: 'open', isChoosing: false };
  if (step === 'end') return closedPicker;
  if (picker.phase !== 'open') return picker;
  if (step === 'cancel') return { phase: 'closing', isChoosing: false };
  if (step === 'release') return { phase: 'closing', isChoosing: false, chosen: picker.chosen };

  const { dx, dy } = step.slide;
  const isChoosing = dy < lowest && dy > highest;
  const chosen = isChoosing ? (reactionAt(dx) ?? picker.chosen) : undefined;
  return isChoosing === picker.isChoosing && chosen === picker.chosen ? picker : { ...picker, isChoosing, chosen };
}
