import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';
import { VectorAnimation } from '@/platform/vectorAnimation';

import { blue, Colors, dark_blue } from '../tokens/colors';
import { spinnerRecord } from './spinnerRecord';

const sides = { small: 20, medium: 29, large: 58 } as const;
const looks = {
  light: { arc: spinnerRecord(Colors.white), track: dark_blue._70 },
  default: { arc: spinnerRecord(blue._100), track: blue._20 },
} as const;

interface ActivityIndicatorProps {
  size?: keyof typeof sides;
  variant?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Says that something is under way. The ring shows at once, the arc on it as soon as the animation has been fetched. */
export function ActivityIndicator({ size = 'small', variant = 'default', style, testID }: ActivityIndicatorProps) {
  const translate = useTranslate();
  const side = sides[size];
  const { arc, track } = looks[variant];

  return (
    <View accessible role="progressbar" aria-label={translate('TRANSLATION.PLEASE_WAIT')} testID={testID} style={[styles.container, style]}>
      <View style={{ width: side, height: side }}>
        <View style={[styles.track, { borderColor: track, margin: side * 0.017, borderWidth: side * 0.104, borderRadius: side }]} />
        <VectorAnimation source={arc} loop style={{ width: side, height: side }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  track: { ...StyleSheet.absoluteFill },
});
