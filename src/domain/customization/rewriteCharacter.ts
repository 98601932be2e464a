import { drawGenre, getWriteCharacterUseCase } from '@/domain/creation/writeCharacter';
import type { CharacterGender } from '@/domain/characters/generateCharacter';
import { randomId } from '@/platform/randomId';
import type { CharacterDirection } from '@/rules/characters/direction';
import { drawInterests } from '@/rules/characters/interests';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { ownStoryOf } from '@/rules/creation/adventure';
import type { RPGElements } from '@/rules/rpg/setUp';
import { isSame } from '@/rules/shared/changes';
import { suitVoice } from '@/rules/voices/voiceChoice';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import type { Draft } from '@/services/shared/draft';

const MAX_INTERESTS = 5;

/** What the user asks an AI to make of a character. */
export interface CharacterWish {
  direction: CharacterDirection;
  /** Goes before the direction where there is one. */
  referenceText: string;
  /** What was asked for and hasn't come yet: whoever asks for the same again pays once. */
  order?: { id: string; asked: unknown; hasFailed?: boolean };
  /** What an AI has written for the adventure; the next generation replaces it. */
  written?: Partial<RPGElements>;
  /** What it has written for the character's face. */
  avatarPrompt?: string;
}

/** It was asked for, and the app was closed before it came. */
export const isAwaited = ({ order: last }: CharacterWish): boolean => !!last && !last.hasFailed;

function order(wish: Draft<CharacterWish>, asked: unknown): string {
  const { order: last } = wish.read();
  const id = last && isSame(last.asked, asked) ? last.id : randomId();
  wish.write({ order: { id, asked } });
  return id;
}

/** Has the character of a form written anew. Nothing is stored yet. */
export async function rewriteCharacter(
  account: AccountScope,
  draft: Draft<SessionSettings>,
  wish: Draft<CharacterWish>,
  speakers: readonly Speaker[],
): Promise<void> {
  const { direction, referenceText, written: before } = wish.read();
  const reference = referenceText.trim();
  const { conversationMode = 'real-conversation' } = draft.read();
  const gender = (draft.read().gender ?? 'female') as CharacterGender;
  if (conversationMode === 'rpg') {
    draft.write({ rpgInitialState: await drawGenre(account, draft.read().rpgInitialState) });
  }
  const setUp = draft.read().rpgInitialState;
  const asked = { gender, conversationMode, ...(reference ? { referenceText: reference } : { direction }) };
  const { settings, written, avatarPrompt } = await getWriteCharacterUseCase()
    .execute(account, { ...asked, setUp, written: before, requestId: order(wish, [asked, setUp]) })
    .catch((error) => {
      // Whoever comes back to the account still gets it.
      if (!isOwnerChanged(error)) {
        wish.write(({ order: last }) => ({ order: last && { ...last, hasFailed: true } }));
      }
      throw error;
    });
  const { rpgInitialState, speechCharacteristics, ...profile } = settings;
  // The story that is there already stays the character's.
  const story = ownStoryOf(setUp, before);
  draft.write((now) => ({
    ...profile,
    gender,
    // That of the person before would go on describing this one.
    occupation: reference ? undefined : direction.occupation,
    ...(rpgInitialState && {
      rpgInitialState: { ...rpgInitialState, ...(story.trim() && { rpgCustomDirection: story }) },
    }),
    ...(!reference && {
      speechCharacteristics,
      interests: drawInterests(MAX_INTERESTS),
      ...suitVoice(speakers, now),
    }),
  }));
  wish.write({ order: undefined, written, avatarPrompt });
}
