import { Circle, G, Path, Svg } from 'react-native-svg';

/** The coin's own parts, for drawings that hold several; its centre is at 0, 0 and its radius 24. */
export function CoinParts() {
  return (
    <G>
      <Circle r="24" fill="#E89A3C" />
      <Circle cy="-1.5" r="22.5" fill="#FFCB66" />
      <Circle cy="-1" r="17.5" fill="#F7B24A" />
      <Circle r="16.5" fill="#FFD98A" />
      <Path
        d="M0 -11.5C1.6 -4.6 4.6 -1.6 11.5 0C4.6 1.6 1.6 4.6 0 11.5C-1.6 4.6 -4.6 1.6 -11.5 0C-4.6 -1.6 -1.6 -4.6 0 -11.5Z"
        fill="#FFFFFF"
      />
      <Path
        d="M-18 -9A20 20 0 0 1 -7 -18.5"
        stroke="#FFF1CF"
        strokeWidth="3"
        strokeLinecap="round"
        fill="none"
      />
    </G>
  );
}

export function PointCoin({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="-25 -25 50 50" aria-hidden>
      <CoinParts />
    </Svg>
  );
}
