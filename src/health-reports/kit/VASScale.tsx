import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';

import { VASKnob } from './VASKnob';

interface VASScaleProps {
  selected?: number;
  onUpdateSelection: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

const width = 42;
/** Above the first line and below the last. */
const margin = 20;

const lengthOf = (line: number) => (line % 10 === 0 ? width : line % 5 === 0 ? 25 : 20);

const lines = (height: number) =>
  Array.from({ length: 101 }, (_, line) => {
    const y = margin + (line / 100) * (height - 2 * margin);
    return `M${(width - lengthOf(line)) / 2} ${y}h${lengthOf(line)}`;
  }).join('');

/** A ruler from the best health at the top to the worst, with a knob to drag along it. */
export function VASScale({ selected, onUpdateSelection, style }: VASScaleProps) {
  const [height, setHeight] = useState(0);

  return (
    <View testID="vasScale" style={[styles.scale, style]}>
      <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.LEGEND.MAX" style={styles.caption} />
      <View style={styles.row}>
        <View style={styles.side} />
        <View testID="dashContainer" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.ruler}>
          {height > 0 && (
            <>
              <Svg width={width} height={height} aria-hidden style={StyleSheet.absoluteFill}>
                <Path d={lines(height)} stroke={Colors.black} strokeWidth={1} />
              </Svg>
              <VASKnob testID="vasKnob" minY={margin} maxY={height - margin} selected={selected} onMove={onUpdateSelection} />
            </>
          )}
        </View>
        <View style={[styles.side, styles.legend]}>
          {[100, 50, 0].map(value => (
            <Body key={value}>{value}</Body>
          ))}
        </View>
      </View>
      <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.LEGEND.MIN" style={styles.caption} />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { flexGrow: 1 },
  caption: { textAlign: 'center' },
  row: { flexGrow: 1, minHeight: 300, flexDirection: 'row' },
  side: { flex: 1 },
  ruler: { width },
  legend: { justifyContent: 'space-between', paddingVertical: 8, paddingLeft: 20 },
});
