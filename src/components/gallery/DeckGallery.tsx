import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { portraits } from '@/assets/characters';
import { CharacterDeckFeed } from '@/components/home/deck/CharacterDeckFeed';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { showInfo } from '@/platform/toast';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { spokenAddress } from '@/rules/voices/spokenAddress';
import { queryClient } from '@/state/queryClient';

import { signIn } from './signIn';

const PAGE = 10;
const PICTURES = Object.values(portraits);
const NAMES = ['Mia', 'Maximiliane von Hohenfels', 'Theo', 'Ines', 'Bruno', 'Lotte'];
const LIVES = [
  'Runs the ferry between the islands.',
  'Repairs old radios in a cellar full of voices, and knows every song that was played on them in the last fifty years. '.repeat(
    3,
  ),
];

const pictureAt = (place: number) => shippedPictureAddress(PICTURES[place % PICTURES.length]!);

function makeCard(place: number): ImmersiveFeedItem {
  const label = `${NAMES[place % NAMES.length]} ${place + 1}`;
  return {
    kind: 'character',
    id: `session_made_${place}`,
    label,
    description: LIVES[place % LIVES.length]!,
    avatarUrl: pictureAt(place),
    // Each third is the user's own, with more pictures.
    sceneAvatarUrls: place % 3 === 0 ? [pictureAt(place + 1), pictureAt(place + 2)] : undefined,
    engine: 'veltris',
    openingDialogueAudioUrl:
      place % 4 === 3
        ? undefined
        : spokenAddress({ text: `Hello, I am ${label}.`, language: 'en', pitch: 1, pace: 1 }),
    conversationMode: place % 2 ? 'novel-style' : 'real-conversation',
    isOfficial: place % 5 === 0,
    isPublicCharacter: place % 3 !== 0,
    creatorNickname: 'KOVANI',
    tags: ['anime', 'for-women', 'radio', 'sea', 'evenings', 'old songs', 'seventh'],
    likeCount: place * 137,
    blendedScore: 1,
    feedScore: 1,
    primaryOrigin: 'language',
  };
}

/** A made-up deck. Loading more fails once, at the end of the first cards that were added. */
export function DeckGallery({ count, more }: { count: number; more: number }) {
  const [cards, setCards] = useState(() => Array.from({ length: count }, (_, place) => makeCard(place)));
  const [isFetching, setFetching] = useState(false);
  const [error, setError] = useState<Error | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const end = count + more;
  useEffect(() => void signIn(), []);

  function loadMore() {
    setFetching(true);
    setTimeout(() => {
      setFetching(false);
      if (!hasFailed && cards.length > count) {
        setFailed(true);
        return setError(new Error('made up'));
      }
      setError(null);
      const next = Math.min(end, cards.length + PAGE);
      setCards([
        ...cards,
        ...Array.from({ length: next - cards.length }, (_, place) => makeCard(cards.length + place)),
      ]);
    }, 400);
  }

  return (
    <QueryClientProvider client={queryClient}>
      <CharacterDeckFeed
        items={cards}
        isLoading={false}
        hasMore={cards.length < end}
        isFetchingNextPage={isFetching}
        error={error}
        onEndReached={loadMore}
        onRetry={loadMore}
        onOpenChat={({ label }) => showInfo(label)}
        onMoreOptions={({ label }) => showInfo('Actions', label)}
      />
    </QueryClientProvider>
  );
}
