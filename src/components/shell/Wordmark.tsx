import { Path, Svg } from 'react-native-svg';

const WIDTH = 180;

/** The app's name, drawn like its mark. */
export function Wordmark({ color }: { color: string }) {
  const line = { stroke: color, strokeWidth: 12, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={WIDTH} height={(WIDTH * 60) / 324} viewBox="0 0 324 60" fill="none">
      <Path
        d="M17 30C17 12 31 0 51 0C51 18 37 30 17 30ZM17 30C37 30 51 42 51 60C31 60 17 48 17 30Z"
        fill={color}
      />
      <Path
        {...line}
        d="M6 6V54M90 6A24 24 0 1 0 90 54A24 24 0 1 0 90 6M131 6L153 54L175 6M191 54L213 6L235 54M254 54V6L292 54V6M318 6V54"
      />
    </Svg>
  );
}
