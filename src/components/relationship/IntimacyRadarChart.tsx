import { StyleSheet, View } from 'react-native';
import { Circle, G, Line, Path, Svg, Text } from 'react-native-svg';

import { INTIMACY_AXIS_COUNT, normalizeAxisValues } from '@/constants/intimacyAxes';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

/** The outer ring stands for the largest value, but at least for this. */
const LEAST_SCALE = 10;
const RINGS = [1, 0.75, 0.5, 0.25];
const AXES = Array.from({ length: INTIMACY_AXIS_COUNT }, (_, axis) => axis);

const grow = motion({
  animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 650,
  animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
  animationFillMode: 'backwards',
});

interface IntimacyRadarChartProps {
  axisValues: unknown;
  axisLabels: readonly string[];
  size?: number;
  showLabels?: boolean;
  /** Lets the shape grow anew with each change of the values. */
  animateOnChange?: boolean;
  /** "nuvel" has round rings, and its first axis points down. */
  variant?: 'default' | 'nuvel';
}

/** How the intimacy is spread over its five axes. */
export function IntimacyRadarChart({
  axisValues,
  axisLabels,
  size = 220,
  showLabels = true,
  animateOnChange = false,
  variant = 'default',
}: IntimacyRadarChartProps) {
  const { colors, isDarkMode, typography } = useTheme();
  const reducedMotion = useReducedMotion();
  const isRound = variant === 'nuvel';
  const radius = isRound ? 45.5 : 34;
  const pointOn = (axis: number, distance: number) => {
    const angle = ((-90 + 72 * axis) * Math.PI) / 180;
    const y = 50 + distance * Math.sin(angle);
    return { x: 50 + distance * Math.cos(angle), y: isRound ? 100 - y : y };
  };
  const shapeOf = (distances: readonly number[]) =>
    `M${distances
      .map((distance, axis) => pointOn(axis, distance))
      .map(({ x, y }) => `${x.toFixed(2)} ${y.toFixed(2)}`)
      .join('L')}Z`;

  const values = normalizeAxisValues(axisValues);
  const scale = Math.max(LEAST_SCALE, ...values);
  const shape = shapeOf(values.map((value) => (radius * value) / scale));
  const { border, text } = colors.ui;
  const box = { width: size, height: size, viewBox: '0 0 100 100' };
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <Svg {...box}>
        {RINGS.map((share, ring) => {
          const outline = { fill: 'none', stroke: border };
          return isRound ? (
            <Circle
              key={share}
              cx={50}
              cy={50}
              r={radius * share}
              strokeWidth={ring ? 0.35 : 0.65}
              {...outline}
            />
          ) : (
            <Path
              key={share}
              d={shapeOf(AXES.map(() => radius * share))}
              strokeWidth={ring ? 0.6 : 1.2}
              {...outline}
            />
          );
        })}
        {AXES.map((axis) => {
          const { x, y } = pointOn(axis, radius);
          return <Line key={axis} x1={50} y1={50} x2={x} y2={y} stroke={border} strokeWidth={0.6} />;
        })}
      </Svg>
      <AnimatedView
        key={animateOnChange ? shape : undefined}
        style={[StyleSheet.absoluteFill, !reducedMotion && grow]}
      >
        <Svg {...box}>
          <Path
            d={shape}
            fill={colors.palette.accent.text}
            fillOpacity={isDarkMode ? 0.3 : 0.22}
            stroke={colors.palette.accent.text}
            strokeWidth={1.6}
            strokeLinejoin="round"
          />
        </Svg>
      </AnimatedView>
      {showLabels ? (
        <Svg {...box} style={StyleSheet.absoluteFill}>
          <G>
            {axisLabels.slice(0, INTIMACY_AXIS_COUNT).map((label, axis) => {
              const { x, y } = pointOn(axis, radius + 4);
              const { fontSize, fontFamily } = typography.preset.micro;
              return (
                <Text
                  key={axis}
                  x={x}
                  y={y + 2.5}
                  textAnchor="middle"
                  fill={text.secondary}
                  // In units of the chart, so that it grows with it.
                  fontSize={fontSize / 2}
                  fontFamily={fontFamily}
                >
                  {label}
                </Text>
              );
            })}
          </G>
        </Svg>
      ) : null}
    </View>
  );
}
