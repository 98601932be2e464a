import { useIsScreenSeen } from '@/hooks/ui/screenSeen';

import { DialogHost } from './DialogHost';
import { ModalFrame, type ModalFrameProps } from './ModalFrame';

/** A transparent modal over the app's column, above which dialogs and toasts still show. Use it for every modal. */
export function AppModal({ children, visible = true, ...props }: ModalFrameProps) {
  const isSeen = useIsScreenSeen();
  return (
    <ModalFrame {...props} visible={visible && isSeen}>
      <DialogHost />
      {children}
    </ModalFrame>
  );
}
