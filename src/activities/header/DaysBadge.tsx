import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { blue, Colors, red } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';

/** The clock and the words of a badge that counts days. */
export const DaysBadgeContent = ({ urgent, label }: { urgent: boolean; label: string }) => (
  <>
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Circle cx={12} cy={12} r={12} fill={urgent ? red._30 : blue._30} />
      <Path d="M12 6v6.500l4 2.500" fill="none" stroke={Colors.white} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
    <Caption color={Colors.white} uppercase>
      {label}
    </Caption>
  </>
);

export const badge = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingScale.sm,
    minHeight: 32,
    paddingLeft: SpacingScale.xsm,
    paddingRight: SpacingScale.sm2,
    borderRadius: 6,
    backgroundColor: Colors.strongBlue,
  },
  pressed: { backgroundColor: Colors.strongBluePressed },
  urgent: { backgroundColor: Colors.strongRed },
  urgentPressed: { backgroundColor: Colors.strongRedPressed },
  raised: { minWidth: 138, ...Shadows.button },
});
