import { Path, Svg } from 'react-native-svg';

interface ShapeProps {
  color: string;
}

/** A soft field behind a portrait. It fills its frame, whatever the shape of that. */
export function DeckField({ color }: ShapeProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden>
      <Path
        d="M58 0C86 0 100 17 99 41C98 55 92 61 95 76C98 92 84 100 61 99C39 98 32 101 17 95C1 88 2 71 4 55C6 41 -1 33 2 20C6 3 32 0 58 0Z"
        fill={color}
      />
    </Svg>
  );
}

/** A drop that looks out from behind it; best 112 to 136. */
export function DeckAccent({ color }: ShapeProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 112 136" aria-hidden>
      <Path
        d="M66 3C93 6 111 30 111 62C111 99 88 134 55 133C24 132 1 108 1 76C1 52 18 44 29 28C39 12 46 1 66 3Z"
        fill={color}
      />
    </Svg>
  );
}
