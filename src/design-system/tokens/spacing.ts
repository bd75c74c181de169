/** The steps, in points, of all paddings, margins and gaps. */
export const SpacingScale = {
  xxsm: 2,
  xsm: 4,
  sm: 8,
  sm2: 12,
  md: 16,
  md2: 20,
  lg: 24,
  lg2: 28,
  xl: 32,
  xxl: 40,
  xxxl: 48,
} as const;

export const DefaultScreenPadding = SpacingScale.md;

export default SpacingScale;
