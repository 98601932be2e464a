import { useEffect, useRef, useState } from 'react';

import { maySound, onNextTouch } from '@/platform/firstTouch';
import type { ChatMessage } from '@/rules/chat/messages';
import { findNewestReply } from '@/rules/chat/pairs';

interface AutoPlay {
  messages: readonly ChatMessage[];
  /** The replies whose voices are being made. */
  awaitedVoices: readonly string[];
  player: {
    playAudio: (address: string) => unknown;
    currentAudioUrl: string | null;
    isPlaying: boolean;
    isLoading: boolean;
    hasEnded: boolean;
    error: string | null;
  };
  /** The user's setting. */
  isOn: boolean;
}

const AFTER_TOUCH_MS = 200;

/**
 * Speaks the newest reply once, all its messages one after the other, unless something else is being heard. Gives what
 * to call when the user takes the player into their own hands.
 */
export function useAutoPlayAudio({ messages, awaitedVoices, player, isOn }: AutoPlay): () => void {
  const { playAudio, currentAudioUrl, isPlaying, isLoading, hasEnded, error } = player;
  /** Those that were heard, or are not to be heard by themselves any more. */
  const done = useRef(new Set<string>());
  /** What was begun here and may not be over. */
  const own = useRef<string | null>(null);
  const [isAllowed, setAllowed] = useState(maySound);

  useEffect(() => {
    if (isAllowed) return;
    // A touch that meant a play button has done its work by then.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWaiting = onNextTouch(() => (timer = setTimeout(setAllowed, AFTER_TOUCH_MS, true)));
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [isAllowed]);

  useEffect(() => {
    if (!isAllowed) return;
    const isOwn = currentAudioUrl !== null && currentAudioUrl === own.current;
    const reply = findNewestReply(messages);
    // Whoever pauses a reply, or plays something else meanwhile, still hears the next one.
    const isLeft = !isPlaying && !reply.some(({ metadata }) => metadata?.audioStorageUrl === own.current);
    if (isOwn && (isLoading || !(hasEnded || error || isLeft))) return;
    const next = reply.find(
      ({ id, metadata }) =>
        !done.current.has(id) && (metadata?.audioStorageUrl || awaitedVoices.includes(id)),
    );
    const address = next?.metadata?.audioStorageUrl;
    // One that is still being made keeps its place.
    if (!address) return;
    if (!isOn || (!isOwn && (isPlaying || isLoading))) {
      reply.forEach(({ id }) => done.current.add(id));
      return;
    }
    done.current.add(next.id);
    own.current = address;
    playAudio(address);
  }, [
    messages,
    awaitedVoices,
    isAllowed,
    isOn,
    currentAudioUrl,
    isPlaying,
    isLoading,
    hasEnded,
    error,
    playAudio,
  ]);

  return () => {
    own.current = null;
    findNewestReply(messages).forEach(({ id }) => done.current.add(id));
  };
}
