import { draw, PIXELS, read, takeSaid, VOCABULARY, type Said } from '@/assets/painter/painter.mjs';
import { findUndrawn, type Undrawn } from '@/assets/painter/undrawn.mjs';
import { samples } from '@/assets/samples';
import { towns } from '@/backend/seed/characters/people';
import type { LanguageCode } from '@/constants/languages';
import { ALL_PIXAI_MODELS, COMMON_LORAS, MODEL_LORA_MAPPINGS } from '@/rules/pictures/praxelImage';
import { CHARACTER_STYLE_SAMPLES } from '@/rules/pictures/styleSamples';

const SILVER = '#C9CCD6';
const RED = '#B8272F';
const RED_HAIR = '#B23A2A';
const BLACK = '#2A2630';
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
    { name: 'beach', time: 'sunset' },
  ],
  [
    'en',
    'He is basically a golden retriever, but he never keeps a secret. Black, 28, blue coat, grey sky',
    { kind: undefined, man: true, skin: 'dark', wear: 'coat' },
    { name: 'sky', weather: 'clouds' },
  ],
  ['es', 'una violinista ciega de Nigeria, 20 años', { closed: true, skin: 'dark', has: 'violin' }],
  ['de', 'Eine alte Bäckerin mit roter Schürze', { man: undefined, age: 2, wear: 'apron', second: RED }],
  [
    'fr',
    'une femme rousse aux yeux verts avec un manteau bleu, sous la neige à Paris',
    { hair: '#B4522B', iris: GREEN_EYES, wear: 'coat', color: '#3C78B8' },
    { name: 'paris', weather: 'snow' },
  ],
  [
    'es',
    'un pirata viejo con barba blanca y un loro, en su barco',
    { man: true, age: 2, beard: 'full', pet: { kind: 'parrot' } },
    { name: 'deck' },
  ],
  [
    'pt',
    'uma mulher negra de cabelo cacheado e vestido amarelo na praia',
    { skin: 'dark', wear: 'dress', color: '#E8BC3E' },
    { name: 'beach' },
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

/** Who is meant, what belongs to whom, and what only occurs. */
const WHOLES: [LanguageCode, string, person: Said, place?: Said][] = [
  [
    'en',
    'a 25-year-old woman with dark skin, on a beach',
    { age: undefined, skin: 'dark' },
    { name: 'beach' },
  ],
  [
    'en',
    'A lone wolf detective with a black cat on his lap',
    { kind: undefined, pet: { kind: 'cat', color: BLACK } },
  ],
  [
    'en',
    'woman, pixie cut, cat-eye glasses',
    { kind: undefined, wings: undefined, style: expect.stringMatching(/pixie|swept/) },
  ],
  ['en', 'a golden retriever on a beach', { kind: 'retriever', wear: undefined }, { name: 'beach' }],
  ['en', 'an orange striped cat', { kind: 'cat', hair: '#E07B2E', wear: undefined }],
  ['en', 'her old friend Ben, 31, sad', { age: expect.any(Number), smile: 'sad' }],
  ['de', 'Ein schwarzer Kater bei Vollmond', { kind: 'cat', hair: BLACK }, { time: 'night' }],
  [
    'de',
    'Mann, 62, wütend, ohne Brille, mit zwei Hunden im Wald',
    { kind: undefined, man: true, smile: 'angry', glasses: undefined, pet: { kind: 'dog', isPair: true } },
    { name: 'forest' },
  ],
  ['de', 'Geschäftsfrau mit Aktentasche', { man: undefined }],
  ['fr', 'une pianiste rousse, la trentaine', { man: undefined, hair: '#B4522B', has: 'piano' }],
  [
    'fr',
    'il a une faim de loup, barbe noire, bonnet rouge',
    { kind: undefined, man: true, beardColor: '#1E181D', hat: 'beanie', hatColor: RED },
  ],
  [
    'es',
    'veterinaria de cuarenta y dos años con un perro marrón',
    { kind: undefined, man: undefined, pet: { kind: 'dog', color: '#7A4E34' } },
  ],
  ['pt', 'um gato branco de olhos azuis', { kind: 'cat', hair: '#F6F3EE', iris: '#3F7FB8' }],
  [
    'id',
    'kakek nelayan, 70 tahun, topi biru',
    { man: true, age: 2, hat: expect.any(String), hatColor: '#3C78B8' },
  ],
  [
    'vi',
    'con mèo đen trên mái nhà ban đêm',
    { kind: 'cat', hair: BLACK },
    { name: 'oldRoofs', time: 'night' },
  ],
  ['ar', 'قطة سوداء في حديقة', { kind: 'cat', hair: BLACK }, { name: 'garden' }],
  ['ja', '銀髪のショートカットの科学者、猫舌', { kind: undefined, hair: SILVER, wear: 'labcoat' }],
  ['ja', '黒猫。窓辺で寝ている', { kind: 'cat', hair: BLACK }],
  [
    'ko',
    '고양이를 안은 마흔 살 남자, 검은 뿔테 안경',
    { kind: undefined, man: true, glasses: expect.any(String), pet: { kind: 'cat' } },
  ],
  ['zh', '穿着汉服的长发女子', { man: undefined, style: expect.stringMatching(/long|aside|fringe/) }],
  ['zh', '女兵', { man: undefined }],
  ['zh-TW', '留著鬍子的咖啡師', { man: true, beard: 'full', wear: 'apron' }],
  ['zh-TW', '一隻橘貓在雪中', { kind: 'cat', hair: '#E07B2E' }, { weather: 'snow' }],
  ['en', 'a detective of 33, timid as a mouse', { kind: undefined, pet: undefined }],
  ['pt', 'ele engole sapo todo dia, 38 anos, triste', { kind: undefined, man: true }],
  ['id', 'robot perawat warna putih', { kind: 'robot', hair: '#F6F3EE', wear: 'scrubs' }],
  ['es', 'un robot viejito con un girasol', { kind: 'robot' }],
  [
    'en',
    'a student holding a coffee, rainy street',
    { kind: undefined },
    { name: 'street', weather: 'rain' },
  ],
  [
    'de',
    'Kosmonaut mit grauem Bürstenschnitt, Helm unterm Arm',
    { man: true, hat: undefined, has: 'spacehelmet' },
  ],
  [
    'de',
    'Buchhändlerin um die sechzig mit einer schlafenden Katze, lächelnd',
    { smile: 'soft', pet: { kind: 'cat' } },
  ],
  ['es', 'mecánica de 30, pañuelo rojo en la cabeza', { hat: 'cloth', hatColor: RED, scarf: undefined }],
  [
    'en',
    'a mermaid with red hair and a green tail',
    { fishtail: '#3E8558', skin: expect.stringMatching(/^(?!green)/) },
  ],
  ['en', "she's 34, round glasses, ginger bun", { man: undefined }],
  ['en', 'lighthouse keeper', {}, { name: 'lighthouse' }],
  ['en', 'a cat asleep by the window, snow outside', {}, { name: 'windowSeat', weather: 'snow' }],
  ['fr', 'elle marche sous un pont, au petit matin', {}, { name: 'underBridge', time: 'dawn' }],
  ['id', 'satpam di pos ronda, dua kali senyum', {}, { name: 'guardPost' }],
  ['ar', 'صياد في قارب خشب والبحر هادي', {}, { name: 'sea', beside: 'smallBoat' }],
  ['ko', '지하철 승강장에 서 있는 강한 여자', {}, { name: 'subway' }],
  ['zh', '年轻的士兵在工地，漫天黄沙', {}, { name: 'buildingSite', weather: 'dust' }],
  ['en', 'a witch with a spell book and a wand', { has: 'book', also: 'wand' }],
  ['en', 'a girl in a tennis skirt, eating a bowl of noodles', { has: 'noodles', also: undefined }],
  ['fr', 'une femme avec une théière bleue', { has: 'teapot', hasColor: '#3C78B8' }],
  ['de', 'eine Töpferin', { man: undefined, has: 'vase' }],
  ['ko', '칼을 든 요리사', { has: 'knife' }],
  [
    'en',
    'Grew up on a farm, hates horses, once fought a bear. Now she is a tattoo artist, 36, half her head shaved.',
    { kind: undefined, pet: undefined, man: undefined, style: 'sidecut', has: 'tattoomachine' },
    { name: 'tattooShop' },
  ],
  ['en', 'a judge who is a cat', { kind: 'cat', wear: 'gown' }, { name: 'courtroom' }],
  ['en', 'Mabel, a grumpy old badger who hates mornings', { kind: 'badger', smile: 'angry' }],
  ['en', 'Bruno the bear, lumberjack', { kind: 'bear' }],
  ['en', 'Detective Fox, 45, scruffy beard', { kind: undefined, beard: 'stubble' }],
  ['en', 'My husband Tom and our dog Max, a border collie', { pet: { kind: 'collie', color: undefined } }],
  ['en', 'a rusty robot with one eye', { kind: 'robot', rusty: true, eyeCount: 1 }],
  ['de', 'ein Rabe mit nur einem Auge', { kind: 'crow', glasses: 'patch' }],
  // A trade is known by its clothes, hat and tool, and a cut that was named is to be seen.
  ['en', 'a cowboy, 50, short grey hair', { hat: 'cowboy', has: 'rope' }],
  ['en', 'a female firefighter, 34, in a bun', { man: undefined, wear: 'firecoat', has: 'helmet' }],
  ['zh', '女赛车手，30岁，红白赛车服', { man: undefined, wear: 'racing', has: 'helmet' }],
  ['vi', 'anh bac si thu y, 35 tuoi, deo kinh', { man: true, wear: 'labcoat', glasses: 'round' }],
  ['fr', 'capitaine de péniche, femme, 52 ans', { man: undefined, beard: undefined, hat: 'captain' }],
  ['ko', '떡볶이집 사장님(여, 50대)', { man: undefined, beard: undefined }],
  ['pt', 'Bombeira, 32, cara suja de fuligem', { man: undefined, marks: ['soot'] }],
  ['fr', 'brune, 29 ans, cigarette non merci, un croissant', { extras: [], has: 'croissant' }],
  ['vi', 'Ếch xanh', { kind: 'frog', hair: '#3E8558' }],
  ['pt', 'um astronauta de quatro braços', { arms: 4 }],
  ['ko', '수달 두 마리', { kind: 'otter', pet: { kind: 'otter', isTwin: true } }],
  // Whose a word is: a red collar makes no red dog, and a black sheep with sunglasses is one.
  ['en', 'a shiba inu with a red collar', { kind: 'shiba', extras: [{ name: 'collar', color: RED }] }],
  ['de', 'ein schwarzes Schaf mit Sonnenbrille', { kind: 'sheep', glasses: 'sun' }],
  ['en', 'a knight in a red cape', { wear: 'armour', extras: [{ name: 'mantle', color: RED }] }],
  ['en', 'a man in his 50s, not smiling, grey cardigan', { man: true, smile: 'stern' }],
  ['zh', '头发一半黑一半白的女人', { man: undefined, hair: '#1E181D', hair2: '#EFEBEA' }],
  // What follows tells a man from a woman where the trade doesn't.
  ['fr', 'un vieux détective fatigué, imperméable beige', { man: true, wear: 'raincoat' }],
  ['fr', 'une architecte de 40 ans, cheveux gris', { man: undefined }],
  ['en', "a fisherman's widow, 70, all in black", { man: undefined, beard: undefined }],
  // Whoever is named with an animal is no animal.
  ['ko', '소녀와 강아지', { kind: undefined, pet: { kind: 'dog', color: undefined } }],
  ['zh', '肩膀上站着鹦鹉的海盗', { kind: undefined, pet: { kind: 'parrot', color: undefined } }],
  ['fr', 'Une vieille tortue avec des lunettes', { kind: 'turtle', glasses: 'round' }],
  ['en', 'Welsh sheep farmer, 58, lamb under one arm', { kind: undefined, pet: { kind: 'sheep' } }],
  ['en', 'a fox in a black suit and a red tie', { kind: 'fox', wear: 'suit', color: '#2A2630', ink: RED }],
  ['zh', '嫦娥和玉兔', { kind: undefined, pet: { kind: 'rabbit', color: undefined } }],
  [
    'ja',
    '車椅子の青年、黒縁メガネ、補聴器',
    { extras: [{ name: 'wheelchair' }, { name: 'hearingaid' }], frame: BLACK },
  ],
  // Whoever is named by their age alone is somebody, and an animal at work is no person with a pet.
  ['pt', 'Um velho acariciando um gato', { kind: undefined, man: true, pet: { kind: 'cat' } }],
  ['ar', 'عجوز يطعم البط', { kind: undefined, age: 2 }],
  ['en', 'a hedgehog knitting by the fire', { kind: 'hedgehog', has: 'knitting' }],
  ['de', 'Ein Igel strickt', { kind: 'hedgehog', has: 'knitting' }],
  ['ko', '판다 이발사', { kind: 'panda', has: 'scissors' }],
  ['en', 'a man with a braided beard and a broad smile', { beard: 'braided', smile: 'open' }],
  ['pt', 'mulher de brincos de pérola', { earrings: 'pearl' }],
  ['ja', '首にヘッドホンをかけた女性', { hat: 'headphones' }],
  ['en', 'a woman with big headphones', { hat: 'earphones' }],
  ['zh', '一个男人在追被风吹走的帽子', { hat: undefined }],
  [
    'ar',
    'مهندسة محجبة حجاب كحلي، خوذة صفراء',
    { cover: 'hijab', coverColor: '#26386B', hat: 'hardhat', hatColor: '#E8BC3E' },
  ],
];

/** What was said of the air, the light and the hour goes before an ordinary sunny day. */
const AROUND: [LanguageCode, string, person: Said, place: Said][] = [
  ['en', 'a guy in a bathrobe, thunderstorm outside', {}, { weather: 'storm', isAtWindow: true }],
  ['en', 'a man standing outside in the rain', {}, { weather: 'rain', isAtWindow: undefined }],
  ['en', 'two friends on a summer night', {}, { time: 'night' }],
  ['en', 'a farmer walking home', {}, { name: expect.stringMatching(/^(?!room)/) }],
  ['de', 'Ein Imker, lauter Bienen', {}, { fills: ['bees'] }],
  ['de', 'Frau im Mantel, hinter ihr geht die Sonne unter', {}, { time: 'sunset' }],
  ['fr', 'un facteur, des coquelicots partout', {}, { fills: ['poppies'] }],
  ['es', 'una mujer con gafas de sol enormes', { bigGlasses: true }, {}],
  ['pt', 'mulher de 30 anos, fundo verde', {}, { name: 'plain', color: '#3E8558' }],
  ['id', 'perempuan berhijab hijau muda', { coverColor: expect.stringMatching(/^(?!#3E8558)/) }, {}],
  ['vi', 'người đàn ông trên biển, trời màu cam', {}, { time: 'sunset' }],
  ['ar', 'رجل يرقص', { pose: 'dance' }, { fills: ['notes'] }],
  ['ja', '駅で電車を待つ女性', {}, { name: 'station' }],
  ['ko', '입김이 나는 추운 날의 남자', {}, { weather: 'frost' }],
  [
    'en',
    'a baker in front of her bakery, early morning, still dark',
    {},
    { name: 'shopFront', time: 'blue' },
  ],
  ['de', 'Eine Frau steht vor einem Buchladen', {}, { name: 'shopFront' }],
  ['fr', 'Un homme court après le bus', {}, { name: 'busStop' }],
  ['zh', '抱着三只猫的女人', { pet: expect.objectContaining({ isTrio: true }) }, {}],
];

/** The same traits of this one. */
const partOf = (one: Said, { ...traits }: Said): Said =>
  Object.fromEntries(Object.keys(traits).map((trait) => [trait, one[trait]]));

it.each([...SENTENCES, ...WHOLES, ...AROUND])('%s: %s', async (language, text, person, place = {}) => {
  for (const seed of [1, 2, 3]) {
    const recipe = await read({ text, language }, seed);
    expect(partOf(recipe.person, person)).toEqual(person);
    expect(partOf(recipe.place, place)).toEqual(place);
  }
});

/** In a life one meets dogs and builds robots, and in a face there may be a word that is an animal elsewhere. */
it('makes no animal, no robot and no couple of the people who live in the app', async () => {
  const becameOthers = await Promise.all(
    Object.entries(towns).flatMap(([language, { people, guides }]) =>
      [...people, ...guides].flatMap(({ name, occupation, life, manner, look }) =>
        [`${life} ${manner}`, look, `${name}, ${occupation}. ${life} ${look}`].map(async (text) => {
          const { person, partner } = await read({ text, language: language as LanguageCode }, 1);
          return (person.kind ?? partner) && `${name}: ${person.kind ?? `two, ${text}`}`;
        }),
      ),
    ),
  );
  expect(becameOthers).toHaveLength(480);
  expect(becameOthers.filter(Boolean)).toEqual([]);
});

it('reads what somebody has written before what was chosen, and English wherever it is written', async () => {
  const answers = { gender: 'female' };
  const { person } = await read({ text: 'A man with a grey beard', answers, language: 'ja' }, 1);
  expect(person).toMatchObject({ man: true, beard: 'full', beardColor: '#A4A2AA' });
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
  ['en', ['We are dancing on the beach at sunset.'], { name: 'beach', time: 'sunset' }],
  ['en', ['A campfire in the mountains'], { name: 'mountains' }],
  ['en', ["It's pouring!", '> Then the concert can wait.'], { weather: 'rain' }, { has: 'umbrella' }],
  ['de', ['Wir beide auf dem Gipfel, im Morgennebel'], { name: 'mountains', weather: 'fog' }],
  ['de', ['> Willkommen im Club, halt dich fest.', 'Ich koche uns allen Nudeln.'], { name: 'kitchen' }],
  [
    'fr',
    ['Ça marche, je bois un café à côté de toi.', 'Nous deux au bord de la Seine, la nuit'],
    { name: 'cafe', time: 'night' },
  ],
  ['es', ['Ojalá te viera en la playa.'], { name: 'beach' }, { has: undefined }],
  [
    'pt',
    ['Vamos ver o pôr do sol na praia?', '> Acorde cedo e vá para a rua.'],
    { name: 'beach', time: 'sunset' },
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
    expect(person.age ?? 0).toBeLessThan(1);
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

it('has whoever is named with somebody known beside them', async () => {
  const known = await read({ text: 'a woman with red hair', language: 'en' }, 7);
  const text = 'an old fisherman in a yellow coat and his daughter on a pier';
  const { person, partner } = await read({ text, language: 'en', known }, 8);
  expect(person.hair).toBe(known.person.hair);
  expect(partner).toMatchObject({ man: true, age: 2 });
});

it('paints the same picture of a stored recipe, and another one of the same words', async () => {
  const order = { text: 'an elf', language: 'en' } as const;
  const recipe = await read(order, 1);
  expect(await draw(JSON.parse(JSON.stringify(recipe)))).toBe(await draw(recipe));
  expect((await read(order, 2)).person).not.toEqual(recipe.person);
  expect(await draw(recipe, { moment: { eyes: 'wink' } })).not.toBe(await draw(recipe));
});

/** Who else is in the picture: of what is told of each, each has their own. */
test.each<[LanguageCode, string, person: Said, partner: Said | undefined]>([
  ['en', 'me n him sharing chips', {}, { man: true, has: 'fries' }],
  [
    'en',
    'a woman with green hair and her husband with a big beard, at the beach',
    { man: undefined, hair: '#3E8558', beard: undefined },
    { man: true, beard: 'full' },
  ],
  ['en', 'two old men playing chess, one in a beret', { hat: 'beret', has: 'chess' }, { age: 2, man: true }],
  ['en', 'a husband and father of three, 45, beard', { man: true }, undefined],
  ['en', 'Lives with her boyfriend, 28, red hair', { man: undefined }, undefined],
  ['en', 'a woman with her little son', { man: undefined }, undefined],
  ['de', 'ein altes Ehepaar, sie strickt, er liest Zeitung', { has: 'knitting' }, { has: 'newspaper' }],
  ['es', 'mi abuela y yo en la cocina', { age: undefined }, { age: 2, man: undefined }],
  ['de', 'zwei alte Freunde auf einer Bank', { man: true, age: 1.9 }, { man: true, age: 1.9 }],
  [
    'es',
    'dos amigos en un bar, uno eufórico y el otro con cara de funeral',
    { smile: 'open' },
    { smile: 'sad' },
  ],
  ['fr', 'deux copines, une blonde et une brune', { hair: '#E0BC7A' }, { hair: '#6B4028', man: undefined }],
  ['pt', 'eu e ela na praia', { man: true }, { man: undefined }],
  ['id', 'dua perempuan berhijab di kafe', { cover: 'hijab' }, { cover: 'hijab' }],
  ['vi', 'hai vợ chồng trong rừng', { man: undefined }, { man: true }],
  ['ar', 'أنا وهو على الشاطئ', { man: undefined }, { man: true }],
  ['ja', '彼と二人で公園', { man: undefined }, { man: true }],
  ['ko', '나랑 캐릭터랑 공원에서', {}, {}],
  ['zh', '我跟他吃火锅', { man: undefined }, { man: true }],
  ['zh', '穿和服的女人', { man: undefined }, undefined],
  // Whose is what: by a pronoun, a role, "the other one", or whoever comes next.
  [
    'es',
    'Una pareja bailando tango, ella de vestido negro y él con sombrero',
    { man: undefined, wear: 'dress', hat: undefined, pose: 'dance' },
    { man: true, hat: 'panama', pose: 'dance' },
  ],
  [
    'vi',
    'Hai vợ chồng già uống trà, chồng đội mũ nồi, vợ mặc áo dài',
    { man: undefined, age: 2, wear: 'aodai', hat: undefined },
    { man: true, age: 2, hat: 'beret' },
  ],
  [
    'ja',
    '友達二人がカフェで、片方は赤いセーター、もう片方は眼鏡',
    { wear: 'sweater', color: RED, glasses: undefined },
    { glasses: 'round' },
  ],
  [
    'fr',
    "Deux messieurs jouent aux échecs, l'un porte un béret, l'autre des lunettes",
    { hat: 'beret', glasses: undefined },
    { hat: undefined, glasses: 'round' },
  ],
  [
    'en',
    'Me in a red scarf and my husband in a green hat',
    { man: undefined, scarf: RED, hat: undefined },
    { man: true, hat: 'panama', scarf: undefined },
  ],
  [
    'ko',
    '대머리 아빠와 노란 원피스를 입은 엄마가 공원을 걷는다',
    { man: true, style: 'bald' },
    { man: undefined, wear: 'dress' },
  ],
  [
    'de',
    'Ein Opa mit Schnurrbart und seine Enkelin, 25, mit roten Haaren',
    { man: true, age: 2, beard: 'moustache' },
    { man: undefined, hair: RED_HAIR, beard: undefined },
  ],
  // Somebody to whom it is done.
  [
    'pt',
    'Uma médica loira examinando um velho barbudo',
    { man: undefined, wear: 'labcoat', beard: undefined },
    { man: true, age: 2, beard: 'full' },
  ],
  [
    'id',
    'Seorang pelayan berkumis menuangkan kopi untuk wanita berjilbab merah',
    { man: true, beard: 'moustache', cover: undefined },
    { man: undefined, cover: 'hijab', beard: undefined },
  ],
  [
    'ar',
    'طبيبة تفحص رجلا عجوزا بلحية بيضاء',
    { man: undefined, beard: undefined },
    { man: true, age: 2, beard: 'full' },
  ],
  ['zh', '熊猫理发师给一个光头男人剪头发', { kind: 'panda' }, { kind: undefined, man: true, style: 'bald' }],
  ['de', 'Ein Fuchs spielt Karten mit einem alten Seemann', { kind: 'fox' }, { man: true, age: 2 }],
  ['ar', 'صقر يرتدي خوذة طيار', { kind: 'falcon', hat: 'helmet' }, undefined],
  ['en', 'a woman dressed as a policeman', { man: undefined }, undefined],
  // A child isn't drawn, and nobody else wears what the child does.
  ['en', 'A bald father and his toddler in a yellow hat', { man: true, hat: undefined }, undefined],
  ['ko', '노란 모자를 쓴 아이와 엄마', { hat: undefined }, undefined],
])('in %s, finds who is beside whom in "%s"', async (language, text, person, partner) => {
  const recipe = await read({ text, language }, 3);
  expect(partOf(recipe.person, person)).toEqual(person);
  expect(recipe.partner && partOf(recipe.partner, partner ?? {})).toEqual(partner);
  // Each has names of their own in the drawing.
  const names = Array.from((await draw(recipe)).matchAll(/ id="(\w+)"/g), ([, name]) => name);
  expect(new Set(names).size).toBe(names.length);
});

test.each<[LanguageCode, string, Partial<Undrawn> | undefined]>([
  ['en', 'a trilobite in a top hat', { words: 'a trilobite' }],
  ['en', 'a coyote in the snow', { words: 'coyote', instead: 'wolf' }],
  ['en', 'two women laughing', undefined],
  ['en', 'three women laughing', { isGroup: true }],
  ['en', 'two badgers laughing', undefined],
  ['en', 'four badgers laughing', { isGroup: true }],
  ['en', 'a woman holding a chainsaw, on a roof', { missing: ['chainsaw'] }],
  ['en', 'a mother with her baby', { missing: ['baby'] }],
  ['en', 'me and my little sister', { missing: ['sister'] }],
  ['en', 'a woman carrying a huge sofa up the stairs', { missing: ['carrying a huge sofa'] }],
  ['en', 'an old man on a pier, fog everywhere, a gull watching him', undefined],
  ['es', 'una mujer joven pelando gambas', { missing: ['pelando gambas'] }],
  ['en', 'a horse galloping on a beach', { missing: ['galloping'] }],
  ['zh', '生气的辣椒', { words: '生气的辣椒' }],
  ['es', 'Es de esas personas que siempre ríen. 40 años, barba negra, gorra roja', undefined],
  ['en', 'a woman chasing a goose', { missing: ['chasing a goose'] }],
  ['en', 'a man running to catch a train', { missing: ['running to catch a train'] }],
  ['en', 'a nurse helping an old man with a cane', undefined],
  ['en', 'a little boy in a green hat and his grandmother', { missing: ['boy'] }],
  ['vi', 'Ông nội dắt cháu gái mặc váy đỏ đi chợ', { missing: ['cháu'] }],
  ['de', 'Ein alter Kojote mit Brille', { words: 'Kojote', instead: 'Wolf' }],
  ['ja', 'チェーンソーを持った女性', { missing: ['チェーンソー'] }],
  ['zh-TW', '一隻海參', { words: '一隻海參' }],
  ['en', 'Emma, red dress, big smile', undefined],
  ['es', 'pelo corto y rizado, ojos verdes', undefined],
  ['ar', 'رجل بلحية بيضاء', undefined],
])('in %s, of "%s" %j is told before it is paid for', async (language, text, undrawn) => {
  const found = await findUndrawn(text, language);
  expect(found).toEqual(undrawn && { isGroup: false, missing: [], ...undrawn });
});

it('tells of a scene all that it will lack, and of a portrait nothing about who somebody is', async () => {
  const tells = async (language: LanguageCode, text: string) => [
    (await findUndrawn(text, language, { isScene: true }))?.missing,
    (await findUndrawn(text, language))?.missing,
  ];
  expect(await tells('de', 'Eine Frau am Strand, überall Krebsreusen')).toEqual([['Krebsreusen'], undefined]);
  expect(await tells('en', 'a woman of 40 with a spork, red scarf')).toEqual([['spork'], undefined]);
  const eels = 'mulher de 50 anos, lenço azul, canastra de enguias';
  expect(await tells('pt', eels)).toEqual([['canastra de enguias'], undefined]);
  expect(await tells('en', 'My old friend Tom from the army, bald and stubborn')).toEqual([
    expect.anything(),
    undefined,
  ]);
});

it('takes from others only what it can draw, in their own words where it has many', async () => {
  const said = { wear: 'coat', color: 'red', years: 33, pet: 'cat', place: 'Atlantis 9', hair: 7, seed: 1 };
  expect(await takeSaid(said)).toEqual({ wear: 'coat', color: RED, years: 33, pet: { kind: 'cat' } });
  expect(await takeSaid({ years: 12 })).toEqual({});
  const words = { kind: 'red panda', job: 'fisherman', has: 'a cup of noodles', place: 'on the Moon' };
  expect(await takeSaid(words)).toEqual({ kind: 'redpanda', job: 'fisher', has: 'noodles', place: 'moon' });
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
  values.map((value, index) => ({ gender: index % 2 ? 'man' : 'woman', [field]: value })),
);

it('draws all that it knows', async () => {
  for (const [seed, value] of EVERYTHING.entries()) {
    const said = await takeSaid(value);
    const drawing = await draw(await read({ language: 'en', said }, seed), { shape: '9:16' });
    // A missing number or part would leave a hole in the picture.
    if (/undefined|NaN|\[object/.test(drawing)) throw new Error(`Not drawn: ${JSON.stringify(said)}`);
  }
  expect(PIXELS['9:16'][0]).toBe(1024);
}, 120_000);
