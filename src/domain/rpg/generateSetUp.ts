import type { LanguageCode } from '@/constants/languages';
import {
  RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
  RPG_GOALS_SYSTEM_INSTRUCTIONS,
} from '@/content/characterInstructions/rpg';
import { loadRPGTexts } from '@/content/rpg';
import { getSetUpTexts, SET_UP_FORMAT, type SetUpTexts } from '@/content/rpg/setUpRequests';
import { YOUNG_READER_NOTE } from '@/content/safetyBan';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { readElements, readGoals, type RPGElements, type RPGGoals } from '@/rules/rpg/setUp';
import { assertAgeRule, breaksAgeRule, wordsAgainstAgeRule } from '@/rules/safety/ageRule';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import type { AccountScope } from '@/services/account/accountScope';
import { generateJsonWithQwen } from '@/services/characters/generateJson';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { translateKnown } from '@/services/voices/names';

interface AdventureWish {
  genre?: string;
  /** In the user's words. */
  story?: string;
  /** Who leads through it. */
  character?: { name?: string; personality?: string; occupation?: string };
}

interface Request {
  instructions: Readonly<Record<LanguageCode, string>>;
  write: (texts: SetUpTexts, wish: AdventureWish, language: string) => Promise<string> | string;
  /** What is shown of the answer to whoever is no adult. */
  befriend: (answer: object) => object;
}

async function ask(account: AccountScope, wished: AdventureWish, { instructions, write, befriend }: Request) {
  const user = await readStoredPolicyUser(account.userId);
  const isAdult = isAdultUser(user);
  const wish = isAdult || wished.genre !== 'romance' ? wished : { ...wished, genre: undefined };
  assertAgeRule(wish, user.profileAge, wordsAgainstAgeRule);
  const language = resolveDeviceLanguage();
  const texts = getSetUpTexts(language);
  const json = await generateJsonWithQwen(account, {
    systemInstruction: instructions[language] + SET_UP_FORMAT + (isAdult ? '' : `\n\n${YOUNG_READER_NOTE}`),
    message: await write(texts, wish, language),
    language,
    answers: { rpgGenre: wish.genre, storySetting: wish.story, ...wish.character },
  });
  let answer: object;
  try {
    answer = JSON.parse(json);
  } catch (error) {
    throw new Error('common.error.chat.parseFailed', { cause: error });
  }
  if (breaksAgeRule(answer, user.profileAge, wordsAgainstAgeRule)) throw new Error('error.character.ageRule');
  return { answer: isAdult ? answer : befriend(answer), defaults: texts.defaults };
}

const line = (label: string, value: string | undefined) => (value ? [label + value] : []);

const genreText = (genre: string, part: 'name' | 'description') =>
  translateKnown(`rpg.genres.${genre}.${part}`);

async function writeForElements(
  { elements }: SetUpTexts,
  { genre = '', story, character = {} }: AdventureWish,
  language: string,
): Promise<string> {
  const { name, personality, occupation } = character;
  const labels = elements.character;
  const { genres } = await loadRPGTexts(language);
  const special = Object.hasOwn(genres, genre) ? genres[genre as keyof typeof genres].text : '';
  return [
    [
      elements.ask(genreText(genre, 'name') ?? genre, genreText(genre, 'description') ?? ''),
      ...line(elements.direction, story),
    ],
    name || personality
      ? [
          labels.heading,
          ...line(labels.name, name),
          ...line(labels.personality, personality),
          ...line(labels.occupation, occupation),
          '',
          labels.closing,
        ]
      : [],
    [elements.requirements],
    special ? [elements.genre, special] : [],
    [elements.format],
  ]
    .filter((part) => part.length)
    .map((part) => part.join('\n'))
    .join('\n\n');
}

function writeForGoals(
  { goals }: SetUpTexts,
  { genre, story = '', character: { name, personality, occupation } = {} }: AdventureWish,
): string {
  const facts = [
    ...line(goals.genre, genre && (genreText(genre, 'name') ?? genre)),
    ...line(goals.name, name),
    ...line(goals.personality, personality),
    ...line(goals.occupation, occupation),
  ];
  return [goals.ask, `${goals.story}\n${story}`, facts.join('\n'), goals.requirements]
    .filter(Boolean)
    .join('\n\n');
}

/** Has an AI write what an adventure begins with: things, a place and an opening. It takes no points. */
export async function generateRPGElements(account: AccountScope, wish: AdventureWish): Promise<RPGElements> {
  const { answer, defaults } = await ask(account, wish, {
    instructions: RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
    write: writeForElements,
    befriend(answer) {
      const { initialStory, ...rest } = answer as Partial<RPGElements>;
      const { rpgCustomDirection, ...kept } = withoutRomance<RPGInitialState>({
        ...rest,
        ...(typeof initialStory === 'string' && { rpgCustomDirection: initialStory }),
      });
      return { ...kept, initialStory: rpgCustomDirection };
    },
  });
  return readElements(answer, defaults);
}

/** Has an AI set the goals of a story. It takes no points. */
export async function generateRPGGoals(account: AccountScope, wish: AdventureWish): Promise<RPGGoals> {
  const { answer, defaults } = await ask(account, wish, {
    instructions: RPG_GOALS_SYSTEM_INSTRUCTIONS,
    write: writeForGoals,
    befriend: (written) => withoutRomance<RPGInitialState>({ goals: written as RPGGoals }).goals ?? {},
  });
  return readGoals(answer, defaults);
}
