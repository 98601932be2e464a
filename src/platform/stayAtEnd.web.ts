import type { LegendListRef } from '@legendapp/list/react-native';

/** The list itself follows two or three frames late, in which a growing text would reach below the edge. */
export function stayAtEnd(list: LegendListRef): void {
  if (!list.getState().isWithinMaintainScrollAtEndThreshold) return;
  const node: HTMLElement = list.getScrollableNode();
  node.scrollTop = node.scrollHeight;
}

/** A browser has no keyboard to send away. */
export const keyboardProps = {};
