import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

const BEGINS_AT = 4;
const CLOSES_AT = 64;
/** By then a panel that closes is gone; one whose owner keeps it goes back to its place. */
const GONE_AFTER_MS = 400;

/** Lets a finger pull a panel down by its upper end, and so close it. */
export function usePullDown(onClose: () => void): { handlers: ViewProps; distance: number } {
  const from = useRef(0);
  const [distance, setDistance] = useState(0);
  const pulled = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - from.current;
  const goBack = () => setDistance(0);
  return {
    handlers: {
      onStartShouldSetResponderCapture({ nativeEvent }) {
        from.current = nativeEvent.pageY;
        // It may become the press of a button.
        return false;
      },
      onMoveShouldSetResponder: (event) => pulled(event) > BEGINS_AT,
      onResponderTerminationRequest: () => false,
      onResponderMove: (event) => setDistance(Math.max(0, pulled(event))),
      onResponderTerminate: goBack,
      onResponderRelease(event) {
        if (pulled(event) < CLOSES_AT) return goBack();
        onClose();
        setTimeout(goBack, GONE_AFTER_MS);
      },
    },
    distance,
  };
}
