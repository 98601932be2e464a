import { describeCharacter } from '@/rules/characters/describeCharacter';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { generateUserProfileSection } from '@/rules/chat/userProfileSection';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import type { Language } from '@/rules/shared/language';

import { withoutRomance } from './friends';
import type { RPGGoal, RPGInitialState } from './gameState';
import { ensureArray } from './savedGame';

interface Told {
  heading: string;
  text: string;
}

/** What the game master's instruction says in one language. */
export interface RPGInstructionTexts {
  opening: string;
  story: Told;
  genres: Record<'combat' | 'romance' | 'exploration' | 'survival' | 'business' | 'mystery', Told>;
  goals: Told & { main: string; sub: string };
  rulesHeading: string;
  /** The words that stand for a value in the reply's form, and what its two texts are. */
  form: {
    number: string;
    text: string;
    narration: string;
    dialogue: string;
    playerStats: readonly string[];
    partyStats: readonly string[];
  };
  /** `name` is empty for a character without one. */
  rules: (given: { name: string; form: string; romance: boolean }) => string[];
  character: { heading: string; closing: string };
}

export interface RPGSystemPromptParams {
  /** The character as the user knows it. */
  settings: SessionSettings;
  /** How the adventure was set up; where it stands now is sent beside the instruction. */
  setUp?: RPGInitialState;
  userProfile?: string;
  /** What the character may be to this user. */
  verdict: ContentVerdict;
}

const SAME_LANGUAGE =
  "Important: Respond in the same language as the user's message. If the user writes in Spanish, respond in Spanish; if in Japanese, in Japanese; and so on for any language.";

function describeForm(form: RPGInstructionTexts['form']): string {
  const { number, text, narration, dialogue } = form;
  const stats = (names: readonly string[]) => `{ ${names.map((name) => `"${name}": ${number}`).join(', ')} }`;
  return `{
  "narration": "${narration}",
  "characterDialogue": "${dialogue}",
  "gameState": {
    "player": {
      "hp": ${number},
      "maxHp": ${number},
      "level": ${number},
      "experience": ${number},
      "experienceToNext": ${number},
      "customStats": ${stats(form.playerStats)}
    },
    "party": [
      { "id": "${text}", "name": "${text}", "hp": ${number}, "maxHp": ${number}, "customStats": ${stats(form.partyStats)} }
    ],
    "items": [
      { "id": "${text}", "name": "${text}", "quantity": ${number}, "type": "consumable" | "equipment" | "key" }
    ],
    "location": { "name": "${text}", "description": "${text}" },
    "goals": { "mainGoal": {...}, "subGoals": [...] }
  }
}`;
}

const describeGoal = ({ title, description }: RPGGoal) =>
  description ? `- ${title}: ${description}` : `- ${title}`;

/** Tells a model to lead an adventure and to speak as the character in it. The caller adds the rule that ends every instruction. */
export function buildRPGInstruction(
  texts: RPGInstructionTexts,
  language: Language,
  { settings, setUp = {}, userProfile, verdict }: RPGSystemPromptParams,
): string {
  const { romance } = verdict;
  const { rpgGenre = '', rpgCustomDirection, goals } = romance ? setUp : withoutRomance(setUp);
  const { story, character } = texts;
  const genre = Object.hasOwn(texts.genres, rpgGenre)
    ? texts.genres[rpgGenre as keyof typeof texts.genres]
    : undefined;
  const subGoals = ensureArray<RPGGoal>(goals?.subGoals);
  const rules = texts.rules({
    name: settings.speakerName ?? '',
    form: describeForm(texts.form),
    romance,
  });
  return [
    SAME_LANGUAGE,
    texts.opening,
    rpgCustomDirection && `${story.heading}\n${story.text}\n${rpgCustomDirection}`,
    genre && `${genre.heading}\n${genre.text}`,
    goals &&
      `${texts.goals.heading}\n${texts.goals.text}\n\n${texts.goals.main}\n${describeGoal(goals.mainGoal)}`,
    subGoals.length > 0 && `${texts.goals.sub}\n${subGoals.map(describeGoal).join('\n')}`,
    texts.rulesHeading,
    ...rules.map((rule, index) => `${index + 1}. ${rule}`),
    `${character.heading}\n${describeCharacter(settings, verdict, language)}\n\n${character.closing}`,
    generateUserProfileSection(userProfile, language.code),
  ]
    .filter(Boolean)
    .join('\n\n');
}
