import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { portraits } from '@/assets/characters';
import { CharacterDeckFeed } from '@/components/home/deck/CharacterDeckFeed';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { showInfo } from '@/platform/toast';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { queryClient } from '@/state/queryClient';

import { signIn } from './signIn';

const PAGE = 10;
const PLACES = Object.keys(portraits);
const NAMES = ['Mia', 'Maximiliane von Hohenfels', 'Theo', 'Ines', 'Bruno', 'Lotte'];
const LIVES = [
  'Runs the ferry between the islands.',
  'Repairs old radios in a cellar full of voices, and knows every song that was played on them in the last fifty years. '.repeat(
    3,
  ),
];

/** Four seconds of a hum: a browser in tests has no voices. */
function hum(): string {
  const rate = 4000;
  const length = 4 * rate;
  const header = new DataView(new ArrayBuffer(44));
  const write = (at: number, text: string) =>
    [...text].forEach((letter, index) => header.setUint8(at + index, letter.charCodeAt(0)));
  write(0, 'RIFF');
  header.setUint32(4, 36 + length, true);
  write(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, rate, true);
  header.setUint32(28, rate, true);
  header.setUint16(32, 1, true);
  header.setUint16(34, 8, true);
  write(36, 'data');
  header.setUint32(40, length, true);
  const samples = Array.from({ length }, (_, index) =>
    Math.round(128 + 20 * Math.sin((2 * Math.PI * 196 * index) / rate)),
  );
  const bytes = [...new Uint8Array(header.buffer), ...samples];
  return `data:audio/wav;base64,${btoa(bytes.map((byte) => String.fromCharCode(byte)).join(''))}`;
}
const VOICE = hum();

const pictureAt = (place: number) => shippedPictureAddress(portraits[PLACES[place % PLACES.length]!]!);

function makeCard(place: number): ImmersiveFeedItem {
  const label = `${NAMES[place % NAMES.length]} ${place + 1}`;
  return {
    kind: 'character',
    // Those whom the back end knows can be liked.
    id: `session_official_${PLACES[place] ?? `made-${place}`}`,
    label,
    description: LIVES[place % LIVES.length]!,
    avatarUrl: pictureAt(place),
    // Each third is the user's own, with more pictures.
    sceneAvatarUrls: place % 3 === 0 ? [pictureAt(place + 1), pictureAt(place + 2)] : undefined,
    engine: 'veltris',
    openingDialogueAudioUrl: place % 4 === 3 ? undefined : VOICE,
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
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => void signIn().then(() => setSignedIn(true)), []);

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
        isLoading={!isSignedIn}
        hasMore={cards.length < end}
        isFetchingNextPage={isFetching}
        error={error}
        onEndReached={loadMore}
        onRetry={loadMore}
        onOpenChat={({ label }) => showInfo(label)}
        onOpenPage={({ label }) => showInfo(label)}
        onMoreOptions={({ label }) => showInfo('Actions', label)}
      />
    </QueryClientProvider>
  );
}
