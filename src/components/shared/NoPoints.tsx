import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';

import { CoinParts } from '@/assets/art/PointCoin';
import { useTheme } from '@/theme';

/** An open purse with a last coin, and the outlines of those that are missing. */
export function NoPoints() {
  const { nuvel, palette } = useTheme().colors;
  const missing = {
    r: 15,
    fill: 'none',
    stroke: palette.primary.main,
    strokeWidth: 2,
    strokeDasharray: '5 5',
  };
  return (
    <Svg width="100%" height="100%" viewBox="0 0 249 149" aria-hidden>
      <Path
        d="M30 92C18 60 44 40 74 34C104 28 118 8 154 14C192 20 228 48 224 88C221 122 186 130 128 130C70 130 40 122 30 92Z"
        fill={nuvel.lavender}
      />
      <Ellipse cx="124" cy="133" rx="66" ry="8" fill={nuvel.softPrimary} />

      <G opacity={0.75}>
        <Circle cx="66" cy="58" {...missing} />
        <Circle cx="186" cy="52" {...missing} />
        <Circle cx="150" cy="28" {...missing} r={10} />
      </G>

      <G transform="translate(112 45) rotate(-12) scale(0.78)">
        <CoinParts />
      </G>

      {/* The purse: its back, its front, the clasp, and a face that takes it well. */}
      <Path d="M76 78C82 62 166 62 172 78L166 92H82Z" fill="#3F4FB0" />
      <Path
        d="M74 80C92 92 156 92 174 80C186 98 190 132 164 133C140 134.500 108 134.500 84 133C58 132 62 98 74 80Z"
        fill="#6F84F0"
      />
      <Path
        d="M74 80C92 92 156 92 174 80"
        stroke="#F7B24A"
        strokeWidth="6"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="118" cy="91" r="5.500" fill="#FFD98A" />
      <Circle cx="130" cy="91" r="5.500" fill="#F7B24A" />
      <Path
        d="M70 108C69 116 72 123 78 127"
        stroke="#93A4FF"
        strokeWidth="4"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="106" cy="110" r="3.500" fill="#12265B" />
      <Circle cx="142" cy="110" r="3.500" fill="#12265B" />
      <Path
        d="M118 118C121 114.500 127 114.500 130 118"
        stroke="#12265B"
        strokeWidth="3"
        strokeLinecap="round"
        fill="none"
      />
      <Ellipse cx="97" cy="117" rx="6" ry="3.500" fill="#FCB1BF" opacity={0.8} />
      <Ellipse cx="151" cy="117" rx="6" ry="3.500" fill="#FCB1BF" opacity={0.8} />
    </Svg>
  );
}
