import { useRouter } from 'expo-router';
import { Image as PictureIcon } from 'phosphor-react-native';
import { use, useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';

import { HeaderButton } from '@/components/chat/ImmersiveChatHeader';
import { SceneMediaActionBottomSheet } from '@/components/chat/SceneMediaActionBottomSheet';
import { useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useSceneAvatarManager } from '@/hooks/characters/useSceneAvatarManager';
import { SceneMediaContext } from '@/hooks/scenes/sceneMedia';
import { useSceneMedia } from '@/hooks/scenes/useSceneMedia';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import type { SceneImageTask } from '@/rules/scenes/task';
import { IconSizes, useTheme } from '@/theme';

import { SceneImageRequestModal } from './SceneImageRequestModal';

export type SceneBackground = Pick<SceneImageTask, 'imageUrl' | 'focus'>;

interface ChatScenesProps {
  setBackground: (background: SceneBackground | null) => void;
  children: ReactNode;
}

/** Lets the open chat have pictures and films of what happens in it. */
export function ChatScenes({ setBackground, children }: ChatScenesProps) {
  const [asked, setAsked] = useState<string | null>(null);
  const [wished, setWished] = useState<{ messageId: string; text: string }>();
  const { t } = useTranslation();
  const router = useRouter();
  const { sessionId, settings, avatarUrl } = useOpenChat();

  /** The picture is drawn from the character's. */
  async function offerFace() {
    const isWanted = await askToConfirm({
      title: t('chat.sceneComposer.noFaceTitle', { name: settings.speakerName }),
      message: t('chat.sceneComposer.noFaceMessage'),
      confirm: t('chat.sceneComposer.noFaceConfirm'),
    });
    if (isWanted) router.push(`/character/${sessionId}/session-settings`);
  }

  const { media, draw } = useSceneMedia({
    ask: (messageId) => (avatarUrl ? setAsked(messageId) : void offerFace()),
    setBackground(imageUrl) {
      const { focus = 0.5 } = media.tasks.find((task) => task.imageUrl === imageUrl) ?? {};
      setBackground(imageUrl ? { imageUrl, focus } : null);
    },
  });
  return (
    <SceneMediaContext value={media}>
      {children}
      <SceneImageRequestModal
        messageId={asked}
        before={wished?.messageId === asked ? wished?.text : undefined}
        onClose={() => setAsked(null)}
        onConfirm={(messageId, text) => {
          setWished({ messageId, text });
          draw(messageId, text);
        }}
      />
    </SceneMediaContext>
  );
}

/** The pictures of the chat, behind a button that shows that another one is being made. */
export function SceneMediaButton({ background }: { background: string | null }) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const { sessionId } = useOpenChat();
  const media = use(SceneMediaContext)!;
  const { isApplied, toggle: toggleAvatar } = useSceneAvatarManager(sessionId);
  const isFilming = useConversation(({ messages }) =>
    messages.some(({ metadata }) => metadata?.sceneVideoStatus === 'pending' && !metadata.sceneVideoUrl),
  );
  const [isOpen, setOpen] = useState(false);
  const images = media.tasks.filter(({ status, imageUrl }) => status === 'completed' && imageUrl);
  const isBusy = media.isDrawing || isFilming || media.ordered.video !== null;
  // The header of a narrow phone has little room.
  if (!images.length && !isBusy) return null;
  return (
    <>
      <HeaderButton
        accessibilityLabel={t('chat.mediaAction.title')}
        accessibilityState={{ busy: isBusy }}
        onPress={() => setOpen(true)}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color={ui.text.primary} />
        ) : (
          <PictureIcon size={IconSizes.sm} color={ui.text.primary} />
        )}
      </HeaderButton>
      <SceneMediaActionBottomSheet
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        images={images}
        currentImageUrl={background}
        onSelectImage={(imageUrl) => {
          media.setBackground(imageUrl);
          setOpen(false);
        }}
        onResetBackground={() => media.setBackground(null)}
        isSceneAvatarApplied={({ id }) => isApplied(id)}
        onToggleSceneAvatar={toggleAvatar}
      />
    </>
  );
}
