import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

export type TabImage = 'today' | 'messages' | 'groups' | 'store' | 'profile';

const stroke = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const pictures: Record<TabImage, { width: number; height: number; draw: (color: string) => React.ReactNode }> = {
  today: {
    width: 24,
    height: 18,
    draw: color =>
      [2, 9, 16].map(y => (
        <G key={y}>
          <Circle cx={2} cy={y} r={2} fill={color} />
          <Rect x={7} y={y - 1.5} width={17} height={3} rx={1.5} fill={color} />
        </G>
      )),
  },
  messages: {
    width: 24,
    height: 22,
    draw: color => (
      <>
        <Path
          d="M12 0c6.6 0 12 4 12 9.2s-5.400 9.200-12 9.200c-1.300 0-2.500-.15-3.700-.45L3.600 21.300c-.5.3-1.100-.1-1-.7l.7-4.300C1.200 14.600 0 12 0 9.200 0 4 5.400 0 12 0z"
          fill={color}
        />
        {[6.5, 12, 17.5].map(x => (
          <Circle key={x} cx={x} cy={9.2} r={1.6} fill={Colors.white} />
        ))}
      </>
    ),
  },
  groups: {
    width: 26,
    height: 20,
    draw: color => (
      <>
        <Circle cx={13} cy={5} r={4} fill={color} />
        <Path
          d="M5.500 18.500c0-4.400 3.300-7.500 7.500-7.500s7.500 3.100 7.500 7.500c0 .8-.6 1.500-1.500 1.500H7c-.9 0-1.500-.7-1.500-1.500z"
          fill={color}
        />
        <Circle cx={4.5} cy={7.5} r={2.7} fill={color} />
        <Circle cx={21.5} cy={7.5} r={2.7} fill={color} />
        <Path
          d="M0 15.500c0-2.500 1.800-4.300 4.300-4.300-1 1.300-1.500 2.900-1.600 5H1c-.6 0-1-.3-1-.7zM26 15.500c0-2.500-1.800-4.300-4.300-4.300 1 1.300 1.500 2.900 1.600 5H25c.6 0 1-.3 1-.7z"
          fill={color}
        />
      </>
    ),
  },
  store: {
    width: 22,
    height: 22,
    draw: color => (
      <>
        <Path
          d="M3.200 6h15.600c.8 0 1.500.6 1.600 1.400l1.200 11.800c.1 1-.6 1.800-1.600 1.800H2c-1 0-1.700-.8-1.600-1.800L1.600 7.400C1.700 6.600 2.400 6 3.200 6z"
          fill={color}
        />
        <Path d="M7 9V5a4 4 0 0 1 8 0v4" stroke={color} {...stroke} />
        <Path d="M7 9.500c0 2 1.800 3.500 4 3.500s4-1.500 4-3.500" stroke={Colors.white} {...stroke} />
      </>
    ),
  },
  profile: {
    width: 22,
    height: 22,
    draw: color => (
      <>
        <Circle cx={11} cy={11} r={11} fill={color} />
        <Circle cx={11} cy={8.5} r={3.5} fill={Colors.white} />
        <Path d="M4.500 17.500c1-3 3.500-4.500 6.500-4.500s5.500 1.500 6.500 4.500a9.500 9.500 0 0 1-13 0z" fill={Colors.white} />
      </>
    ),
  },
};

/** The picture of a tab: strong while its screen shows, pale otherwise. */
export function BottomBarImage({ focused, image }: { focused: boolean; image: TabImage }) {
  const { width, height, draw } = pictures[image];
  return (
    <View style={styles.box}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden>
        {draw(focused ? blue._100 : dark_blue._40)}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: 24, marginTop: SpacingScale.sm, alignItems: 'center', justifyContent: 'center' } });
