import { DialogHost } from './DialogHost';
import { ModalFrame, type ModalFrameProps } from './ModalFrame';

/** A transparent modal over the app's column, above which dialogs and toasts still show. Use it for every modal. */
export function AppModal({ children, ...props }: ModalFrameProps) {
  return (
    <ModalFrame {...props}>
      <DialogHost />
      {children}
    </ModalFrame>
  );
}
