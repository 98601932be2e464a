import { useEffect, type ReactNode } from 'react';
import { View, type ModalProps } from 'react-native';

import { GestureRoot } from '@/platform/animated';
import { useBackButton } from '@/platform/backButton';
import { returnFocus } from '@/platform/lastFocus';
import { useReducedMotion } from '@/platform/motion';
import { nameDialog } from '@/platform/nameDialog';
import { frameColumnStyle } from '@/theme';

import { ModalLayer } from './ModalLayer';
import { ToastHost } from './ToastHost';

export interface ModalFrameProps extends Pick<ModalProps, 'visible' | 'animationType' | 'testID'> {
  children: ReactNode;
  /** The system's back action, or the escape key. Without it there is no such way out. */
  onRequestClose?: () => void;
}

/** What `AppModal` and the dialog have in common. */
export function ModalFrame({ children, animationType = 'fade', ...props }: ModalFrameProps) {
  const reducedMotion = useReducedMotion();
  // For a browser's Back; phones tell their modals by themselves.
  useBackButton(props.visible !== false && !!props.onRequestClose, () => props.onRequestClose?.());
  useEffect(() => returnFocus, []);
  return (
    <ModalLayer
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={reducedMotion ? 'none' : animationType}
      onDismiss={returnFocus}
      {...props}
    >
      <GestureRoot>
        <View ref={nameDialog} style={frameColumnStyle}>
          <ToastHost isOpen={props.visible} />
          {children}
        </View>
      </GestureRoot>
    </ModalLayer>
  );
}
