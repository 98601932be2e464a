import type { IconProps, IconWeight } from 'phosphor-react-native';
import { memo, type CSSProperties, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface DrawnIconProps extends IconProps {
  weights: ReadonlyMap<IconWeight, ReactNode>;
}

const compile = StyleSheet as unknown as (style: unknown) => [className: string, style?: CSSProperties];

/** What the drawings of the icons' library are made of. */
export const Path = 'path';

/**
 * The bundler puts it in place of the library's own, which draws every icon with four components. Lists have dozens of
 * them, and all are drawn anew in a fast scroll.
 */
export default memo(function DrawnIcon({
  weights,
  weight = 'regular',
  color = '#000',
  size = 24,
  style,
}: DrawnIconProps) {
  const [className, ownStyle] = style ? compile(style) : [];
  return (
    <svg
      aria-hidden
      className={className}
      style={ownStyle}
      viewBox="0 0 256 256"
      width={size}
      height={size}
      fill={color}
    >
      {weights.get(weight)}
    </svg>
  );
});
