import { createContext, use } from 'react';
import { Modal, StyleSheet, View, type ModalProps } from 'react-native';

import { createTopmost } from './useTopmost';

const WithinModal = createContext(false);
const useIsTopmost = createTopmost();

/**
 * An iPhone refuses a modal while another one is shown or still moves away. Of two that close together, it can leave the
 * lower one, which can't be seen and takes every touch. So the system gets one at a time, the newest, which doesn't move
 * itself; and what opens within that is only drawn over it.
 */
export function ModalLayer({ visible = true, children, ...props }: ModalProps) {
  const isWithin = use(WithinModal);
  if (!isWithin) {
    return (
      <SystemModal {...props} visible={visible}>
        {children}
      </SystemModal>
    );
  }
  return visible ? (
    <View accessibilityViewIsModal={props.accessibilityViewIsModal} style={styles.over}>
      {children}
    </View>
  ) : null;
}

function SystemModal({ visible, children, ...props }: ModalProps) {
  const isTopmost = useIsTopmost(visible);
  return (
    <Modal {...props} visible={isTopmost}>
      <WithinModal value>
        <View accessibilityViewIsModal={props.accessibilityViewIsModal} style={styles.whole}>
          {children}
        </View>
      </WithinModal>
    </Modal>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Toasts are seen above it.
  over: { position: 'absolute', inset: 0, zIndex: 999 },
});
