import {
  createContext,
  use,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type ModalProps } from 'react-native';

import { AnimatedView, GestureRoot, motion } from '@/platform/animated';
import { useBackButton } from '@/platform/backButton';
import { returnFocus } from '@/platform/lastFocus';
import { letThrough } from '@/platform/letThrough';
import { useReducedMotion } from '@/platform/motion';
import { nameDialog } from '@/platform/nameDialog';
import { frameColumnStyle, MOTION_DURATION } from '@/theme';

import { ModalLayer } from './ModalLayer';
import { ToastHost } from './ToastHost';

export interface ModalFrameProps extends Pick<ModalProps, 'visible' | 'testID'> {
  children: ReactNode;
  /** The system's back action, or the escape key. Without it there is no such way out. */
  onRequestClose?: () => void;
}

export const FADE = motion({
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: MOTION_DURATION.base,
  transitionProperty: 'opacity',
  transitionDuration: MOTION_DURATION.base,
});

const ModalContext = createContext({ isOpen: true, setPanel: (_isPanel: boolean) => {} });

/** Whether the modal around this is open, and not on its way out. */
export const useIsModalOpen = (): boolean => use(ModalContext).isOpen;

/** For a panel, which moves in and out before a shade that fades, while everything else fades as a whole. */
export function useModalPanel(isPanel: boolean): boolean {
  const { isOpen, setPanel } = use(ModalContext);
  useLayoutEffect(() => setPanel(isPanel), [isPanel, setPanel]);
  return isOpen;
}

/** What `AppModal` and the dialog have in common. The system's modal stands still; what it holds moves. */
export function ModalFrame({ children, visible = true, onRequestClose, testID }: ModalFrameProps) {
  const reducedMotion = useReducedMotion();
  const [isThere, setThere] = useState(visible);
  // On its way out it shows what it last showed, which its owner may have let go of.
  const [shownLast, setShownLast] = useState(children);
  if (visible && !isThere) setThere(true);
  if (visible && children !== shownLast) setShownLast(children);
  const [isPanel, setPanel] = useState(false);
  const context = useMemo(() => ({ isOpen: visible, setPanel }), [visible]);
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(setThere, MOTION_DURATION.base, false);
    return () => clearTimeout(timer);
  }, [visible]);
  // For a browser's Back; phones tell their modals by themselves.
  useBackButton(visible && !!onRequestClose, () => onRequestClose?.());
  useEffect(() => returnFocus, []);
  const content = useRef<View>(null);
  const setContent = useCallback((view: View | null) => {
    content.current = view;
    nameDialog?.(view);
  }, []);
  useLayoutEffect(() => letThrough(content.current, !visible), [visible]);
  return (
    <ModalLayer
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={visible || (isThere && !reducedMotion)}
      onDismiss={returnFocus}
      onRequestClose={visible ? onRequestClose : undefined}
      // On its way out it hides nothing from a screen reader any more.
      accessibilityViewIsModal={visible}
      testID={testID}
    >
      <GestureRoot>
        <AnimatedView
          accessibilityElementsHidden={!visible}
          importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
          style={[
            styles.content,
            !reducedMotion && !isPanel && FADE,
            !visible && styles.leaving,
            !visible && !isPanel && styles.faded,
          ]}
        >
          <ModalContext value={context}>
            <View ref={setContent} style={frameColumnStyle}>
              <ToastHost isOpen={visible} />
              {visible ? children : shownLast}
            </View>
          </ModalContext>
        </AnimatedView>
      </GestureRoot>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, opacity: 1 },
  leaving: { pointerEvents: 'none' },
  faded: { opacity: 0 },
});
