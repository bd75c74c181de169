import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { yellow } from '@/design-system/tokens/colors';

const values = [1, 2, 3, 4, 5];

interface StarsProps {
  rating: number | undefined;
  onRatingChanged: (rating: number) => void;
  'aria-label': string;
}

/** One to five stars. A rating can be changed, but not taken back. */
export const Stars = ({ rating = 0, onRatingChanged, 'aria-label': label }: StarsProps) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {values.map(value => (
      <Pressable
        key={value}
        role="radio"
        aria-checked={value === rating}
        aria-label={`${value}/${values.length}`}
        onPress={() => onRatingChanged(value)}
        style={styles.star}
      >
        <Star on={value <= rating} />
      </Pressable>
    ))}
  </View>
);

const Star = ({ on }: { on: boolean }) => (
  <Svg width={44} height={44} viewBox="0 0 24 24" aria-hidden>
    <Path
      d="m12 3 2.8 5.7 6.2.9-4.5 4.4 1.1 6.200L12 17.3l-5.6 2.900 1.1-6.200L3 9.600l6.200-.9Z"
      fill={on ? yellow._100 : 'none'}
      stroke={yellow._100}
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
  </Svg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: SpacingScale.lg },
  star: { flexGrow: 1, alignItems: 'center', paddingVertical: SpacingScale.xsm },
});
