import { Circle, G, Path, Svg } from 'react-native-svg';

import type { GachaResultType } from '@/rules/points/gacha';

interface Metal {
  edge: string;
  face: string;
  shine: string;
}

/** What each result is made of, on the wheel, in the table and when it is won. */
const METALS: Record<GachaResultType, Metal> = {
  megaJackpot: { edge: '#E89A3C', face: '#FFCB66', shine: '#FFF1CF' },
  jackpot: { edge: '#8C9BB8', face: '#CBD5E8', shine: '#FFFFFF' },
  normal: { edge: '#B0653A', face: '#E3A077', shine: '#FFE3D0' },
  miss: { edge: '#4A86C4', face: '#9CCBF5', shine: '#E6F4FF' },
};

function CoinParts({ type }: { type: GachaResultType }) {
  const { edge, face, shine } = METALS[type];
  return (
    <G>
      <Circle r="24" fill={edge} />
      <Circle cy="-1.5" r="22.5" fill={face} />
      <Circle r="16.5" fill="none" stroke={edge} strokeWidth="1.5" opacity={0.6} />
      <Path
        d="M0 -11.5C1.6 -4.6 4.6 -1.6 11.5 0C4.6 1.6 1.6 4.6 0 11.5C-1.6 4.6 -4.6 1.6 -11.5 0C-4.6 -1.6 -1.6 -4.6 0 -11.5Z"
        fill={shine}
      />
    </G>
  );
}

export function GachaCoin({ type, size }: { type: GachaResultType; size: number }) {
  return (
    <Svg width={size} height={size} viewBox="-25 -25 50 50" aria-hidden>
      <CoinParts type={type} />
    </Svg>
  );
}

/** Clockwise from the pointer, an eighth of the disc each. */
const SECTORS: { type: GachaResultType; color: string }[] = [
  { type: 'megaJackpot', color: '#FFE7AE' },
  { type: 'jackpot', color: '#6F84F0' },
  { type: 'miss', color: '#F5F2FF' },
  { type: 'normal', color: '#FCB1BF' },
  { type: 'normal', color: '#A9D3FF' },
  { type: 'miss', color: '#F5F2FF' },
  { type: 'jackpot', color: '#8E9DF5' },
  { type: 'normal', color: '#FFDEC8' },
];

/** How far the disc turns, clockwise and in degrees, until this result lies under the pointer. */
export const GACHA_LANDING_ANGLES: Record<GachaResultType, number> = {
  megaJackpot: 0,
  jackpot: 315,
  normal: 180,
  miss: 270,
};

const SECTOR = 360 / SECTORS.length;
const [HALF_WIDTH, REACH] = [
  Math.sin((SECTOR / 360) * Math.PI) * 100,
  Math.cos((SECTOR / 360) * Math.PI) * 100,
];

/** The part of the wheel that turns about its centre. */
export function GachaDisc() {
  return (
    <Svg width="100%" height="100%" viewBox="-100 -100 200 200" aria-hidden>
      {SECTORS.map(({ type, color }, index) => (
        <G key={index} transform={`rotate(${index * SECTOR})`}>
          <Path
            d={`M0 0L${-HALF_WIDTH} ${-REACH}A100 100 0 0 1 ${HALF_WIDTH} ${-REACH}Z`}
            fill={color}
            stroke="#FFFFFF"
            strokeWidth="1.5"
          />
          <G transform="translate(0 -66) scale(0.72)">
            <CoinParts type={type} />
          </G>
        </G>
      ))}
    </Svg>
  );
}

/** What stands still over the disc: the rim with its lamps, the hub, and the pointer at the top. */
export function GachaRim() {
  return (
    <Svg width="100%" height="100%" viewBox="-120 -120 240 240" aria-hidden>
      <Circle r="107" fill="none" stroke="#4154BF" strokeWidth="16" />
      <Circle r="100" fill="none" stroke="#93A4FF" strokeWidth="3" />
      {Array.from({ length: 16 }, (_, index) => (
        <Circle
          key={index}
          cy="-107"
          r="3.6"
          fill={index % 2 ? '#FFCB66' : '#FFFFFF'}
          transform={`rotate(${index * 22.5 + 11.25})`}
        />
      ))}
      <Circle r="19" fill="#4154BF" />
      <Circle r="14" fill="#FFFFFF" />
      <Path
        d="M0 -8C1.100 -3.200 3.200 -1.100 8 0C3.200 1.100 1.100 3.200 0 8C-1.100 3.200 -3.200 1.100 -8 0C-3.200 -1.100 -1.100 -3.200 0 -8Z"
        fill="#FFCB66"
      />
      <Path
        d="M0 -84L-13 -108C-18 -122 18 -122 13 -108Z"
        fill="#C8374A"
        stroke="#FFFFFF"
        strokeWidth="3"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
