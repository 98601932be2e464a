import { useEffect, useRef, type ComponentProps, type RefObject } from 'react';
import { View } from 'react-native';

import { isRightToLeft } from './direction';
import type * as Phone from './pageCourse';

/** The pager's element. */
export type PagePlace = RefObject<HTMLElement | null>;

export const usePagePlace = (): PagePlace => useRef<HTMLElement>(null);

type Points = NonNullable<Phone.PageCourse[keyof Phone.PageCourse]>;

/** The browser's own names. What it can't follow a finger with stays as the style says. */
const PROPERTIES = {
  opacity: ['opacity', (value: number) => value],
  shift: ['translate', (value: number) => `${100 * (isRightToLeft() ? -value : value)}%`],
  drop: ['transform', (value: number) => `translateY(${value}px)`],
  scale: ['scale', (value: number) => value],
  turn: ['rotate', (value: number) => `${isRightToLeft() ? -value : value}deg`],
  width: ['width', (value: number) => `${value}px`],
} as const;

function valueAt(points: Points, at: number): number {
  const next = points.findIndex(([place]) => place >= at);
  if (next <= 0) return points.at(next)![1];
  const [[from, before], [to, after]] = [points[next - 1]!, points[next]!];
  return before + ((after - before) * (at - from)) / (to - from);
}

/** Over the way from the first page to the last, since browsers mistake the place of a single one from right to left. */
function toKeyframes(points: Points, name: keyof typeof PROPERTIES, page: number, last: number) {
  const [property, write] = PROPERTIES[name];
  const turns = points.map(([at]) => page + at).filter((place) => place > 0 && place < last);
  return [0, ...turns, last].map((place) => ({
    offset: place / last,
    [property]: write(valueAt(points, place - page)),
  }));
}

/** Not every browser has it, and TypeScript doesn't know it yet. */
const { ScrollTimeline } = globalThis as unknown as {
  ScrollTimeline?: new (options: { source: Element; axis: 'inline' }) => AnimationTimeline;
};

type WithPageProps = Omit<ComponentProps<typeof Phone.WithPage>, 'place'> & { place: PagePlace };

export function WithPage({ place, page, course, style, children }: WithPageProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    const source = place.current;
    if (!ScrollTimeline || !source) return;
    const timeline = new ScrollTimeline({ source, axis: 'inline' });
    const element = view.current as unknown as HTMLElement;
    const last = source.children.length - 1;
    const animations = Object.entries(course).map(([name, points]) =>
      element.animate(toKeyframes(points, name as keyof typeof PROPERTIES, page, last), {
        timeline,
        fill: 'both',
      }),
    );
    return () => animations.forEach((animation) => animation.cancel());
  }, [place, page, course]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
