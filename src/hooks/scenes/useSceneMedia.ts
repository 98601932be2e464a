import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { isInDanger } from '@/domain/chat/inDanger';
import { getGenerateChatSceneImageUseCase, getGenerateSceneVideoUseCase } from '@/domain/scenes/orderScene';
import { useAdventure, useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { agreeToUndrawn } from '@/hooks/pictures/agreeToUndrawn';
import { useAction } from '@/hooks/shared/useAction';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import type { ChatMessage } from '@/rules/chat/messages';
import { buildInteractionPairs } from '@/rules/chat/pairs';
import { findSceneMessage } from '@/rules/scenes/sceneMessage';
import { isBeingMade, type SceneImageTask } from '@/rules/scenes/task';
import type { SceneVideoOptions } from '@/rules/scenes/video';
import { logger } from '@/services/shared/logger';
import { sceneMediaRepository } from '@/services/scenes/sceneMediaRepository';
import {
  addPending,
  removePending,
  selectPendingMessageId,
  type SceneMediaType,
} from '@/state/slices/sceneMediaGenerationSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import type { SceneMedia } from './sceneMedia';

/** An order was taken: what it leads to is seen at once, or a little later. */
const LONGEST_LOOK_MS = 5000;

/** Settles when `look` has seen what it waits for, and after a while in any case. */
function untilSeen(look: (seen: () => void) => () => void): Promise<void> {
  let stop = () => {};
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<void>((resolve) => {
    timer = setTimeout(resolve, LONGEST_LOOK_MS);
    stop = look(resolve);
  }).finally(() => {
    clearTimeout(timer);
    stop();
  });
}

const NOTHING: readonly SceneImageTask[] = [];

/** The pictures and films of the open chat: what there is, what is being made, and how to order more. */
export function useSceneMedia({ ask, setBackground }: Pick<SceneMedia, 'ask' | 'setBackground'>) {
  const { sessionId, character, speaker, settings, verdict, capabilities, conversation, isTrial } =
    useOpenChat();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { successFeedback } = useHapticFeedback();
  const { sceneImageMinInteractions } = useRemoteConfig();
  const { gameState } = useAdventure();
  const mayOrder = !isTrial && character !== null && capabilities.canGenerateSceneImage;
  const { romance } = verdict;

  const { data: tasks = NOTHING } = useRealtimeSubscription<readonly SceneImageTask[]>(
    isTrial ? null : ['sceneImageTasks', sessionId],
    (account, tell, fail) => sceneMediaRepository.followTasks(account, sessionId, tell, fail),
  );

  const chatKey = `session:${sessionId}`;
  const image = useAppSelector((state) => selectPendingMessageId(state, 'image', chatKey));
  const video = useAppSelector((state) => selectPendingMessageId(state, 'video', chatKey));

  /** Shows the order as taken until the back end's own note of it is seen. */
  async function whileOrdered(mediaType: SceneMediaType, messageId: string, order: () => Promise<void>) {
    dispatch(addPending({ mediaType, chatKey, messageId }));
    try {
      await order();
    } finally {
      dispatch(removePending({ mediaType, chatKey }));
    }
    void successFeedback();
  }

  const [draw] = useAction(
    async (account, messageId: string, instructions: string) => {
      const isAgreed = await agreeToUndrawn({
        text: instructions,
        name: settings.speakerName,
        confirm: t('chat.sceneComposer.confirm'),
        price: getGenerateChatSceneImageUseCase().getCost(),
        until: account.signal,
      });
      if (!isAgreed) return;
      await whileOrdered('image', messageId, async () => {
        const { name = '', description = '' } = gameState?.location ?? {};
        const taskId = await getGenerateChatSceneImageUseCase().execute(account, {
          messages: conversation.snapshot().messages,
          messageId,
          character: character!,
          speaker,
          verdict,
          instructions,
          place: [name, description].filter(Boolean).join('. '),
        });
        await untilSeen((seen) =>
          sceneMediaRepository.watchTask(taskId, seen, (error) => logger.warn('SCENE_NOT_FOLLOWED', error)),
        );
      });
    },
    { name: ['sceneImage', sessionId], failed: 'chat.sceneComposer.failed' },
  );

  const [film] = useAction(
    (account, message: ChatMessage, options: SceneVideoOptions) =>
      whileOrdered('video', message.id, async () => {
        await getGenerateSceneVideoUseCase().execute(account, sessionId, message, options);
        const before = message.metadata?.sceneVideoRequest?.requestedAt;
        const isNoted = () => {
          const { metadata } = conversation.snapshot().messages.find(({ id }) => id === message.id) ?? {};
          return metadata?.sceneVideoRequest?.requestedAt !== before;
        };
        await untilSeen((seen) => {
          const look = () => isNoted() && seen();
          look();
          return conversation.subscribe(look);
        });
      }),
    { name: ['sceneVideo', sessionId], failed: 'chat.sceneVideo.failed' },
  );

  /** Once the character has answered, in a talk that has become one. */
  const newest = useConversation(({ messages }) => {
    const pairs = buildInteractionPairs(messages);
    const replies = pairs.at(-1)?.assistantMessages ?? [];
    const isComplete = replies.every(({ status }) => status === 'completed');
    if (!isComplete || pairs.length < sceneImageMinInteractions) return null;
    const message = findSceneMessage(replies);
    return message && !message.metadata?.sceneImageUrl ? message.id : null;
  });
  /** Nobody who is in danger is offered a picture of that. */
  const [fit, setFit] = useState<string | null>(null);
  const look = useEffectEvent(() => isInDanger(conversation.snapshot().messages, settings.conversationMode));
  useEffect(() => {
    if (newest) void look().then((isAtRisk) => isAtRisk || setFit(newest));
  }, [newest]);
  // One order is placed at a time: a second one would be passed over.
  const offered = mayOrder && newest === fit && image === null ? newest : null;
  const isDrawing = image !== null || tasks.some(isBeingMade);

  const actions = useSteady({
    ask,
    setBackground,
    film: (message: ChatMessage, options: SceneVideoOptions) => void film(message, options),
    draw: (messageId: string, instructions: string) => void draw(messageId, instructions),
  });
  const media = useMemo<SceneMedia>(
    () => ({
      tasks,
      offered,
      ordered: { image, video },
      isDrawing,
      ask: actions.ask,
      film: mayOrder ? actions.film : undefined,
      setBackground: actions.setBackground,
      romance,
    }),
    [tasks, offered, image, video, isDrawing, actions, mayOrder, romance],
  );
  return { media, draw: actions.draw };
}
