import { writeElements, writeGoals, writeProfile } from '@/backend/ai/author';
import { LONGEST, shorten } from '@/backend/ai/author/lengths';
import { loadAuthor } from '@/backend/ai/author/load';
import type { AuthorTexts } from '@/backend/ai/author/texts';
import { answerAs } from '@/backend/ai/companion';
import { towns } from '@/backend/seed/characters/people';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { loadLanguage } from '@/i18n';
import type { CharacterAnswers } from '@/rules/characters/functions';
import { nameOccupation } from '@/rules/characters/occupations';
import { isAskedFor } from '@/rules/rpg/turn';
import { textsOf } from '@/rules/safety/description';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { breaksAgeRule } from '@/rules/safety/ageRule';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const write = (language: LanguageCode, answers: CharacterAnswers) =>
  writeProfile({ language, answers: { gender: 'female', ...answers }, romance: true });

/** As somebody says it: to a friend, politely, in dialect. */
const say = (line: string, way: number) =>
  line.replace(/\[([^\]]*)\]/g, (_all, ways: string) => ways.split('|')[way] ?? ways.split('|')[0]!);
const waysOf = (line: string) => [0, 1, 2].map((way) => say(line, way));

/** What people ask for, as they write it. */
interface Wishes {
  looks: string;
  detective: [naming: string, life: string, name: string];
  vampire: string;
  captain: [life: string, ownPart: string];
}

const WISHES: Record<LanguageCode, Wishes> = {
  en: {
    looks: 'A small green dragon with reading glasses who runs a bookshop',
    detective: ['Her name is Vera', 'A calm detective who never sleeps', 'Vera'],
    vampire: 'a tsundere vampire',
    captain: ['A space pirate', 'I am the new pilot of his ship'],
  },
  de: {
    looks: 'Ein kleiner grüner Drache mit Lesebrille, der einen Buchladen führt',
    detective: ['Sie heißt Vera', 'Eine ruhige Detektivin, die nie schläft', 'Vera'],
    vampire: 'ein Tsundere-Vampir',
    captain: ['Ein Weltraumpirat', 'Ich bin der neue Pilot auf seinem Schiff'],
  },
  fr: {
    looks: 'Un petit dragon vert avec des lunettes de lecture qui tient une librairie',
    detective: ["Elle s'appelle Vera", 'Une détective calme qui ne dort jamais', 'Vera'],
    vampire: 'un vampire tsundere',
    captain: ["Un pirate de l'espace", 'Je suis le nouveau pilote de son vaisseau'],
  },
  es: {
    looks: 'Un pequeño dragón verde con gafas de leer que lleva una librería',
    detective: ['Se llama Vera', 'Una detective tranquila que nunca duerme', 'Vera'],
    vampire: 'un vampiro tsundere',
    captain: ['Un pirata espacial', 'Soy el nuevo piloto de su nave'],
  },
  pt: {
    looks: 'Um pequeno dragão verde de óculos de leitura que tem uma livraria',
    detective: ['Ela se chama Vera', 'Uma detetive calma que nunca dorme', 'Vera'],
    vampire: 'um vampiro tsundere',
    captain: ['Um pirata espacial', 'Sou o novo piloto da nave dele'],
  },
  id: {
    looks: 'Naga hijau kecil berkacamata baca yang punya toko buku',
    detective: ['Namanya Vera', 'Detektif tenang yang tak pernah tidur', 'Vera'],
    vampire: 'vampir tsundere',
    captain: ['Bajak luar angkasa', 'Aku pilot baru di kapalnya'],
  },
  vi: {
    looks: 'Một chú rồng xanh nhỏ đeo kính đọc sách, mở một hiệu sách',
    detective: ['Cô ấy tên là Vera', 'Một thám tử điềm tĩnh không bao giờ ngủ', 'Vera'],
    vampire: 'ma cà rồng tsundere',
    captain: ['Cướp biển vũ trụ', 'Tôi là phi công mới trên tàu của anh ấy'],
  },
  ar: {
    looks: 'تنين أخضر صغير بنظارة قراءة يدير مكتبة',
    detective: ['اسمها فيرا', 'محققة هادئة لا تنام أبدا', 'فيرا'],
    vampire: 'مصاص دماء تسونديري',
    captain: ['قرصان فضاء', 'أنا الطيار الجديد في سفينته'],
  },
  ja: {
    looks: '老眼鏡をかけた小さな緑のドラゴンの本屋さん',
    detective: ['名前はヴェラ', '眠らない冷静な私立探偵', 'ヴェラ'],
    vampire: 'ツンデレな吸血鬼',
    captain: ['宇宙海賊', '俺は彼の船の新しい操縦士'],
  },
  ko: {
    looks: '돋보기를 쓴 작은 초록 용, 책방을 운영한다',
    detective: ['이름은 베라', '잠을 안 자는 침착한 탐정', '베라'],
    vampire: '츤데레 뱀파이어',
    captain: ['우주 해적', '나는 그의 배의 새 조종사다'],
  },
  zh: {
    looks: '戴老花镜的小绿龙，开了一家书店',
    detective: ['她叫薇拉', '一位从不睡觉的冷静侦探', '薇拉'],
    vampire: '傲娇的吸血鬼',
    captain: ['太空海盗', '我是他船上的新飞行员'],
  },
  'zh-TW': {
    looks: '戴老花眼鏡的小綠龍，開了一家書店',
    detective: ['她叫薇拉', '一位從不睡覺的冷靜偵探', '薇拉'],
    vampire: '傲嬌的吸血鬼',
    captain: ['太空海盜', '我是他船上的新飛行員'],
  },
};

describe.each(SUPPORTED_LANGUAGES)('in %s', (language) => {
  const { looks, detective, vampire, captain } = WISHES[language];
  let texts: AuthorTexts;
  beforeAll(async () => {
    texts = await loadAuthor(language);
  });

  test('looks alone make who was described, at home in their trade', async () => {
    const { personality, avatarPrompt, openingDialogue } = await write(language, { appearance: looks });
    expect(personality.startsWith(looks)).toBe(true);
    expect(avatarPrompt).toContain(looks);
    expect(waysOf(texts.trades.bookseller[2]).some((news) => openingDialogue.includes(news))).toBe(true);
  });

  test('a given name stays, and the picked options become sentences', async () => {
    const [naming, life, name] = detective;
    const character = await write(language, {
      personality: `${naming}${texts.stop}${texts.space}${life}`,
      personalityType: 'cool',
      tone: 'polite',
      occupation: 'detective',
    });
    expect(character.name).toBe(name);
    expect(character.personality.startsWith(life)).toBe(true);
    expect(character.personality).toContain(texts.types.cool[1]);
    expect(character.personality).toContain(texts.tones.polite[1]);
    const [, , ...greetings] = texts.types.cool;
    expect(greetings.some((line) => character.openingDialogue.endsWith(say(line, 1)))).toBe(true);
  });

  test('a type is heard in the words, too', async () => {
    const { openingDialogue } = await write(language, {
      personality: vampire,
      conversationMode: 'novel-style',
    });
    const [, , ...greetings] = texts.types.tsundere;
    expect(greetings.flatMap(waysOf).some((line) => openingDialogue.includes(line))).toBe(true);
  });

  test('an adventure begins where the character or the user is, and the own part stays theirs', async () => {
    const [life, ownPart] = captain;
    const wish = { personality: life, relationship: ownPart, conversationMode: 'rpg' };
    const { name, personality, openingDialogue } = await write(language, wish);
    const { place, ask } = texts.worlds.stars;
    expect(openingDialogue).toBe(`${place[1]}${texts.space}${ask.replace('{me}', name)}`);
    expect(personality.split('\n\n').at(-1)).toBe(
      texts.between.replace('{words}', `${ownPart}${texts.stop}`),
    );
    const begin = (answers: CharacterAnswers) => writeElements({ language, answers, romance: true });
    const { location, choices } = await begin({ personality });
    expect(location.name).toBe(place[0]);
    expect(choices).toHaveLength(2);

    const setting = `${looks}${texts.stop}`;
    const elsewhere = await write(language, { ...wish, storySetting: setting });
    expect(elsewhere.openingDialogue.startsWith(setting)).toBe(true);

    // Words that can't be told of a character, as those of a school, lead to no quest of another place.
    const { location: somewhere } = await begin({ storySetting: 'An evening school' });
    expect(somewhere.name).toBe(texts.anywhere.name);
    expect(texts.anywhere.story.startsWith(somewhere.description)).toBe(true);
  });

  test('every first line asks for the choices beside it', () => {
    const worlds = Object.values(texts.worlds);
    expect(worlds.filter(({ choices, ask }) => !isAskedFor(choices, ask))).toEqual([]);
    const guides = towns[language].guides.flatMap((guide) => (guide.mode === 'rpg' ? [guide] : []));
    expect(guides.filter(({ choices, opening }) => !isAskedFor(choices, opening))).toEqual([]);
  });

  test('no trade and manner together sound like a minor', () => {
    const characters = Object.entries(texts.trades).flatMap(([trade, [, about, news]]) =>
      Object.entries(texts.types).flatMap(([type, [, manner, ...greetings]]) =>
        greetings.map((greeting) => ({
          name: `${trade}, ${type}`,
          personality: `${about}\n\n${manner}`,
          openingDialogue: [news, greeting].join(texts.space),
        })),
      ),
    );
    const refused = characters.filter(({ personality, openingDialogue }) =>
      breaksAgeRule({ personality, openingDialogue }, undefined),
    );
    expect(refused.map(({ name }) => name)).toEqual([]);
  });

  test('all that is written is friendly and plainly adult, and fits its field', () => {
    const lines = textsOf(texts).flatMap(waysOf);
    expect(lines.filter((line) => speaksOfMinor(line) || speaksOfRomance(line))).toEqual([]);
    const longest = (some: string[]) => Math.max(...some.flatMap(waysOf).map((line) => line.length));
    const greetings = Object.values(texts.types).flatMap(([, , ...spoken]) => spoken);
    expect(longest(greetings) + longest(texts.scenes) + 5).toBeLessThanOrEqual(LONGEST.opening);
    const asks = Object.values(texts.worlds).map(({ ask }) => ask);
    expect(longest(asks) + LONGEST.name).toBeLessThanOrEqual(LONGEST.opening - 60);
  });
});

test('whoever is to speak Kansai dialect does', async () => {
  const { openingDialogue } = await write('ja', {
    personality: '関西弁のパン屋さん',
    personalityType: 'cheerful',
  });
  expect(openingDialogue).toMatch(/^今日最初のパンが、ちょうど焼けたとこやで。.*(?:教えてや|元気か)/);
});

test('long wishes keep to the fields, and end with a sentence', async () => {
  const life = 'Collects lost umbrellas and gives them back on sunny days. '.repeat(30);
  const character = await write('en', {
    name: 'Maximiliana Theodora of the Seven Windy Hills',
    personality: life,
    relationship: 'We met in the rain. '.repeat(40),
    storySetting: life,
    conversationMode: 'rpg',
  });
  expect(character.name).toBe('Maximiliana Theodora of the');
  expect(character.personality.length).toBeLessThanOrEqual(1000);
  expect(character.personality).toMatch(/sunny days\.$/);
  expect(character.openingDialogue.length).toBeLessThanOrEqual(200);
  expect(shorten('👩‍🚀'.repeat(20), 10)).not.toMatch(/[\ud800-\udbff]$/);
});

test('what an adventure is about follows its genre, and is no love story for everybody', async () => {
  const goal = async (answers: CharacterAnswers, romance = true) =>
    (await writeGoals({ language: 'en', answers, romance })).mainGoal.title;
  expect(await goal({ rpgGenre: 'mystery' })).toBe('Find the guest from room twelve');
  // A story of the user's own has no room twelve.
  expect(await goal({ rpgGenre: 'mystery', storySetting: 'A night train' })).toBe(
    'Find out what really happened',
  );
  const { initialStory: storySetting } = await writeElements({
    language: 'en',
    answers: { rpgGenre: 'mystery' },
    romance: true,
  });
  expect(await goal({ rpgGenre: 'mystery', storySetting })).toBe('Find the guest from room twelve');
  expect(await goal({ rpgGenre: 'romance' })).toBe('Find out who tied the lanterns');
  expect(await goal({ rpgGenre: 'romance' }, false)).not.toBe('Find out who tied the lanterns');
});

test('in the chat the occupation has its name, and nobody tells the part of the other as their own', async () => {
  expect(nameOccupation('singer', 'female', await loadLanguage('de'))).toBe('Sängerin');
  expect(nameOccupation('officeWorker', undefined, await loadLanguage('ja'))).toBe('会社員');
  expect(nameOccupation('Lampenputzer', 'male', await loadLanguage('de'))).toBe('Lampenputzer');

  const answers = { personality: 'A pirate', relationship: 'I am the new pilot. He saved my life once.' };
  const { name, personality, openingDialogue } = await write('en', answers);
  const role = { name, personality, occupation: 'officeWorker', tags: [], openingLine: openingDialogue };
  const messages = [{ role: 'assistant' as 'user' | 'assistant', content: openingDialogue }];
  for (const content of ['What do you do for a living?', 'Tell me about yourself', 'Who are you really?']) {
    messages.push({ role: 'user', content });
    const said = await answerAs({ kind: 'talk', language: 'en', role, messages, isTold: false, now: 0 });
    messages.push({ role: 'assistant', content: said });
  }
  const said = messages.map(({ content }) => content).join('\n');
  expect(said).toContain('Office worker');
  expect(said).not.toMatch(/officeWorker|new pilot|saved my life/);
});
