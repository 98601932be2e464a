import { useEffect, useEffectEvent, useRef } from 'react';

import type { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { maySound, onNextTouch } from '@/platform/firstTouch';
import type { ChatMessage } from '@/rules/chat/messages';

interface AutoPlay {
  /** The newest reply. */
  reply: ChatMessage | undefined;
  player: Pick<ReturnType<typeof useAudioPlayer>, 'playAudio' | 'isPlaying' | 'currentAudioUrl'>;
  /** The user's setting; on, when it is missing. */
  isOn?: boolean;
}

const AFTER_TOUCH_MS = 200;

/** Speaks the newest reply when its voice arrives, once, unless something else is being heard. */
export function useAutoPlayAudio({ reply, player, isOn = true }: AutoPlay): void {
  const address = reply?.metadata?.audioStorageUrl;
  const last = useRef(address);

  const play = useEffectEvent((arrived: string) => {
    const { isPlaying, currentAudioUrl, playAudio } = player;
    const isSpoken = isOn && reply?.status !== 'failed' && !reply?.metadata?.isNotification;
    if (isSpoken && !isPlaying && currentAudioUrl !== arrived) void playAudio(arrived);
  });

  useEffect(() => {
    const isNew = address !== last.current;
    last.current = address;
    if (!isNew || !address) return;
    if (maySound()) return play(address);
    // A touch that meant a play button has done its work by then.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWaiting = onNextTouch(() => (timer = setTimeout(play, AFTER_TOUCH_MS, address)));
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [address]);
}
