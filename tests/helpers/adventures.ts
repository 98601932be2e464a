import type { Turn } from '@/backend/ai';
import { loadBook } from '@/backend/ai/companion';
import type { Role } from '@/backend/ai/companion/scene';
import { playAdventure } from '@/backend/ai/gamemaster/play';
import { SCENES, type SceneId, type Way } from '@/backend/ai/gamemaster/plot';
import { loadGameMaster } from '@/backend/ai/gamemaster/quests';
import { modeOf } from '@/backend/seed/characters';
import { towns } from '@/backend/seed/characters/people';
import type { Guide } from '@/backend/seed/characters/people/person';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { readNextGame } from '@/rules/rpg/answer';
import { resolveCheck, rollD20 } from '@/rules/rpg/dice';
import type { RPGInitialState, RPGTurn } from '@/rules/rpg/gameState';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';

/** Who leads an adventure from the first day on, in every language. */
export const adventurers = SUPPORTED_LANGUAGES.flatMap((language) =>
  towns[language].guides.flatMap((guide) => (guide.mode === 'rpg' ? [{ language, guide }] : [])),
);

type Choose = (ways: Way[], choices: string[]) => number;

const chance = (most: number) => Math.floor(Math.random() * most);
const orFirst = (place: number) => Math.max(0, place);

/** What people go by who choose. */
export const STYLES: Record<string, Choose> = {
  'by chance': (_ways, choices) => chance(choices.length),
  'always the first': () => 0,
  boldly: (ways) => orFirst(ways.findIndex(({ isBold }) => isBold)),
  // Whatever does them good, as soon as it is offered.
  carefully: (ways, choices) =>
    choices.length > ways.length
      ? ways.length
      : orFirst(ways.findIndex(({ isBold, hurts }) => !isBold && !hurts)),
};

export interface Playing {
  isLost: boolean;
  turns: number;
  rolls: number;
  misses: number;
  /** The last roll had been announced as one that may be the last. */
  wasTold: boolean;
  scenes: string[];
  /** As the next adventure of the same player gets it. */
  told: string;
}

/** Plays an official adventure from its opening line to its end. */
export async function playThrough(
  { language, guide }: { language: LanguageCode; guide: Guide },
  choose: Choose,
  seen = '',
): Promise<Playing> {
  const [texts, book] = await Promise.all([loadGameMaster(language), loadBook(language)]);
  const setUp = modeOf(guide).rpgInitialState as RPGInitialState;
  const role: Role = { name: guide.name, personality: '', occupation: '', tags: [], openingLine: '' };
  const now = chance(1e9);
  const playing: Playing = {
    isLost: false,
    turns: 0,
    rolls: 0,
    misses: 0,
    wasTold: false,
    scenes: [],
    told: '',
  };
  let state = mergeRPGInitialState(setUp);
  let content = setUp.choices![chance(2)]!;
  const messages: Turn[] = [];
  for (;;) {
    messages.push({ role: 'user', content });
    const turn: RPGTurn = playAdventure(texts, book, {
      ...{ kind: 'adventure', language, role, state, romance: false, setUp, seen, now },
      messages: messages.slice(-40),
      firstChoices: setUp.choices,
    });
    messages.push({ role: 'assistant', content: `${turn.narration}\n${turn.characterDialogue}` });
    state = readNextGame(state, turn.gameState);
    playing.turns++;
    if (turn.status !== 'playing') {
      return { ...playing, isLost: turn.status === 'gameover', told: state.story!.told };
    }
    const scene = state.story!.scene as SceneId;
    if (playing.scenes.at(-1) !== scene) playing.scenes.push(scene);
    const { pendingCheck: check, choices } = turn;
    if (check) {
      const roll = rollD20();
      playing.rolls++;
      playing.wasTold = check.stake === texts.lastStake;
      if (!resolveCheck(check, state.player, roll).success) playing.misses++;
      content = `[${check.label}] d20 ${roll} = …`;
    } else {
      const hasFood = state.items!.some(({ type }) => type === 'consumable');
      const ways = SCENES[scene].ways!.filter(({ spends }) => hasFood || !spends);
      content = choices![choose(ways, choices!)]!;
    }
  }
}
