import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

import { Colors, dark_blue, green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { TypographyStyles, TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { chartOf, smoothLine } from './chart';
import type { ReportPoint } from './reports';

export interface ChartLook {
  unit: 'PAIN' | 'FUNCTIONALITY';
  unitColor: string;
  backgroundColor: string;
  /** The steps of the scale, as long as nothing lies above it. */
  values: readonly number[];
}

const startColor = dark_blue._70;
const goalColor = green._80;
const legends = { PAIN: 'TRANSLATION.CHART.PAIN_LEGEND', FUNCTIONALITY: 'TRANSLATION.CHART.FUNCTIONALITY_LEGEND' } as const;

const height = 280;
/** Room for the labels at the left and below, and for markers that stand at the edge. */
const edge = { top: 16, right: 16, bottom: 36, left: 36 };
const { fontSize, fontFamily, letterSpacing } = TypographyStyles[TypographyType.SUBTITLE1];
/** By how much the system's text size may enlarge the figures, before they touch each other. */
const largestScale = 1.4;

/** Figures in the chart follow the system's text size no further than there is room. */
function useFigures() {
  const scale = Math.min(useWindowDimensions().fontScale, largestScale);
  const size = fontSize * scale;
  /** `toBaseline` leads from the middle of a figure to the line that it stands on. */
  return { scale, toBaseline: size * 0.35, font: { fontSize: size, fontFamily, letterSpacing } };
}

/** A dot with its value. */
function Marker({ x, y, value, color, size = 12 }: ReportPoint & { value: number; color: string; size?: number }) {
  const { scale, toBaseline, font } = useFigures();
  return (
    <>
      <Circle cx={x} cy={y} r={size * scale} fill={color} />
      <Text {...font} x={x} y={y + toBaseline} fill={color === startColor ? Colors.white : dark_blue._100} textAnchor="middle">
        {value}
      </Text>
    </>
  );
}

interface LegendEntry {
  translate?: TranslationKey;
  color?: string;
}

const ChartLegend = ({ entries }: { entries: LegendEntry[] }) => (
  <View style={styles.legend}>
    {entries.map(({ translate, color }, index) => (
      <View key={index} style={styles.entry}>
        <View style={[styles.symbol, { backgroundColor: color }]} />
        <Subtitle translate={translate} color={dark_blue._70} />
      </View>
    ))}
  </View>
);

interface ProgressChartProps extends ChartLook {
  points: readonly [ReportPoint, ...ReportPoint[]];
  goal: number | null;
}

/** The weekly reports as a line, on their way to the goal. */
export function ProgressChart({ points, goal, unit, unitColor, backgroundColor, values: fixedValues }: ProgressChartProps) {
  const translate = useTranslate();
  const { toBaseline, font } = useFigures();
  const window = useWindowDimensions();
  const width = Math.min(window.width, readingColumn.maxWidth) - 4 * SpacingScale.md;

  const { series, lastWeek, weeks, values } = chartOf(points, goal, fixedValues);
  const highest = values.at(-1) ?? 0;
  const right = width - edge.right;
  const bottom = height - edge.bottom;
  const x = (week: number) => edge.left + (week / lastWeek) * (right - edge.left);
  const y = (value: number) => bottom - (value / highest) * (bottom - edge.top);

  const drawn = series.map(point => ({ x: x(point.x), y: y(point.y) }));
  const line = smoothLine(drawn);
  const start = points[0].y;
  const present = points.length > 1 ? points.at(-1)?.y : undefined;
  const [from, to] = [drawn[0], drawn.at(-1)];
  /** A marker at the edge says its value itself. */
  const besideMarker = [goal, series[0]?.x === 0 && start];
  const weekWord = translate(points.length > 5 ? 'TRANSLATION.CHART.W' : 'TRANSLATION.CHART.WEEK');

  const told = [
    `${translate('TRANSLATION.CHART.START_LEGEND')} ${start}`,
    present !== undefined && `${translate(legends[unit])} ${present}`,
    goal !== null && `${translate('TRANSLATION.CHART.GOAL_LEGEND')} ${goal}`,
  ];

  return (
    <View accessible role="img" aria-label={told.filter(Boolean).join(', ')}>
      <ChartLegend
        entries={[
          { translate: legends[unit], color: unitColor },
          { translate: 'TRANSLATION.CHART.START_LEGEND', color: startColor },
          goal === null ? {} : { translate: 'TRANSLATION.CHART.GOAL_LEGEND', color: goalColor },
        ]}
      />
      <Svg width="100%" height={height} viewBox={`0 0 ${width} ${height}`} fill="none" aria-hidden>
        <Defs>
          <LinearGradient id={`below-${unit}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={backgroundColor} />
            <Stop offset="1" stopColor={Colors.white} />
          </LinearGradient>
          <ClipPath id={`plot-${unit}`}>
            <Rect x={0} y={edge.top - 6} width={width} height={bottom - edge.top + 12} />
          </ClipPath>
        </Defs>
        {from && to && <Path d={`${line}L${to.x} ${bottom}L${from.x} ${bottom}Z`} fill={`url(#below-${unit})`} />}
        {weeks.map((week, index) => (
          <Text key={week} {...font} x={x(week)} y={bottom + 16 + 2 * toBaseline} fill={Colors.secondary} textAnchor="middle">
            {index === 0 ? weekWord : week}
          </Text>
        ))}
        {values.map(value => (
          <G key={value}>
            <Path d={`M${edge.left} ${y(value)}H${right}`} stroke={dark_blue._20} strokeDasharray="2" />
            {!besideMarker.includes(value) && (
              <Text {...font} x={edge.left - 12} y={y(value) + toBaseline} fill={Colors.secondary} textAnchor="end">
                {value}
              </Text>
            )}
          </G>
        ))}
        {goal !== null && (
          <>
            <Marker x={x(0)} y={y(goal)} value={goal} color={goalColor} />
            <Path d={`M${x(0) + 12} ${y(goal)}H${right}`} stroke={goalColor} strokeWidth={2} strokeDasharray="2.5" />
          </>
        )}
        <Path d={line} stroke={unitColor} strokeWidth={2} clipPath={`url(#plot-${unit})`} />
        {from && <Marker {...from} value={start} color={startColor} />}
        {to && present !== undefined && <Marker {...to} value={present} color={unitColor} size={11} />}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: SpacingScale.xsm, marginBottom: SpacingScale.sm },
  entry: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  symbol: { width: 10, height: 10, borderRadius: 5 },
});
