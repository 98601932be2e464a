import { Path, Svg } from 'react-native-svg';

const OUTLINE = 'M50 3L91 26.5V73.5L50 97L9 73.5V26.5Z';
const FRONT = 'M50 17L83 72H17Z';
const EDGES =
  'M50 17V3M50 17L9 26.5M50 17L91 26.5M83 72L91 26.5M83 72L91 73.5M83 72L50 97M17 72L9 26.5M17 72L9 73.5M17 72L50 97';

interface TwentySidedDieProps {
  color: string;
  fill: string;
}

/** A die seen from before one of its twenty sides, which has room for a number. It fills its frame, best a square. */
export const TwentySidedDie = ({ color, fill }: TwentySidedDieProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100" aria-hidden>
    <Path d={OUTLINE} fill={fill} stroke={color} strokeWidth={4} strokeLinejoin="round" />
    <Path d={EDGES} stroke={color} strokeWidth={2} strokeLinecap="round" opacity={0.45} />
    <Path d={FRONT} fill="none" stroke={color} strokeWidth={3} strokeLinejoin="round" />
  </Svg>
);
