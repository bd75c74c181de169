import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { blue, Colors, red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';

interface AlertBoxProps {
  /** "NORMAL" is a note; anything else is a warning. */
  type?: string;
  children?: ReactNode;
}

const information = (
  <>
    <Circle cx={11} cy={11} r={10} fill={blue._100} />
    <Path d="M11 10.5v5M11 6.600v.1" stroke={Colors.white} strokeWidth={2.2} strokeLinecap="round" />
  </>
);

const warning = (
  <>
    <Path d="M9 2.600a2.3 2.3 0 0 1 4 0l7.5 13.400a2.3 2.3 0 0 1-2 3.500h-15a2.3 2.3 0 0 1-2-3.500Z" fill={red._100} />
    <Path d="M11 7.500v5M11 16v.1" stroke={Colors.white} strokeWidth={2.2} strokeLinecap="round" />
  </>
);

/** A tinted box with a note or a warning. */
export function AlertBox({ type = 'NORMAL', children }: AlertBoxProps) {
  const normal = type === 'NORMAL';
  return (
    <View style={[styles.box, { backgroundColor: normal ? blue._30 : red._30 }]}>
      <Svg width={22} height={22} viewBox="0 0 22 22" aria-hidden>
        {normal ? information : warning}
      </Svg>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    minHeight: 40,
    borderRadius: 12,
    padding: SpacingScale.md,
    marginHorizontal: SpacingScale.md,
    marginBottom: SpacingScale.md,
  },
  content: { flex: 1, marginLeft: SpacingScale.sm2 },
});
