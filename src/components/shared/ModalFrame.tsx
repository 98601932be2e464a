import type { ReactNode } from 'react';
import { Modal, View, type ModalProps } from 'react-native';

import { GestureRoot } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { frameColumnStyle } from '@/theme';

import { ToastHost } from './ToastHost';

export interface ModalFrameProps extends Pick<ModalProps, 'visible' | 'animationType' | 'onShow' | 'testID'> {
  children: ReactNode;
  /** The system's back action, or the escape key. */
  onRequestClose: () => void;
}

/** What `AppModal` and the dialog have in common. */
export function ModalFrame({ children, animationType = 'fade', ...props }: ModalFrameProps) {
  const reducedMotion = useReducedMotion();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={reducedMotion ? 'none' : animationType}
      {...props}
    >
      <GestureRoot>
        <View style={frameColumnStyle}>
          <ToastHost isOpen={props.visible} />
          {children}
        </View>
      </GestureRoot>
    </Modal>
  );
}
