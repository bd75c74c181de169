/** The fingers as answers about the hand name them. */
export const Fingers = {
  THUMB: 'thumb',
  INDEX_FINGER: 'index',
  MIDDLE_FINGER: 'middle',
  RING_FINGER: 'ring',
  LITTLE_FINGER: 'little',
} as const;
export type Fingers = (typeof Fingers)[keyof typeof Fingers];

/** The joints of a finger by their anatomical abbreviations. Thumb and fingers share the knuckle. */
export const FingerInnerJoints = {
  THUMB_END_JOINT: 'ip',
  KNUCKLE_JOINT: 'mcp',
  THUMB_BASE: 'cmc',
  END_JOINT: 'dip',
  MIDDLE_JOINT: 'pip',
} as const;
export type FingerInnerJoints = (typeof FingerInnerJoints)[keyof typeof FingerInnerJoints];
