import { useState } from 'react';

import { GiftSelectionModal } from '@/components/gifts/GiftSelectionModal';
import { GiftSentCelebration } from '@/components/gifts/GiftSentCelebration';
import { useGiftHandler } from '@/hooks/gifts/useGiftHandler';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { receiverOf } from '@/rules/gifts/receiver';
import { speakerCatalogue } from '@/services/speakers/speakerCatalogue';

interface ChatGiftsProps {
  character: SessionCharacter;
  speakerStyleId?: number;
  characterName: string;
  avatarUrl?: string;
  isHistoryLoaded: boolean;
  isOpen: boolean;
  onClose: () => void;
  onNavigateToPoints: () => void;
}

/** The gifts of a chat: chosen, celebrated, and answered by the character. */
export function ChatGifts({
  character,
  speakerStyleId,
  characterName,
  avatarUrl,
  isHistoryLoaded,
  isOpen,
  onClose,
  onNavigateToPoints,
}: ChatGiftsProps) {
  const [celebration, setCelebration] = useState<{ key: number; intimacyBonus: number } | null>(null);
  const { handleGiftSent } = useGiftHandler({
    character,
    speakers: speakerCatalogue,
    speakerStyleId,
    isHistoryLoaded,
  });
  return (
    <>
      <GiftSelectionModal
        suppressSuccessToast
        visible={isOpen}
        onClose={onClose}
        characterId={receiverOf(character)}
        characterName={characterName}
        avatarUrl={avatarUrl}
        onNavigateToPoints={onNavigateToPoints}
        onGiftSent={(gift) => {
          setCelebration({ key: Date.now(), intimacyBonus: gift.intimacyBonus });
          void handleGiftSent(gift);
        }}
      />
      {celebration ? (
        <GiftSentCelebration {...celebration} key={celebration.key} onFinish={() => setCelebration(null)} />
      ) : null}
    </>
  );
}
