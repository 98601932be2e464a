import { use } from 'react';

import { AppBottomSheet, type AppBottomSheetProps } from '@/components/shared/AppBottomSheet';
import { OpenChatContext } from '@/hooks/chat/openChat';

/** A bottom sheet of the chat. It is drawn at the app's root, so it hands the open chat on to what lies in it. */
export function ChatSheet({ children, footerComponent, ...sheet }: AppBottomSheetProps) {
  const chat = use(OpenChatContext);
  return (
    <AppBottomSheet
      {...sheet}
      footerComponent={footerComponent && <OpenChatContext value={chat}>{footerComponent}</OpenChatContext>}
    >
      <OpenChatContext value={chat}>{children}</OpenChatContext>
    </AppBottomSheet>
  );
}
