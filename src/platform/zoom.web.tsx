import { useEffect, useRef } from 'react';

import { useReducedMotion } from './motion';
import type { ZoomProps } from './zoom';

// Those of a phone come with its libraries of gestures and animations.
const MOST = 4;
const TAPPED = 2.5;
const TAP_MS = 300;
const TAP_SIZE = 24;
const STEP = 40;

interface Point {
  x: number;
  y: number;
}

const middleOf = (points: Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});
const spreadOf = ([one, other]: Point[]) => (other ? Math.hypot(one!.x - other.x, one!.y - other.y) : 0);

/** Zooms by fingers, wheel, double click and keyboard, without drawing React's tree again. */
function followZoom(place: HTMLElement, content: HTMLElement, isCalm: () => boolean): () => void {
  const fingers = new Map<number, Point>();
  let view = { near: 1, x: 0, y: 0 };
  let lastTap = { time: 0, x: 0, y: 0 };
  let hasMoved = false;

  function show(near: number, x: number, y: number, isSlow = false) {
    const next = Math.min(MOST, Math.max(1, near));
    const limit = (value: number, size: number) => {
      const most = ((next - 1) * size) / 2;
      return Math.min(most, Math.max(-most, value));
    };
    view = { near: next, x: limit(x, place.clientWidth), y: limit(y, place.clientHeight) };
    content.style.transition = isSlow && !isCalm() ? 'transform 200ms ease-out' : 'none';
    content.style.transform = `translate(${view.x}px, ${view.y}px) scale(${view.near})`;
    place.style.cursor = view.near > 1 ? 'grab' : 'zoom-in';
  }

  /** What is under the point stays there. */
  function zoomAt({ x, y }: Point, by: number, isSlow = false) {
    const { left, top, width, height } = place.getBoundingClientRect();
    const near = Math.min(MOST, Math.max(1, view.near * by));
    const ratio = near / view.near;
    const [fromX, fromY] = [x - left - width / 2, y - top - height / 2];
    show(near, fromX - (fromX - view.x) * ratio, fromY - (fromY - view.y) * ratio, isSlow);
  }

  const listeners: Partial<{
    [Name in keyof HTMLElementEventMap]: (event: HTMLElementEventMap[Name]) => void;
  }> = {
    pointerdown(event) {
      hasMoved = fingers.size > 0;
      fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
      place.setPointerCapture?.(event.pointerId);
    },
    pointermove(event) {
      if (!fingers.has(event.pointerId)) return;
      const before = [...fingers.values()];
      fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
      const now = [...fingers.values()];
      const [from, to] = [middleOf(before), middleOf(now)];
      if (Math.hypot(to.x - from.x, to.y - from.y) > 2) hasMoved = true;
      show(view.near, view.x + to.x - from.x, view.y + to.y - from.y);
      if (now.length > 1) zoomAt(to, spreadOf(now) / (spreadOf(before) || 1));
    },
    pointerup(event) {
      fingers.delete(event.pointerId);
      if (hasMoved) return;
      const { clientX: x, clientY: y, timeStamp: time } = event;
      const isSecond = time - lastTap.time < TAP_MS && Math.hypot(x - lastTap.x, y - lastTap.y) < TAP_SIZE;
      lastTap = { time: isSecond ? 0 : time, x, y };
      if (isSecond) zoomAt({ x, y }, view.near > 1 ? 0 : TAPPED, true);
    },
    pointercancel: (event) => void fingers.delete(event.pointerId),
    wheel(event) {
      event.preventDefault();
      zoomAt({ x: event.clientX, y: event.clientY }, Math.exp(-event.deltaY / 400));
    },
    keydown(event) {
      const { left, top, width, height } = place.getBoundingClientRect();
      const middle = { x: left + width / 2, y: top + height / 2 };
      const moves: Record<string, () => void> = {
        '+': () => zoomAt(middle, 1.25, true),
        '=': () => zoomAt(middle, 1.25, true),
        '-': () => zoomAt(middle, 0.8, true),
        '0': () => show(1, 0, 0, true),
        ArrowLeft: () => show(view.near, view.x + STEP, view.y, true),
        ArrowRight: () => show(view.near, view.x - STEP, view.y, true),
        ArrowUp: () => show(view.near, view.x, view.y + STEP, true),
        ArrowDown: () => show(view.near, view.x, view.y - STEP, true),
      };
      if (event.ctrlKey || event.metaKey || !Object.hasOwn(moves, event.key)) return;
      event.preventDefault();
      moves[event.key]!();
    },
  };
  const all = Object.entries(listeners) as [string, EventListener][];
  // The page would scroll otherwise.
  all.forEach(([name, listen]) => place.addEventListener(name, listen, { passive: false }));
  show(1, 0, 0);
  return () => all.forEach(([name, listen]) => place.removeEventListener(name, listen));
}

export function Zoom({ children, label }: ZoomProps) {
  const place = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const reducedMotion = useReducedMotion();
  const isCalm = useRef(reducedMotion);
  useEffect(() => {
    isCalm.current = reducedMotion;
  }, [reducedMotion]);
  useEffect(() => followZoom(place.current!, content.current!, () => isCalm.current), []);
  return (
    <div
      ref={place}
      aria-label={label}
      role="group"
      // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex
      tabIndex={0}
      style={{ position: 'absolute', inset: 0, overflow: 'hidden', touchAction: 'none' }}
    >
      <div ref={content} style={{ position: 'absolute', inset: 0, display: 'flex' }}>
        {children}
      </div>
    </div>
  );
}
