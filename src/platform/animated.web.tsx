import { useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
// @ts-expect-error It comes without types.
import usePressEvents from 'react-native-web/dist/modules/usePressEvents';

import type { Entrance, motion as phoneMotion, ReachingPressableProps, Spring } from './animated';
import { useReducedMotion } from './motion';

// A browser animates by itself; the phones' library would be a fifth of what it has to load.

export { Fragment as GestureRoot } from 'react';

export const cubicBezier = (...points: number[]) => `cubic-bezier(${points.join()})`;

/** react-native-web compiles the transforms of styles, but not those of keyframes. */
const toKeyframe = ({ transform, ...rest }: ViewStyle) => ({
  ...rest,
  transform: (transform as object[] | undefined)
    ?.flatMap(Object.entries)
    .map(
      ([name, value]) =>
        `${name}(${value}${typeof value === 'number' && name.startsWith('translate') ? 'px' : ''})`,
    )
    .join(' '),
});

export function motion({ animationName, ...rest }: Parameters<typeof phoneMotion>[0]): ViewStyle {
  const style: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(rest)) {
    style[name] = /Duration|Delay/.test(name) ? `${value}ms` : value;
  }
  if (animationName) {
    style.animationKeyframes = Object.fromEntries(
      Object.entries(animationName).map(([at, keyframe]) => [at, toKeyframe(keyframe)]),
    );
  }
  return StyleSheet.create({ style }).style;
}

/** Follows the spring until it has all but settled. */
function springing({ damping, stiffness, mass }: Spring) {
  const decay = damping / (2 * mass);
  const frequency = Math.sqrt(stiffness / mass - decay ** 2);
  const seconds = 5 / decay;
  const points = Array.from({ length: 25 }, (_, step) => {
    const time = (seconds * step) / 24;
    const swing = Math.cos(frequency * time) + (decay / frequency) * Math.sin(frequency * time);
    return step === 24 ? 1 : +(1 - Math.exp(-decay * time) * swing).toFixed(3);
  });
  return { duration: seconds * 1000, curve: `linear(${points.join()})` };
}

const away: Record<Entrance, ViewStyle> = {
  fade: { opacity: 0 },
  above: { opacity: 0, transform: [{ translateY: -25 }] },
  below: { opacity: 0, transform: [{ translateY: 25 }] },
  pop: { transform: [{ scale: 0 }] },
};

export function enter(entrance: Entrance, delay: number, pace: number | Spring): ViewStyle {
  const { duration, curve } =
    typeof pace === 'number' ? { duration: pace, curve: 'ease-in-out' } : springing(pace);
  return motion({
    animationName: { from: away[entrance] as object },
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: curve as 'ease',
    animationFillMode: 'backwards',
  });
}

export const fadeOut = (duration: number) => duration;

export const TransitionView = View;

interface AnimatedViewProps extends ViewProps {
  entering?: ViewStyle;
  exiting?: number;
}

function forgetAnimation({ target, currentTarget }: Event) {
  if (target === currentTarget) (target as HTMLElement).style.animationName = 'none';
}

export function AnimatedView({ entering, exiting, style, ...props }: AnimatedViewProps) {
  const reducedMotion = useReducedMotion();
  const view = useRef<View>(null);

  const leave = useEffectEvent((element: HTMLElement) => {
    if (!exiting || reducedMotion) return;
    // React takes the view away at once; a picture of it fades in its place.
    const picture = element.cloneNode(true) as HTMLElement;
    picture.inert = true;
    element.after(picture);
    picture.animate({ opacity: 0 }, exiting).onfinish = () => picture.remove();
  });
  const enterOnce = useEffectEvent((element: HTMLElement) => {
    // The browser would play it again whenever another screen has gone that hid this one.
    if (entering) element.addEventListener('animationend', forgetAnimation);
  });
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    enterOnce(element);
    return () => leave(element);
  }, []);

  return <View ref={view} {...props} style={[style, reducedMotion ? undefined : entering]} />;
}

const pressable = StyleSheet.create({
  // The browser's own names, which the types don't know.
  on: { cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle,
  off: { pointerEvents: 'box-none' },
});

/** What a screen reader's menu offers on phones, the keyboard has at once. */
const ACTION_KEYS: Record<string, string> = { Delete: 'delete', ContextMenu: 'longpress' };

/**
 * A browser takes the focus away from a button that is disabled, and the keyboard would begin at the page's top again. To
 * screen readers it stays disabled, and it does nothing.
 */
function keepFocus({ target }: FocusEvent) {
  if (!(target instanceof HTMLButtonElement) || !target.disabled) return;
  target.disabled = false;
  queueMicrotask(() => {
    if (document.activeElement === document.body) target.focus({ preventScroll: true });
  });
}

/**
 * Makes the pressable. The library's own also follows the mouse and the focus, with a dozen effects for each button,
 * and a list that scrolls fast brings dozens of buttons at once.
 */
export function createPressable(minSize: number) {
  const sheet = document.head.appendChild(document.createElement('style'));
  sheet.textContent = `.reach::before {
    content: ''; position: absolute; top: 50%; left: 50%; width: 100%; height: 100%;
    min-width: ${minSize}px; min-height: ${minSize}px; transform: translate(-50%, -50%); }`;
  document.addEventListener('focusout', keepFocus);
  const reach = { $$css: true, reach: 'reach' } as ViewStyle;

  return function AnimatedPressable({
    accessibilityActions: actions,
    delayLongPress,
    disabled,
    onAccessibilityAction,
    onLongPress,
    onPress,
    onPressIn,
    onPressOut,
    style,
    tabIndex = disabled ? -1 : 0,
    ...props
  }: ReachingPressableProps) {
    const press = useMemo(
      () => ({
        delayLongPress,
        disabled,
        onLongPress,
        onPress,
        onPressStart: onPressIn,
        onPressEnd: onPressOut,
      }),
      [delayLongPress, disabled, onLongPress, onPress, onPressIn, onPressOut],
    );
    const events = usePressEvents(null, press);
    const followKeys =
      actions &&
      ((event: KeyboardEvent) => {
        const name = ACTION_KEYS[event.key];
        if (disabled || !actions.some((action) => action.name === name)) return events.onKeyDown(event);
        event.preventDefault();
        onAccessibilityAction?.({ nativeEvent: { actionName: name } } as AccessibilityActionEvent);
      });
    return (
      <View
        {...(props as ViewProps)}
        {...events}
        {...(followKeys && { onKeyDown: followKeys })}
        aria-disabled={disabled ?? undefined}
        tabIndex={tabIndex}
        style={[disabled ? pressable.off : pressable.on, reach, style]}
      />
    );
  };
}

export function createPressScale(spring: Spring) {
  const { duration, curve } = springing(spring);
  const transition = motion({
    transitionProperty: 'transform',
    transitionDuration: duration,
    transitionTimingFunction: curve as 'ease',
  });
  return function usePressScale(scaleTo: number) {
    const [isPressed, setPressed] = useState(false);
    return [
      [transition, isPressed && { transform: [{ scale: scaleTo }] }],
      (pressed: boolean) => setPressed(pressed && !matchMedia('(prefers-reduced-motion: reduce)').matches),
    ] as const;
  };
}
