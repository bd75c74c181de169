export const JointQualifier = {
  LEFT: 'LEFT',
  RIGHT: 'RIGHT',
  UNDEFINED: 'UNDEFINED',
} as const;
export type JointQualifier = (typeof JointQualifier)[keyof typeof JointQualifier];

export const JointType = {
  ELBOW: 'ELBOW',
  FOOT: 'FOOT',
  HAND: 'HAND',
  HIP: 'HIP',
  JAW: 'JAW',
  KNEE: 'KNEE',
  LOWER_BACK: 'LOWER_BACK',
  NECK: 'NECK',
  SHOULDER: 'SHOULDER',
  SPINE: 'SPINE',
} as const;
export type JointType = (typeof JointType)[keyof typeof JointType];
