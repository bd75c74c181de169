import type { Market } from '../config/markets';
import { Tag } from './tag';

/** Where the questions about an already chosen joint begin; nothing where that is MOST_PAINFUL_JOINT. */
export function getInitialTag(market: Market, joint: string): Tag | undefined {
  if (joint === 'lower_back') return market === 'SE' ? Tag.DURATION_OF_PAIN : Tag.FREQUENCY_OF_PAIN;
  if (joint === 'neck') return Tag.FREQUENCY_OF_PAIN;
  if (joint === 'hand') return Tag.HAND_SPECIFIC_FINGER_JOINT;
  return undefined;
}
