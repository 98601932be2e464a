import { useState } from 'react';

import type { ChatPlace } from '@/domain/chat/chatTurn';
import { getSendMessageUseCase, TRIAL_ENDED } from '@/domain/chat/sendMessage';
import { useAccount } from '@/hooks/account/useAccount';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { isStorageFailure } from '@/platform/storageFailure';
import { resolveVoiceOffSuggestion, type VoiceCosts } from '@/rules/chat/voiceOffSuggestion';
import { PICTURE_ALONE } from '@/rules/chat/messages';
import { isOwnerChanged } from '@/services/account/accountScope';
import type { ChatDraft, DraftContent } from '@/services/chat/draft';
import { uploadChatImage } from '@/services/chat/sentPictures';
import { withTimeout } from '@/services/shared/withTimeout';
import { store } from '@/state/store';

interface Sending {
  /** Null while nobody can answer, or it isn't known whether the replies are to be spoken. */
  place: ChatPlace | null;
  draft: ChatDraft;
  costs: Pick<VoiceCosts, 'textCost' | 'voiceCost'>;
  onTrialEnded: () => void;
}

interface SendOptions {
  /** Whatever the switch says: it has just been turned off. */
  withoutVoice?: boolean;
  /** Called as soon as the message is in the chat. */
  listed?: () => void;
}

const UPLOAD_MS = 30_000;

/** How a message leaves an open chat, and what happens when it is refused. What this gives stays the same. */
export function useChatSending({ place, draft, costs, onTrialEnded }: Sending) {
  const account = useAccount();
  const { errorFeedback } = useHapticFeedback();
  const [refused, setRefused] = useState<DraftContent | null>(null);

  async function upload(picture: string, hasWords: boolean): Promise<string | undefined> {
    if (!account || !place) return undefined;
    try {
      const uploading = uploadChatImage(account, place.character.sessionId, picture);
      return await withTimeout(uploading, UPLOAD_MS, 'picture upload');
    } catch (error) {
      const text = 'profile.avatar.uploadErrorMessage';
      if (!hasWords) throw isOwnerChanged(error) || isStorageFailure(error) ? error : new Error(text);
      // The words go all the same.
      tellFailure(error, text);
      return undefined;
    }
  }

  /** Whether the message was taken. */
  async function follow(sending: Promise<boolean>, content: DraftContent | null): Promise<boolean> {
    try {
      if (!(await sending)) errorFeedback();
      return true;
    } catch (error) {
      if (isOwnerChanged(error)) return true;
      if (error instanceof Error && error.message === TRIAL_ENDED) {
        onTrialEnded();
        return false;
      }
      errorFeedback();
      tellFailure(error, 'common.error.chat.invalidAiResponse', () => {
        const { points } = store.getState().points;
        const { isTrial, enableVoiceSynthesis: voiceEnabled } = place!;
        const suggestion = resolveVoiceOffSuggestion({ ...costs, points, isTrial, voiceEnabled });
        if (!content || suggestion !== 'blocked') return false;
        setRefused(content);
        return true;
      });
      return false;
    }
  }

  const sending = useSteady({
    /** Tells whether the message was taken: if not, text and picture belong back into the composer. */
    async send(content: DraftContent, { withoutVoice, listed }: SendOptions = {}): Promise<boolean> {
      const { picture } = content;
      const text = content.text.trim() || (picture ? PICTURE_ALONE : '');
      if (!account || !place || !text) return false;
      setRefused(null);
      const attached = picture && {
        attachedImageUrl: picture,
        upload: () => upload(picture, text !== PICTURE_ALONE),
      };
      const chat = withoutVoice ? { ...place, enableVoiceSynthesis: false } : place;
      const taking = getSendMessageUseCase().execute(account, { text, ...attached }, chat);
      listed?.();
      return follow(taking, content);
    },
    /** The same for what isn't sent by the composer; it belongs there when it is refused. */
    async say(content: DraftContent, options?: SendOptions): Promise<void> {
      if (!(await sending.send(content, options))) draft.putBack(content);
    },
    /** For a message that has failed. */
    async sendAgain(id: string): Promise<void> {
      setRefused(null);
      if (account && place) await follow(getSendMessageUseCase().sendAgain(account, id, place), null);
    },
    forgetRefused: () => setRefused(null),
  });

  return { ...sending, refused };
}
