import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue, yellow } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';

const values = [1, 2, 3, 4, 5];
export const mostStars = values.length;

interface StarsProps {
  rating: number | undefined;
  onRatingChanged: (rating: number) => void;
  'aria-label': string | undefined;
}

/** One to five stars. A rating can be changed, but not taken back. */
export const Stars = ({ rating = 0, onRatingChanged, 'aria-label': label }: StarsProps) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {values.map(value => (
      <KeyboardDismissingPressable
        key={value}
        role="radio"
        aria-checked={value === rating}
        aria-label={`${value}/${mostStars}`}
        testID={`pressableRatingButton-${value}`}
        onPress={() => onRatingChanged(value)}
        style={styles.star}
      >
        <Star on={value <= rating} testID={`ratingButton-${value}`} />
      </KeyboardDismissingPressable>
    ))}
  </View>
);

const Star = ({ on, testID }: { on: boolean; testID: string }) => (
  <Svg width={44} height={44} viewBox="0 0 24 24" aria-hidden testID={testID}>
    <Path
      d="m12 3 2.8 5.7 6.2.9-4.5 4.4 1.1 6.2-5.6-2.9-5.6 2.9 1.1-6.2L3 9.6l6.2-.9Z"
      fill={on ? yellow._100 : blue._10}
      stroke={on ? yellow._100 : blue._40}
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
  </Svg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: SpacingScale.lg },
  star: { flexGrow: 1, alignItems: 'center', paddingVertical: SpacingScale.xsm },
});
