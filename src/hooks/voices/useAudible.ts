import { useEffect, useSyncExternalStore } from 'react';

import { canPlay, canSpeak, followAudible, seenToPlay, seenToSpeak } from '@/services/voices/audible';

function useLook<Asked>(
  asked: Asked | null | undefined,
  look: (asked: Asked) => Promise<boolean>,
  seen: (asked: Asked) => boolean | undefined,
): boolean | undefined {
  useEffect(() => {
    if (asked != null) void look(asked);
  }, [asked, look]);
  return useSyncExternalStore(followAudible, () => (asked == null ? false : seen(asked)));
}

/** Whether replies in this language can be heard here; undefined until that is known. It may change. */
export const useCanSpeak = (language: string | null | undefined) => useLook(language, canSpeak, seenToSpeak);

/** The same for the sound at one address; without an address there is nothing to hear. */
export const useCanPlay = (address: string | null | undefined) => useLook(address, canPlay, seenToPlay);
