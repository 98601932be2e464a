import { draw, PIXELS, read, takeSaid, VOCABULARY, type Said } from '@/assets/painter/painter.mjs';
import { samples } from '@/assets/samples';
import type { LanguageCode } from '@/constants/languages';
import { ALL_PIXAI_MODELS, COMMON_LORAS, MODEL_LORA_MAPPINGS } from '@/rules/pictures/praxelImage';
import { CHARACTER_STYLE_SAMPLES } from '@/rules/pictures/styleSamples';

const SILVER = '#C9CCD6';
const RED = '#B8272F';
const GREEN_EYES = '#4E8A5E';

/** What each of these must show, whatever else is drawn by chance. */
const SENTENCES: [LanguageCode, string, person: Said, place?: Said][] = [
  [
    'en',
    'a woman of thirty with short silver hair, green eyes, round glasses, a red coat, in a rainy street at night',
    { hair: SILVER, iris: GREEN_EYES, glasses: 'round', wear: 'coat', color: RED },
    { name: 'street', time: 'night', weather: 'rain' },
  ],
  [
    'en',
    'A small green dragon with reading glasses who runs a bookshop',
    { kind: 'dragon', hair: '#3E8558', glasses: 'round' },
    { name: 'library' },
  ],
  [
    'de',
    'ein Mann mit lockigen schwarzen Haaren, ohne Bart, in einer Lederjacke, am Strand bei Sonnenuntergang',
    { man: true, hair: '#1E181D', style: 'curly', beard: undefined, wear: 'leather' },
    { name: 'sea', time: 'sunset' },
  ],
  ['de', 'Eine alte Bäckerin mit roter Schürze', { man: undefined, age: 2, wear: 'apron', color: RED }],
  [
    'fr',
    'une femme rousse aux yeux verts avec un manteau bleu, sous la neige à Paris',
    { hair: '#B4522B', iris: GREEN_EYES, wear: 'coat', color: '#3C78B8' },
    { name: 'city', weather: 'snow' },
  ],
  [
    'es',
    'un pirata viejo con barba blanca y un loro, en su barco',
    { man: true, age: 2, beard: 'full', has: 'bird' },
    { name: 'deck' },
  ],
  [
    'pt',
    'uma mulher negra de cabelo cacheado e vestido amarelo na praia',
    { skin: 'dark', wear: 'dress', color: '#E8BC3E' },
    { name: 'sea' },
  ],
  [
    'id',
    'wanita berhijab merah dengan kacamata, tersenyum, di kafe',
    { cover: 'hijab', coverColor: RED, glasses: 'round', smile: 'soft' },
    { name: 'cafe' },
  ],
  [
    'vi',
    'cô gái tóc dài đen, mặc áo dài trắng, cầm bó hoa, trong vườn',
    { hair: '#1E181D', wear: 'aodai', color: '#F6F3EE', has: 'bouquet' },
    { name: 'garden' },
  ],
  [
    'ar',
    'امرأة ذات شعر أسود طويل وعينين خضراوين ترتدي معطفا أحمر في شارع ممطر ليلا',
    { hair: '#1E181D', iris: GREEN_EYES, wear: 'coat', color: RED },
    { name: 'street', time: 'night', weather: 'rain' },
  ],
  [
    'ja',
    '長い銀髪に緑の瞳、赤いコートを着た女性。雨の夜の街で',
    { man: undefined, hair: SILVER, iris: GREEN_EYES, wear: 'coat', color: RED },
    { name: 'street', time: 'night', weather: 'rain' },
  ],
  ['ja', '猫が好きな女性、めがねなし', { kind: undefined, man: undefined, glasses: undefined }],
  [
    'ko',
    '은발에 파란 눈동자를 가진 남자, 검은 코트를 입고 도서관에서',
    { man: true, hair: SILVER, iris: '#3F7FB8', wear: 'coat', color: '#2A2630' },
    { name: 'library' },
  ],
  [
    'zh',
    '戴着圆眼镜的银发女人，穿着红色大衣，在下雨的夜晚街头',
    { hair: SILVER, glasses: 'round', wear: 'coat', color: RED },
    { name: 'street', time: 'night', weather: 'rain' },
  ],
  [
    'zh-TW',
    '綠色眼睛、黑色長髮的女人，穿著白色洋裝，在咖啡廳',
    { hair: '#1E181D', iris: GREEN_EYES, wear: 'dress', color: '#F6F3EE' },
    { name: 'cafe' },
  ],
];

/** The same traits of this one. */
const partOf = (one: Said, { ...traits }: Said): Said =>
  Object.fromEntries(Object.keys(traits).map((trait) => [trait, one[trait]]));

it.each(SENTENCES)('%s: %s', async (language, text, person, place = {}) => {
  for (const seed of [1, 2, 3]) {
    const recipe = await read({ text, language }, seed);
    expect(partOf(recipe.person, person)).toEqual(person);
    expect(partOf(recipe.place, place)).toEqual(place);
  }
});

/** What two people say, the last first; replies begin with ">". */
const TALKS: [LanguageCode, talk: string[], place: Said, person?: Said][] = [
  ['en', ['Want to make pasta together?', 'It was a long day at work.'], { name: 'kitchen' }],
  [
    'en',
    ['Look, the rain runs down the window.', 'We caught the last train home.', 'I love the beach.'],
    { name: 'train', weather: 'rain', time: 'night' },
  ],
  ['en', ['Your red coat looks great in the snow.'], { weather: 'snow' }, { wear: 'coat', color: RED }],
  ['en', ["It's pouring!", '> Then the concert can wait.'], { weather: 'rain' }, { has: 'umbrella' }],
  ['de', ['Wir beide auf dem Gipfel, im Morgennebel'], { name: 'mountains', weather: 'fog' }],
  ['de', ['> Willkommen im Club, halt dich fest.', 'Ich koche uns allen Nudeln.'], { name: 'kitchen' }],
  [
    'fr',
    ['Ça marche, je bois un café à côté de toi.', 'Nous deux au bord de la Seine, la nuit'],
    { name: 'cafe', time: 'night' },
  ],
  ['es', ['Ojalá te viera en la playa.'], { name: 'sea' }, { has: undefined }],
  [
    'pt',
    ['Vamos ver o pôr do sol na praia?', '> Acorde cedo e vá para a rua.'],
    { name: 'sea', time: 'sunset' },
  ],
  ['id', ['Lihat, sawahnya hijau sekali pagi ini.'], { name: 'field', time: 'day' }],
  ['vi', ['Không sao đâu, mình ra biển buổi sáng nhé.'], { name: 'sea', time: 'day' }],
  ['ar', ['نزل المطر، تعال تحت مظلتي', 'هيا نطبخ العشاء'], { name: 'kitchen', weather: 'rain' }],
  [
    'ja',
    ['あ、花火が始まった！', '浴衣、似合ってるよ', 'その通り、今日は夏祭りだね'],
    { name: 'market', weather: 'fireworks', time: 'night' },
    { wear: 'kimono' },
  ],
  ['ko', ['야경이 예쁘다', '한강에서 치킨 먹을래?'], { name: 'city', time: 'night' }],
  ['zh', ['晚上一起去吃火锅吧', '今天上班好累'], { name: 'restaurant', time: 'night' }],
  ['zh-TW', ['今晚去逛夜市好嗎？'], { name: 'market', time: 'night' }],
];

it.each(TALKS)('a talk in %s: %j', async (language, lines, place, person = {}) => {
  const known = await read({ text: 'a woman', language: 'en' }, 7);
  const talk = lines.map((text) => ({ text, isTheirs: text.startsWith('>'), isReply: text.startsWith('>') }));
  for (const seed of [1, 2, 3]) {
    const recipe = await read({ talk, language, known }, seed);
    expect(partOf(recipe.place, place)).toEqual(place);
    expect(partOf(recipe.person, person)).toEqual(person);
  }
});

const manySeeds = Array.from({ length: 20 }, (_, seed) => seed);

it('leaves out what is about somebody else, and what is not wanted', async () => {
  const text = 'A detective who loves her old father and his cats';
  const negativePrompt = 'hat, glasses, rain, freckles';
  for (const seed of manySeeds) {
    const { person, place } = await read({ text, negativePrompt, language: 'en' }, seed);
    expect(person).not.toHaveProperty('age');
    expect(person).not.toHaveProperty('kind');
    for (const unwanted of ['hat', 'glasses', 'freckles']) expect(person).not.toHaveProperty(unwanted);
    expect(place.weather).not.toBe('rain');
  }
});

it('draws what the creation was told, by its options or by their words', async () => {
  const options = { gender: 'male', ageGroup: 'senior', occupation: 'knight', personalityType: 'cheerful' };
  const words = {
    ...options,
    ageGroup: 'Senior',
    occupation: 'Knight',
    personalityType: 'Cheerful (bright, positive)',
  };
  for (const answers of [options, words]) {
    const { person } = await read({ answers, language: 'ja' }, 5);
    expect(person).toMatchObject({ man: true, age: 2, wear: 'armour', smile: 'open' });
  }
});

it('keeps a face in another place', async () => {
  const known = await read({ text: 'a woman with red hair and freckles', language: 'en' }, 7);
  const { person, place } = await read({ text: 'us cooking together', language: 'en', known }, 8);
  const { features, hair, style, iris, skin, freckles } = known.person;
  expect(person).toMatchObject({ features, hair, style, iris, skin, freckles });
  expect(place.name).toBe('kitchen');
});

it('paints the same picture of a stored recipe, and another one of the same words', async () => {
  const order = { text: 'an elf', language: 'en' } as const;
  const recipe = await read(order, 1);
  expect(await draw(JSON.parse(JSON.stringify(recipe)))).toBe(await draw(recipe));
  expect((await read(order, 2)).person).not.toEqual(recipe.person);
  expect(await draw(recipe, { moment: { eyes: 'wink' } })).not.toBe(await draw(recipe));
});

it('takes from others only what it can draw', () => {
  expect(takeSaid({ wear: 'coat', color: 'red', place: 'the moon', hair: 7, seed: 1 })).toEqual({
    wear: 'coat',
    color: RED,
  });
});

it('has a manner and a sample for whatever one can choose', async () => {
  const loras = [...COMMON_LORAS, ...Object.values(MODEL_LORA_MAPPINGS).flat()];
  const shown = [
    ...CHARACTER_STYLE_SAMPLES.flatMap(({ storagePath }) => Object.values(storagePath)),
    ...[...ALL_PIXAI_MODELS, ...loras].map(({ sampleImagePath }) => sampleImagePath),
  ];
  expect(Object.keys(samples).toSorted()).toEqual(shown.toSorted());

  const mannerOf = async (choice: object) => (await read({ language: 'en', ...choice }, 1)).manner;
  for (const { id } of ALL_PIXAI_MODELS) expect(await mannerOf({ model: id })).not.toEqual({});
  for (const { id } of loras) {
    const [weak, strong] = await Promise.all(
      [0.2, 0.8].map((weight) => mannerOf({ loras: [{ id, weight }] })),
    );
    for (const name of Object.keys(strong!)) expect(strong![name]).toBeGreaterThan(weak![name]!);
  }
});

/** Every value that can be said of a picture, and whatever the app offers by a name. */
const EVERYTHING = Object.entries(VOCABULARY).flatMap(([field, values]) =>
  values.map((value, index) => takeSaid({ gender: index % 2 ? 'man' : 'woman', [field]: value })),
);

it('draws all that it knows', async () => {
  for (const [seed, said] of EVERYTHING.entries()) {
    const drawing = await draw(await read({ language: 'en', said }, seed), { shape: '9:16' });
    // A missing number or part would leave a hole in the picture.
    if (/undefined|NaN|\[object/.test(drawing)) throw new Error(`Not drawn: ${JSON.stringify(said)}`);
  }
  expect(PIXELS['9:16'][0]).toBe(1024);
}, 120_000);
