import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

const BODY = '#A9C4FF';
const SHADE = '#7F9CF0';
const PALE = '#F5F2FF';
const NAVY = '#12265B';
const BLUE = '#556CE0';
const GOLD = '#FFCB66';
const PINK = '#FCB1BF';

/** Brings news, with a megaphone. It fills its frame, best one of 145 to 99. */
export function AnnouncementRobot() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 145 99" aria-hidden>
      <Ellipse cx="64" cy="95" rx="34" ry="3.5" fill={NAVY} opacity={0.1} />
      <Path d="M64 15V7" stroke={SHADE} strokeWidth="3" strokeLinecap="round" />
      <Circle cx="64" cy="5.5" r="4.5" fill={GOLD} />
      <Rect x="30" y="29" width="8" height="18" rx="4" fill={SHADE} />
      <Rect x="90" y="29" width="8" height="18" rx="4" fill={SHADE} />
      <Rect x="50" y="84" width="11" height="11" rx="4" fill={SHADE} />
      <Rect x="67" y="84" width="11" height="11" rx="4" fill={SHADE} />
      <Path d="M47 69C38 70 34 76 34 83" stroke={SHADE} strokeWidth="7" strokeLinecap="round" fill="none" />
      <Rect x="45" y="61" width="38" height="28" rx="11" fill={BODY} />
      <Path
        d="M64 82C58 78 56 75.5 56 72.5C56 68.5 61.5 67.5 64 71.5C66.5 67.5 72 68.5 72 72.5C72 75.5 70 78 64 82Z"
        fill={PINK}
      />
      <Rect x="35" y="14" width="58" height="46" rx="18" fill={BODY} />
      <Rect x="41" y="21" width="46" height="32" rx="13" fill={PALE} />
      <Circle cx="54" cy="35" r="3.8" fill={NAVY} />
      <Circle cx="74" cy="35" r="3.8" fill={NAVY} />
      <Path
        d="M59.5 42C61 45.5 67 45.5 68.5 42"
        stroke={NAVY}
        strokeWidth="2.5"
        strokeLinecap="round"
        fill="none"
      />
      <Ellipse cx="47.5" cy="41.5" rx="3" ry="2" fill={PINK} />
      <Ellipse cx="80.5" cy="41.5" rx="3" ry="2" fill={PINK} />
      <G transform="translate(101 62) rotate(-18)">
        <Rect x="-2" y="5" width="6" height="13" rx="3" fill={NAVY} />
        <Path d="M-8 -5H4L22 -15V17L4 8H-8C-11 8 -11 -5 -8 -5Z" fill={BLUE} />
        <Ellipse cx="22" cy="1" rx="4" ry="16" fill={PALE} />
      </G>
      <Path d="M81 70C88 74 95 73 99 68" stroke={SHADE} strokeWidth="7" strokeLinecap="round" fill="none" />
      <Path
        d="M131 42L138 37M134 53L142 52M128 31L131 23"
        stroke={GOLD}
        strokeWidth="3"
        strokeLinecap="round"
      />
    </Svg>
  );
}
