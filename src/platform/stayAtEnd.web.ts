import type { LegendListRef } from '@legendapp/list/react-native';

/** The list itself follows two or three frames late, in which a growing text would reach below the edge. */
export function stayAtEnd(list: LegendListRef): void {
  if (!list.getState().isWithinMaintainScrollAtEndThreshold) return;
  const node: HTMLElement = list.getScrollableNode();
  node.scrollTop = node.scrollHeight;
}

const GLIDE: KeyframeAnimationOptions = {
  duration: 260,
  easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  // What comes meanwhile moves on from there.
  composite: 'add',
};

/** Lets what has come at the end rise from below, and the rest with it. */
export function glide(list: LegendListRef, growth: number): void {
  if (growth <= 0 || !list.getState().isWithinMaintainScrollAtEndThreshold) return;
  const content = (list.getScrollableNode() as HTMLElement).firstElementChild;
  content?.animate({ transform: [`translateY(${growth}px)`, 'translateY(0)'] }, GLIDE);
}

/**
 * Screen readers and the Tab key follow the page, in which the rows drawn first stand with the last one on top. The list
 * itself puts them in order when one moves, and until somebody writes none does.
 */
export function orderRows(list: LegendListRef): void {
  const { startBuffered, endBuffered, elementAtIndex } = list.getState();
  let next: HTMLElement | null = null;
  for (let index = endBuffered; index >= startBuffered; index--) {
    const row: HTMLElement | undefined = elementAtIndex(index);
    if (!row) continue;
    if (next && row.nextElementSibling !== next) next.before(row);
    next = row;
  }
}

/** A browser has no keyboard to send away. */
export const keyboardProps = {};

export const onWheel = (turn: (isUp: boolean) => void) => ({
  onWheel: ({ deltaY }: WheelEvent) => turn(deltaY < 0),
});

export const FADED = { opacity: 0 };
