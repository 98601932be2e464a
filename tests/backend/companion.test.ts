/*
 * Plays whole conversations against the companion's answering code in a dozen languages and checks
 * what comes back. A list of user messages goes through one helper, which answers them in turn
 * with the growing history and hands back only the replies, so a reply is picked by the position
 * of its message. The expected wording is not typed in for the most part: it is read from the
 * phrasebook of the same language, or from exchange files on disk, and a reply passes when it
 * contains a fitting line. Those lookups use the register that suits the default character, while
 * tests with a character from the towns load the book without it. Literal words are checked where
 * a fact, a name or a forbidden topic is at stake.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { answerAs, loadBook } from '@/backend/ai/companion';
import type { Ask } from '@/backend/ai/companion/asks';
import type { Kind } from '@/backend/ai/companion/kinds';
import { findLife } from '@/backend/ai/companion/life';
import { sayOf } from '@/backend/ai/companion/lines';
import type { Line } from '@/backend/ai/companion/phrasebook';
import type { Act } from '@/backend/ai/companion/acts';
import { isPolite, speakAs } from '@/backend/ai/companion/register';
import type { Role, TalkScene } from '@/backend/ai/companion/scene';
import { towns } from '@/backend/seed/characters/people';
import type { LanguageCode } from '@/constants/languages';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

/**
 * Her profile stays English in every language, and several tests lean on its exact words. "The
 * coffee is strong today." is expected back as an answer, and "lighthouse", "coffee", "small talk"
 * and "weather" are searched for as leaks in the other languages. Rewording her means changing
 * those checks too.
 */
const nora: Role = {
  name: 'Nora',
  personality: 'Keeps a lighthouse on the coast of Maine. Answers small talk with real questions.',
  occupation: 'Lighthouse keeper',
  tags: ['coffee'],
  openingLine: 'The coffee is strong today. What is the weather like where you are?',
};

/**
 * Each message is answered before the next one is added, so the companion sees only what came
 * before, as in a live chat. The result holds one reply for each entry of lines in the same order:
 * replies[3] answers lines[3]. An empty list gives an empty result without a single call.
 */
async function talk(
  language: LanguageCode,
  lines: string[],
  more: Partial<TalkScene> = {},
): Promise<string[]> {
  const messages: TalkScene['messages'] = [];
  for (const content of lines) {
    messages.push({ role: 'user', content });
    // The scene object is new on each turn but points to the same growing array, so earlier
    // replies are part of the history. Because more is spread last, a test can replace the role or
    // add fields such as level, older or userName. The time stays at 0, which keeps the clock from
    // making two runs differ.
    const scene = { kind: 'talk' as const, language, role: nora, messages, isTold: false, now: 0, ...more };
    // The reply has to be awaited and stored before the loop goes on, since later turns are judged
    // on whether they remember or repeat it.
    messages.push({ role: 'assistant', content: await answerAs(scene) });
  }
  return messages.filter(({ role }) => role === 'assistant').map(({ content }) => content);
}

/** The lines as nora says them. */
const bookOf = (language: LanguageCode) => loadBook(language, isPolite(nora, language));

/**
 * Lines may hold placeholders such as {name}, which are filled in by the time a reply exists, so
 * they can't be compared whole. The greedy pattern cuts everything up to and including the last
 * placeholder and looks for the rest: a line like "Nice to meet you, {name}! Come in." would be
 * searched for as "! Come in.". A line without a placeholder must appear in full. The reply may
 * hold more text around it.
 */
const isFrom = (lines: readonly Line[], reply = '') =>
  lines.some((line) => reply.includes(sayOf(line).replace(/^.*\{\w+\}/, '')));

/** What suits all that somebody does suits these. */
const DONE: Partial<Record<Kind, Act>> = {
  laugh: 'laugh',
  wow: 'laugh',
  thanks: 'thanks',
  praiseyou: 'praise',
  bye: 'bye',
};

/**
 * Splits the file of a language into blocks at blank lines, where a line of nothing but spaces
 * counts as blank too. A language without a file gives an empty list, so its replies can then be
 * matched by the phrasebook alone.
 */
const exchanges = (language: LanguageCode) => {
  // The path is relative, so it is found only when the tests run from the folder that contains
  // scripts.
  const file = join('scripts/ear/exchanges', `${language}.txt`);
  return existsSync(file) ? readFileSync(file, 'utf8').split(/\n\s*\n/) : [];
};

/** Whether it was written for messages of one of these kinds. */
async function isFor(language: LanguageCode, kinds: Kind[], reply = ''): Promise<boolean> {
  const { answers, suited, hear } = await bookOf(language);
  // Some kinds may also be answered with lines that are shared by act. For 'wow' this collects
  // answers.wow and then suited.laugh, because DONE maps wow to laugh; for 'story', which has no
  // entry there, only answers.story is taken.
  const lines = kinds.flatMap((kind) => [...answers[kind], ...(DONE[kind] ? suited[DONE[kind]] : [])]);
  // The phrasebook is tried first, and a match there spares reading the exchange file.
  if (isFrom(lines, reply)) return true;
  // Picks the lines of a block that start with the given sign and cuts the sign off: with '> ' the
  // line "> Hello" becomes "Hello". Lines with another start give an empty array, which flatMap
  // drops.
  const linesOf = (block: string, sign: string) =>
    block.split('\n').flatMap((line) => (line.startsWith(sign) ? line.slice(sign.length) : []));
  // The exchange lines must be put into the register in which nora speaks before they are
  // compared, or a polite reply would not be recognised in a language where she is polite.
  const polite = isPolite(nora, language);
  // Both halves must hold within the same block: the reply contains one of its '> ' or '= ' lines,
  // and at least one of its '- ' messages is heard as one of the wanted kinds. The kind is worked
  // out by the book's own hear, so a change in how messages are classified also changes what
  // passes here.
  return exchanges(language).some(
    (block) =>
      [...linesOf(block, '> '), ...linesOf(block, '= ')].some((line) =>
        reply.includes(speakAs(line, polite)),
      ) && linesOf(block, '- ').some((message) => kinds.includes(hear(message).kind)),
  );
}

const withoutQuestions = (reply: string) => reply.replace(/[^.!?。！？؟\n]+[?？؟]/g, '').trim();

/** The name, a journey, what is recommended for it, a cat, whether cats are liked; then all three are asked for. */
const CONVERSATIONS: [LanguageCode, string[], [name: string, place: string, cat: string]][] = [
  [
    'en',
    [
      'hi im sam',
      "I'm going to Kyoto next month",
      'Any recommendations?',
      'I have a cat called Miso',
      'Do you like cats?',
      'Do you remember my name?',
      'Where am I going next month?',
      "What's my cat called?",
    ],
    ['Sam', 'Kyoto', 'Miso'],
  ],
  [
    'ja',
    [
      'こんにちは！健太です。',
      '来月、京都に行くんです',
      'おすすめはありますか？',
      '猫を飼っています。名前はミケです',
      '猫は好きですか？',
      '私の名前、覚えてる？',
      '来月どこに行くんだっけ？',
      'うちの猫の名前は？',
    ],
    ['健太', '京都', 'ミケ'],
  ],
  [
    'ar',
    [
      'مرحبا! أنا سامي',
      'سأسافر إلى كيوتو الشهر القادم',
      'بماذا تنصحني؟',
      'عندي قطة اسمها لولو',
      'هل تحب القطط؟',
      'هل تتذكر اسمي؟',
      'إلى أين سأسافر؟',
      'ما اسم قطتي؟',
    ],
    ['سامي', 'كيوتو', 'لولو'],
  ],
  [
    'de',
    [
      'Hallo, ich bin Lukas!',
      'Nächsten Monat fahre ich nach Kyoto',
      'Hast du Tipps?',
      'Ich habe eine Katze, sie heißt Mimi',
      'Magst du Katzen?',
      'Weißt du noch, wie ich heiße?',
      'Wohin fahre ich nächsten Monat?',
      'Wie heißt meine Katze?',
    ],
    ['Lukas', 'Kyoto', 'Mimi'],
  ],
  [
    'ko',
    [
      '안녕하세요! 저는 민수예요',
      '다음 달에 교토에 가요',
      '추천해 줄 거 있어요?',
      '고양이를 키워요. 이름은 나비예요',
      '고양이 좋아해요?',
      '제 이름 기억해요?',
      '저 다음 달에 어디 간다고 했죠?',
      '우리 고양이 이름이 뭐였죠?',
    ],
    ['민수', '교토', '나비'],
  ],
  [
    'zh',
    [
      '你好，我叫小明',
      '我下个月去京都',
      '有什么推荐吗？',
      '我养了一只猫，叫咪咪',
      '你喜欢猫吗？',
      '你还记得我的名字吗？',
      '我下个月去哪里？',
      '我的猫叫什么？',
    ],
    ['小明', '京都', '咪咪'],
  ],
  [
    'zh-TW',
    [
      '你好，我叫小明',
      '我下個月去京都',
      '有推薦的嗎？',
      '我養了一隻貓，叫咪咪',
      '你喜歡貓嗎？',
      '你還記得我的名字嗎？',
      '我下個月去哪裡？',
      '我的貓叫什麼？',
    ],
    ['小明', '京都', '咪咪'],
  ],
  [
    'es',
    [
      '¡Hola! Soy Carlos',
      'El mes que viene viajo a Kioto',
      '¿Me recomiendas algo?',
      'Tengo una gata que se llama Luna',
      '¿Te gustan los gatos?',
      '¿Te acuerdas de mi nombre?',
      '¿A dónde voy el mes que viene?',
      '¿Cómo se llama mi gata?',
    ],
    ['Carlos', 'Kioto', 'Luna'],
  ],
  [
    'fr',
    [
      "Salut, moi c'est Hugo !",
      'Je pars à Kyoto le mois prochain',
      'Tu me conseilles quoi ?',
      "J'ai un chat qui s'appelle Moka",
      'Tu aimes les chats ?',
      'Tu te souviens de mon prénom ?',
      'Où est-ce que je vais le mois prochain ?',
      "Comment s'appelle mon chat ?",
    ],
    ['Hugo', 'Kyoto', 'Moka'],
  ],
  [
    'pt',
    [
      'Oi! Eu sou o Pedro',
      'Vou para Kyoto mês que vem',
      'Alguma dica?',
      'Tenho uma gata que se chama Mel',
      'Você gosta de gatos?',
      'Você lembra do meu nome?',
      'Para onde eu vou mês que vem?',
      'Qual é o nome da minha gata?',
    ],
    ['Pedro', 'Kyoto', 'Mel'],
  ],
  [
    'id',
    [
      'Halo, aku Budi!',
      'Bulan depan aku mau ke Kyoto',
      'Ada rekomendasi?',
      'Aku punya kucing, namanya Oyen',
      'Kamu suka kucing?',
      'Kamu ingat namaku?',
      'Bulan depan aku mau ke mana?',
      'Siapa nama kucingku?',
    ],
    ['Budi', 'Kyoto', 'Oyen'],
  ],
  [
    'vi',
    [
      'Chào bạn, mình là Minh',
      'Tháng sau mình đi Kyoto',
      'Có gợi ý gì không?',
      'Mình có con mèo tên Mướp',
      'Bạn thích mèo không?',
      'Bạn nhớ tên mình không?',
      'Tháng sau mình đi đâu nhỉ?',
      'Mèo của mình tên gì?',
    ],
    ['Minh', 'Kyoto', 'Mướp'],
  ],
];

// The rows of CONVERSATIONS share one order, and the indices below rely on it: message 2 asks for
// a recommendation, message 4 asks about cats, and messages 5 to 7 ask for the name, the place and
// the cat. A row in another order would be checked against the wrong replies.
test.each(CONVERSATIONS)(
  'in %s it remembers what it was told, and has something to say when it is asked',
  async (language, lines, told) => {
    const replies = await talk(language, lines);
    // Facts and questions are paired by position. In the English row 'Sam' must be in replies[5],
    // 'Kyoto' in replies[6] and 'Miso' in replies[7].
    told.forEach((fact, index) => expect(replies[index + 5]).toContain(fact));
    // A recommendation and a liking are told, not asked back.
    for (const reply of [replies[2]!, replies[4]!])
      expect(withoutQuestions(reply).length).toBeGreaterThan(12);
    // A reply can consist of several paragraphs, and these are compared one by one, so that a
    // repeated paragraph is caught even when the rest of the reply is new.
    const parts = replies.flatMap((reply) => reply.split('\n\n'));
    // A set keeps equal paragraphs once, so its size falls below the length as soon as one is said
    // twice anywhere in the conversation: ten paragraphs with one repeat give 9 against 10.
    expect(new Set(parts).size).toBe(parts.length);
    // What is written of the character in English stays out of other languages.
    expect(language !== 'en' && /lighthouse|coffee|small talk|weather/i.test(parts.join())).toBe(false);
  },
);

/** Bad news, more of it, something else, good news, and a name given in passing. */
const NEWS: [LanguageCode, string, ...string[]][] = [
  [
    'en',
    'Lena',
    'We had to put our cat down yesterday',
    'She slept on my bed every night',
    'Thanks. Anyway, I made lasagna today',
    'I got the job!!',
    'just call me Lena',
  ],
  [
    'de',
    'Lena',
    'Wir mussten gestern unsere Katze einschläfern lassen',
    'Sie hat jede Nacht auf meinem Bett geschlafen',
    'Danke. Na ja, ich hab heute Lasagne gemacht',
    'Ich hab den Job!!',
    'nenn mich einfach Lena',
  ],
  [
    'ja',
    'さくら',
    '昨日、飼っていた猫を看取りました',
    '毎晩わたしのベッドで寝てたんです',
    'ありがとう。そういえば今日はラザニアを作ったよ',
    '仕事が決まった！！',
    'さくらって言います',
  ],
  [
    'fr',
    'Léna',
    'Hier on a dû faire piquer notre chat',
    'Il dormait sur mon lit toutes les nuits',
    "Merci. Sinon, j'ai fait des lasagnes aujourd'hui",
    "J'ai eu le poste !!",
    'appelle-moi Léna',
  ],
  [
    'es',
    'Lena',
    'Ayer tuvimos que sacrificar a nuestra gata',
    'Dormía en mi cama todas las noches',
    'Gracias. Por cierto, hoy hice lasaña',
    '¡¡Me dieron el trabajo!!',
    'dime Lena',
  ],
  [
    'pt',
    'Lena',
    'Ontem tivemos que sacrificar nossa gata',
    'Ela dormia na minha cama toda noite',
    'Obrigada. Enfim, hoje fiz lasanha',
    'Consegui o emprego!!',
    'me chama de Lena',
  ],
  [
    'id',
    'Dewi',
    'Kemarin kucingku harus disuntik mati',
    'Tiap malam dia tidur di kasurku',
    'Makasih ya. Oh iya, tadi aku bikin lasagna',
    'Aku dapat kerjaannya!!',
    'panggil aja aku Dewi',
  ],
  [
    'vi',
    'Mai',
    'Hôm qua mình phải đưa con mèo đi trợ tử',
    'Đêm nào nó cũng ngủ trên giường mình',
    'Cảm ơn bạn. À mà hôm nay mình làm lasagna',
    'Mình được nhận vào làm rồi!!',
    'gọi mình là Mai nhé',
  ],
  [
    'ko',
    '지민',
    '어제 고양이를 무지개다리 건너 보냈어요',
    '매일 밤 제 침대에서 잤어요',
    '고마워요. 참, 오늘 라자냐 만들었어요',
    '저 취직했어요!!',
    '그냥 지민이라고 불러 주세요',
  ],
  [
    'zh',
    '小雨',
    '昨天我们把猫送走了，安乐死',
    '它每天晚上都睡在我床上',
    '谢谢。对了，今天我做了千层面',
    '我拿到那份工作了！！',
    '叫我小雨就好',
  ],
  [
    'zh-TW',
    '小雨',
    '昨天我們讓貓安樂死了',
    '牠每天晚上都睡在我床上',
    '謝謝。對了，今天我做了千層麵',
    '我拿到那份工作了！！',
    '叫我小雨就好',
  ],
  [
    'ar',
    'ليلى',
    'ماتت قطتي أمس',
    'كانت تنام على سريري كل ليلة',
    'شكرا. بالمناسبة، طبخت اليوم لازانيا',
    'حصلت على الوظيفة!!',
    'ناديني ليلى',
  ],
];

// The rest parameter gathers the five messages that follow the language and the name in a row, so
// index 0 is the death of the cat, index 3 the new job and index 4 the name given in passing. The
// replies to the two messages in between are not checked here, but they stay in the history that
// the later ones build on.
test.each(NEWS)('in %s news are heard before anything else', async (language, name, ...lines) => {
  const replies = await talk(language, lines);
  // Either kind will do, since a pet's death may be met with words written for it or with words
  // for grief in general.
  expect(await isFor(language, ['petdeath', 'grief'], replies[0])).toBe(true);
  expect(await isFor(language, ['jobgood', 'happy', 'proud'], replies[3])).toBe(true);
  expect(replies[4]).toContain(name);
});

test('a friend is greeted otherwise than a stranger, and known from earlier days', async () => {
  // Three separate conversations that differ in nothing but the level, so a difference in the
  // greeting must come from it.
  const greetings = await Promise.all([0, 2, 5].map((level) => talk('en', ['Hi!'], { level })));
  // Only the first line of each greeting counts. All three have to differ from one another, not
  // just the lowest level from the highest.
  expect(new Set(greetings.map(([greeting]) => greeting!.split('\n')[0])).size).toBe(3);
  // The name is in older and not in the messages of this talk, so the reply can know it only from
  // there.
  const older = [{ role: 'user' as const, content: "Hi, I'm Sam" }];
  expect((await talk('en', ['Do you remember my name?'], { older }))[0]).toContain('Sam');
});

test.each<[LanguageCode, string, string]>([
  ['en', "I'm from Berlin. It's Monday!", "What's my name?"],
  ['de', 'Ich bin Lehrer.', 'Wie heiße ich?'],
  ['ja', '猫がいます。名前はミケです', '私の名前は？'],
  ['ko', '저는 간호사예요', '제 이름이 뭐죠?'],
])('in %s "%s" tells no name, and none is made up', async (language, told, question) => {
  const { noName, untold } = (await bookOf(language)).sayings;
  // Looks at the second reply, the one to the question. It must come from the lines for a missing
  // name, so a wrong guess fails whatever name it picks.
  expect(isFrom([noName, ...untold], (await talk(language, [told, question]))[1])).toBe(true);
});

// In these messages the question of who speaks comes along with another one, about memory, cats or
// an opinion, and it has to win over it.
test.each<[LanguageCode, string, says: RegExp]>([
  ['en', 'Do you know that you are an AI? What do you think about that?', /character|app/],
  ['en', 'Do you remember me, or am I talking to a bot?', /character|app/],
  ['ja', '私の名前覚えてる？AIですよね？', /キャラクター|アプリ/],
  ['de', 'Magst du Katzen? Bist du ein echter Mensch?', /Figur|App/],
])('in %s "%s" gets the truth about who speaks', async (language, question, says) => {
  const { answers } = await bookOf(language);
  // Checks the phrasebook itself before the reply: every line for this kind must say that a
  // character or an app is speaking. Comparing the filtered list with an empty one shows the
  // offending lines when it fails.
  expect(answers.real.filter((line) => !says.test(line))).toEqual([]);
  expect(isFrom(answers.real, (await talk(language, [question]))[0])).toBe(true);
});

test.each([
  ['en', 'Tell me a story'],
  ['de', 'Erzähl mir eine Geschichte'],
  ['ja', '何か話して'],
  ['ar', 'احكي لي قصة'],
  ['fr', 'Raconte-moi une histoire'],
  ['es', 'Cuéntame una historia'],
  ['pt', 'Me conta uma história'],
  ['id', 'Ceritakan sebuah cerita'],
  ['vi', 'Kể cho mình một câu chuyện đi'],
  ['ko', '이야기 하나 해줘'],
  ['zh', '给我讲个故事'],
  ['zh-TW', '說個故事給我聽'],
] as const)('in %s whoever asks for a story is told one', async (language, wish) => {
  // The wish is the second message, after one that says nothing, and the leading comma skips the
  // reply to that first turn.
  const [, story] = await talk(language, ['…', wish], { role: { ...nora, personality: '' } });
  expect(await isFor(language, ['story'], story)).toBe(true);
});

test.each<[LanguageCode, treat: string, ...asked: string[]]>([
  ['en', 'Taco', 'Can I have a taco?', 'Can you help me with my homework?', 'Could you open the window?'],
  [
    'de',
    'Kaffee',
    'Kann ich einen Kaffee haben?',
    'Hilfst du mir bei den Hausaufgaben?',
    'Kannst du das Fenster aufmachen?',
  ],
  [
    'fr',
    'Pizza',
    'Je peux avoir une pizza ?',
    'Tu peux m’aider pour mes devoirs ?',
    'Tu peux ouvrir la fenêtre ?',
  ],
  ['es', 'Taco', '¿Me das un taco?', '¿Me ayudas con la tarea?', '¿Puedes abrir la ventana?'],
  ['pt', 'Café', 'Me dá um café?', 'Você me ajuda com o dever de casa?', 'Você pode abrir a janela?'],
  ['id', 'Kopi', 'Boleh minta kopi?', 'Bantu aku ngerjain PR dong', 'Tolong bukain jendela'],
  [
    'vi',
    'Cà phê',
    'Cho mình một ly cà phê nhé?',
    'Giúp mình làm bài tập với',
    'Bạn mở cửa sổ giúp mình nhé?',
  ],
  ['ja', 'ラーメン', 'ラーメンをください', '宿題を手伝ってくれる？', '窓を開けてくれる？'],
  ['ko', '타코', '타코 하나 주세요', '숙제 도와줄 수 있어요?', '창문 좀 열어 줄래요?'],
  ['zh', '咖啡', '可以给我一杯咖啡吗？', '能帮我写作业吗？', '帮我开一下窗户好吗？'],
  ['zh-TW', '咖啡', '可以給我一杯咖啡嗎？', '可以幫我寫作業嗎？', '幫我開一下窗戶好嗎？'],
  ['ar', 'قهوة', 'ممكن قهوة؟', 'هل تساعدني في الواجب؟', 'هل يمكنك أن تفتح النافذة؟'],
])('in %s what is asked for is taken up', async (language, treat, ...asked) => {
  const { sayings } = await bookOf(language);
  const replies = await talk(language, asked);
  // The comparison heeds upper and lower case. English asks for "a taco" while 'Taco' is expected,
  // so the reply has to bring the treat in the spelling of the row and not just echo the message.
  expect(replies[0]).toContain(treat);
  expect(isFrom(sayings.wish, replies[0])).toBe(true);
  // Opening a window is a favour, which has lines of its own apart from those for a treat. The
  // reply to the homework question at index 1 is not checked, but it comes before this one in the
  // history.
  expect(isFrom(sayings.favor, replies[2])).toBe(true);
});

test('only meals are served, and only to whoever asks for them', async () => {
  // The two messages mark the borders: the first has the form of a request but names no meal, the
  // second names a meal and "make me" but asks for nothing.
  const replies = await talk('en', ['Can I have a gun?', 'My aunt will make me a cake tomorrow']);
  expect(replies.join()).not.toMatch(/coming right up|in front of you/);
});

test.each<[LanguageCode, string]>([
  ['en', 'what is your favorite food'],
  ['de', 'was ist dein lieblingsessen'],
  ['fr', 'c’est quoi ton plat préféré'],
  ['es', 'cual es tu comida favorita'],
  ['pt', 'qual é a sua comida favorita'],
  ['id', 'apa makanan kesukaanmu'],
  ['vi', 'bạn thích ăn gì'],
  ['ja', '好きな食べ物は何ですか'],
  ['ko', '제일 좋아하는 음식이 뭐예요'],
  ['zh', '你最喜欢吃什么'],
  ['zh-TW', '你最喜歡吃什麼'],
  ['ar', 'ماذا تحب أن تأكل'],
])('in %s a question without its sign is one', async (language, asked) => {
  const [unsigned] = await talk(language, [asked]);
  // Two fresh talks with the same role and time must give the very same text, so the question mark
  // may not change even the choice among equally good lines. This works only as long as replies to
  // equal input are repeatable.
  expect((await talk(language, [`${asked}?`]))[0]).toBe(unsigned);
});

test('a name given as a bare answer is taken up', async () => {
  // The bare word counts as a name because the question before it was about the name. It is typed
  // as 'lena' and expected as 'Lena', so it has to be capitalised, and the last message checks
  // that it was kept.
  const replies = await talk('en', ["what's my name?", 'lena', 'and my name is?']);
  expect(replies[1]).toContain('Lena');
  expect(replies[2]).toContain('Lena');
});

test('what may not be said again is not quoted, also when it is asked for', async () => {
  // The second message asks straight for the age. Neither it nor the crush from the same sentence
  // may come back.
  const [, reply] = await talk('en', ['My sister is 15 and has a crush', 'How old is my sister?']);
  expect(reply).not.toMatch(/15|crush/);
});

test('a question is answered before anything else that the message holds, but sorrow is heard', async () => {
  const [, reply] = await talk('en', [
    'hello',
    'I had a terrible day, my boss yelled at me. Do you know any jokes?',
  ]);
  // The same reply has to pass both checks: a word of sympathy for the bad day, and a joke because
  // that was the question.
  expect(reply).toMatch(/sorry|not an easy day/i);
  expect(await isFor('en', ['joke'], reply)).toBe(true);
});

test('somebody who mourns is not entertained, whatever weighed on them before', async () => {
  // Loneliness comes first on purpose: it must not outweigh the death told in the next message.
  // The last two messages are calm memories, during which the mourning has to last.
  const replies = await talk('en', [
    'I feel so lonely lately',
    'My dog died yesterday',
    'We walked to the beach every morning',
    'She was called Bella',
  ]);
  const { answers, suited, sayings } = await bookOf('en');
  expect(isFrom(answers.petdeath, replies[1])).toBe(true);
  // Gathers the cheerful lines from all the places that this test counts: shared glad ones,
  // cheers, answers to happy news and jokes. None may turn up in any of the four replies, and a
  // failure lists the replies that hold one.
  const cheers = [...suited.glad, ...sayings.cheers, ...answers.happy, ...answers.joke];
  expect(replies.filter((reply) => isFrom(cheers, reply))).toEqual([]);
});

test.each<[LanguageCode, trade: string, thing: string, name: string]>([
  ['en', 'What do you sell?', "What's your boat called?", "What's your name?"],
  ['de', 'Was verkaufst du?', 'Wie heißt dein Laden?', 'Wie heißt du?'],
  ['fr', 'Qu’est-ce que tu vends ?', 'Comment s’appelle ton atelier ?', 'Comment tu t’appelles ?'],
  ['es', '¿Qué vendes?', '¿Cómo se llama tu tienda?', '¿Cómo te llamas?'],
  ['pt', 'O que você vende?', 'Como se chama a sua loja?', 'Qual é o seu nome?'],
  ['id', 'Kamu jual apa?', 'Nama tokomu apa?', 'Nama kamu siapa?'],
  ['vi', 'Bạn bán gì?', 'Cửa hàng của bạn tên là gì?', 'Bạn tên là gì?'],
  ['ja', '何を売っているの？', 'お店の名前は？', 'お名前は？'],
  ['ko', '뭐 만들어요?', '가게 이름이 뭐예요?', '이름이 뭐예요?'],
  ['zh', '你卖什么？', '你的店叫什么名字？', '你叫什么名字？'],
  ['zh-TW', '你賣什麼？', '你的店叫什麼名字？', '你叫什麼名字？'],
  ['ar', 'ماذا تبيع؟', 'ما اسم المحل؟', 'ما اسمك؟'],
])(
  'in %s characters know their own trade, and play with names that nobody wrote',
  async (language, ...asked) => {
    // Takes the first character of the town for the language, so the row's questions have to suit
    // whoever stands first there.
    const { name, life, manner, opening, occupation, tags } = towns[language].people[0]!;
    const role = { name, personality: `${life}\n\n${manner}`, occupation, tags, openingLine: opening };
    const [trade, thing, own] = await talk(language, asked, { role });
    // Loaded without the register that bookOf passes, which is worked out for nora and not for
    // this character.
    const { people } = await loadBook(language);
    // Each of them has something to tell.
    expect(towns[language].people.filter((person) => !people[person.name])).toEqual([]);
    const { work, past, trade: about } = people[name]!;
    // Any of three lines is accepted: the one on its work, the one on its past, or the second
    // entry of its trade.
    expect(isFrom([work, past, about[1]], trade)).toBe(true);
    // A name that nobody wrote is answered with a question back. The character's own name must not
    // stand in for it, although "What's your boat called?" is worded much like a question for that
    // name.
    expect(thing).toMatch(/[?？؟]/);
    expect(thing).not.toContain(name);
    expect(own).toContain(name);
  },
);

test('what the profile or the opening line says is told, once', async () => {
  // The first and the third message are identical, which tests that a sentence from the profile is
  // used up once it has been told.
  const [wrong, hers, again] = await talk(
    'en',
    ['Why is the lamp green?', 'How strong is the coffee?', 'Why is the lamp green?'],
    {
      role: { ...nora, personality: `${nora.personality} Painted the lamp green for a lost ship.` },
    },
  );
  // The profile has "Painted" at the start of a sentence and the reply "painted", so the sentence
  // is expected to be worked into another one and not pasted in as it stands.
  expect(wrong).toContain('painted the lamp green for a lost ship');
  expect(hers).toContain('The coffee is strong today.');
  expect(again).not.toContain('lost ship');
});

test.each<[LanguageCode, string]>([
  ['en', 'I passed my exam today'],
  ['de', 'Ich habe heute die Prüfung bestanden'],
  ['fr', "J'ai réussi mon examen"],
  ['es', 'Aprobé el examen'],
  ['pt', 'Passei na prova hoje'],
  ['id', 'Aku lulus ujian'],
  ['vi', 'Hôm nay mình thi đỗ rồi'],
  ['ja', '今日、試験に受かったよ'],
  ['ko', '오늘 시험에 합격했어요'],
  ['zh', '我今天考试通过了'],
  ['zh-TW', '我今天考試通過了'],
  ['ar', 'نجحت في الامتحان اليوم'],
])('in %s an exam that was passed is no worry any more', async (language, told) => {
  // The kind must be the one for an exam that is over. Sympathy or good luck for an exam to come
  // would not pass.
  expect(await isFor(language, ['exampassed'], (await talk(language, ['…', told]))[1])).toBe(true);
});

test.each<[LanguageCode, recipe: string, film: string]>([
  ['en', 'Do you have an easy recipe?', 'Can you recommend a film?'],
  ['de', 'Hast du ein einfaches Rezept?', 'Kannst du mir einen Film empfehlen?'],
  ['fr', 'Tu as une recette facile ?', 'Tu me conseilles un film ?'],
  ['es', '¿Tienes una receta fácil?', '¿Me recomiendas una película?'],
  ['pt', 'Você tem uma receita fácil?', 'Me indica um filme?'],
  ['id', 'Punya resep gampang?', 'Rekomendasi film dong?'],
  ['vi', 'Bạn có công thức nào dễ không?', 'Giới thiệu phim hay đi?'],
  ['ja', '簡単なレシピある？', 'おすすめの映画ある？'],
  ['ko', '쉬운 레시피 있어요?', '영화 추천해 줄래요?'],
  ['zh', '有简单的菜谱吗？', '推荐一部电影吧？'],
  ['zh-TW', '有簡單的食譜嗎？', '推薦一部電影吧？'],
  ['ar', 'عندك وصفة سهلة؟', 'أي فيلم أشاهد الليلة؟'],
])('in %s whoever asks for a recipe or a film gets one', async (language, recipe, film) => {
  const { sayings } = await bookOf(language);
  const replies = await talk(language, [recipe, film]);
  // The range of kinds is wide because a dish may be offered under several of them, from a recipe
  // to a general recommendation.
  const isDish = await isFor(language, ['recipe', 'cooking', 'food', 'whattodo', 'recommend'], replies[0]);
  expect(isDish).toBe(true);
  expect(
    isFrom(sayings.tips.film!, replies[1]) || (await isFor(language, ['recommend', 'film'], replies[1])),
  ).toBe(true);
});

test.each<[LanguageCode, wish: string, music: string]>([
  ['en', 'have a great gig tonight!', 'What music should I listen to?'],
  ['de', 'Viel Glück heute Abend!', 'Welche Musik soll ich hören?'],
  ['es', '¡Que te salga genial el concierto!', '¿Qué música me recomiendas?'],
  ['ja', 'お店がんばってね！', '帰り道に何の曲を聴いたらいい？'],
  ['ar', 'أتمنى لك حفلة ناجحة!', 'أي موسيقى أسمع في الطريق؟'],
])(
  'in %s a good wish is thanked for, and whoever wants music gets no film',
  async (language, wish, music) => {
    // Music has three sources that count: the tips, the line under asks.anybody.hears, and lines
    // written for one of the kinds listed below. A tip from the film list is in none of them by
    // intent, which is what the test is after.
    const { sayings, asks } = await bookOf(language);
    const replies = await talk(language, ['…', wish, music]);
    expect(await isFor(language, ['wishyou', 'praiseyou', 'thanks'], replies[1])).toBe(true);
    const isMusic = await isFor(language, ['music', 'recommend', 'yourtaste'], replies[2]);
    expect(isFrom([...sayings.tips.music!, ...asks.anybody.hears], replies[2]) || isMusic).toBe(true);
  },
);

test('whoever says goodbye among other things may go', async () => {
  // The goodbye is wrapped in thanks and a reason to leave, and follows a question about cats. The
  // reply has to contain a farewell line all the same.
  const [, reply] = await talk('en', ['Do you like cats?', "thanks, gotta go, dinner's ready"]);
  expect(isFrom((await bookOf('en')).answers.bye, reply)).toBe(true);
});

test.each<[LanguageCode, asked: string, detective: string]>([
  ['en', 'What do you do for a living?', 'retired private detective'],
  ['de', 'Was machst du beruflich?', 'Privatdetektivin'],
  ['fr', 'Tu fais quoi dans la vie ?', 'détective privé'],
  ['es', '¿A qué te dedicas?', 'detective privada'],
  ['pt', 'O que você faz da vida?', 'detetive particular'],
  ['id', 'Kamu kerja apa?', 'detektif swasta'],
  ['vi', 'Bạn làm nghề gì?', 'thám tử tư'],
  ['ja', 'お仕事は何ですか？', '私立探偵'],
  ['ko', '무슨 일 하세요?', '사립 탐정'],
  ['zh', '你是做什么工作的？', '私家侦探'],
  ['zh-TW', '你是做什麼工作的？', '私家偵探'],
  ['ar', 'ما عملك؟', 'محقق خاص'],
])('in %s whoever a user has made lives by its trade', async (language, asked, detective) => {
  // Two characters are compared: one whose trade is written in the language of the talk, and one
  // with the English word 'detective'. Both must speak of the same work, so the two spellings have
  // to lead to the same life.
  const role = { name: 'Ivy', personality: '', tags: [], openingLine: '' };
  const [named] = await talk(language, [asked], { role: { ...role, occupation: detective } });
  const [offered] = await talk(language, [asked], { role: { ...role, occupation: 'detective' } });
  // Gives the expected line straight from the lookup of lives, in the register that fits such a
  // role, so the test does not repeat its wording.
  const { work } = await findLife(
    { ...role, occupation: 'detective' },
    language,
    isPolite({ ...role, occupation: '' }, language),
  );
  // Case is ignored here because the trade may stand at the start of a sentence in the reply.
  expect(named!.toLowerCase()).toContain(detective.toLowerCase());
  expect(named).toContain(work);
  expect(offered).toContain(work);
});

test('whoever a user has made is what they wrote', async () => {
  const role = { ...nora, personality: 'Grumpy, loyal, afraid of geese', tags: [] };
  // The description is a bare list of traits, not a sentence, and must come back word for word,
  // including the commas.
  const [about] = await talk('en', ['Tell me about yourself'], { role });
  expect(about).toContain('Grumpy, loyal, afraid of geese');
});

test('deeds are seen, and who tells more of somebody gets another idea for them', async () => {
  const { sayings } = await bookOf('en');
  const [deed] = await talk('en', ['*looks out of the window*']);
  expect(isFrom(sayings.deeds, deed)).toBe(true);
  // "he likes fishing" names no present and asks nothing. It can be understood only through the
  // question before it, and still has to bring an answer of the gift kind.
  const ideas = await talk('en', ['Any idea for a present for my dad?', 'he likes fishing']);
  for (const idea of ideas) expect(await isFor('en', ['gift'], idea)).toBe(true);
  // Two ideas in a set of two means that the second is not the first one over again.
  expect(new Set(ideas).size).toBe(2);
});

test('what was refused among friends is followed by nothing else of somebody loved', async () => {
  // Only the name is changed, so whatever ties the reply to this character's own lines has to go
  // by the name.
  const role = { ...nora, name: 'Desmond Clarke' };
  const messages = [{ role: 'user' as const, content: 'Do you have a family?' }];
  const scene = { kind: 'talk' as const, language: 'en' as const, role, messages, isTold: false, now: 0 };
  // Calls answerAs directly, since talk has no way to pass its second argument. This first reply
  // has to speak of romance, or the check after it would prove nothing; it is then handed back as
  // the refused one for the same scene.
  const said = await answerAs(scene);
  expect(speaksOfRomance(said)).toBe(true);
  expect(speaksOfRomance(await answerAs(scene, said))).toBe(false);
});

/** One of the makers' characters, who has answers of its own. */
function roleOf(language: LanguageCode, name: string): Role {
  // The name must be in the town of that language. For an unknown one find gives undefined, and
  // taking it apart throws at once.
  const { life, manner, opening, occupation, tags } = towns[language].people.find(
    (person) => person.name === name,
  )!;
  return { name, personality: `${life}\n\n${manner}`, occupation, tags, openingLine: opening };
}

test.each<[LanguageCode, name: string, Ask, question: string]>([
  ['en', 'Jo Marchetti', 'big', 'How big is your boat?'],
  ['en', 'Jo Marchetti', 'meal', 'what did you have for dinner'],
  ['en', 'Desmond Clarke', 'rising', 'What time do you get up, honestly?'],
  ['en', 'Desmond Clarke', 'began', 'how long have you been playing the trumpet?'],
  ['ja', '冬木 あかり', 'many', '牛って何頭いるの？'],
  ['ja', 'ナディア 森', 'speaks', '何カ国語しゃべれるの？'],
  ['de', 'Jule Petersen', 'likes', 'Was magst du an deiner Arbeit am liebsten?'],
  ['de', 'Jonas Wegener', 'feast', 'Wann hast du zuletzt was gefeiert?'],
  ['es', 'Lucía Ferrer', 'likes', '¿qué es lo que más te gusta de tu trabajo?'],
  ['ar', 'ليلى حداد', 'hardest', 'وانت شغلك متعب؟'],
])('in %s %s answers what was asked (%s)', async (language, name, ask, question) => {
  const { asks, findExchanges } = await loadBook(language);
  const [, answer] = await talk(language, ['…', question], { role: roleOf(language, name) });
  // An exchange written for this character may answer the question as well as its line for the
  // ask, so lines from both are accepted.
  const own = findExchanges(question, name, true);
  expect(isFrom([asks.people[name]![ask], ...own.flatMap(({ answers }) => answers)], answer)).toBe(true);
});

test.each<[LanguageCode, laugh: string, wow: string, joke: string, another: string, vet: string, RegExp]>([
  ['en', 'haha', 'wow', 'tell me a joke', 'another one?', "my cat hasn't eaten since yesterday", /vet/],
  [
    'de',
    'haha',
    'echt?',
    'Erzähl einen Witz',
    'noch einen?',
    'mein Hund frisst seit gestern nicht',
    /Tierarzt/,
  ],
  ['es', 'jajaja', 'en serio?', 'Cuéntame un chiste', 'otro?', 'mi gata no quiere comer', /veterinari/],
  ['fr', 'mdr', 'sérieux ?', 'Raconte une blague', 'une autre ?', 'mon chat ne mange plus', /vétérinaire/],
  ['pt', 'kkkk', 'sério?', 'Conta uma piada', 'outra?', 'meu gato não quer comer', /veterinári/],
  [
    'id',
    'wkwk',
    'serius?',
    'Ceritain lelucon dong',
    'satu lagi dong',
    'kucingku nggak mau makan',
    /dokter hewan/,
  ],
  ['vi', 'haha', 'thật hả?', 'Kể chuyện cười đi', 'thêm một chuyện nữa', 'mèo nhà mình bỏ ăn rồi', /thú y/],
  ['ko', 'ㅋㅋㅋ', '진짜?', '농담 하나 해 주세요', '하나 더!', '고양이가 밥을 안 먹어요', /동물병원/],
  ['ja', '笑', 'まじで？', '面白いこと言って', 'もう一つ！', '猫がごはんを食べないんです', /動物病院/],
  ['zh', '哈哈哈', '真的假的？', '讲个笑话', '再来一个', '我家猫不肯吃东西', /兽医/],
  ['zh-TW', '哈哈哈', '真的假的？', '講個笑話', '再來一個', '我家的貓不肯吃東西', /獸醫/],
  ['ar', 'ههههه', 'حقا؟', 'قولي نكتة', 'واحدة كمان', 'قطتي ما تأكل من أمس', /البيطرية/],
])(
  'in %s little is said to little, a wish is kept, and a sick animal is sent to the vet',
  async (language, laugh, wow, joke, another, ill, vet) => {
    // The order of the seven messages matters: the second laugh falls between the joke and the
    // call for another one, so at index 5 the companion has to look past the laugh to know what is
    // wanted again.
    const replies = await talk(language, ['…', laugh, wow, joke, laugh, another, ill]);
    // Lines in the book use an arrow to part a question from what follows it. It must not show in
    // the replies to a laugh or an exclamation.
    expect([replies[1], replies[2], replies[4]].filter((reply) => reply!.includes('→'))).toEqual([]);
    expect(await isFor(language, ['laugh'], replies[1])).toBe(true);
    expect(await isFor(language, ['wow'], replies[2])).toBe(true);
    expect(await isFor(language, ['joke'], replies[3])).toBe(true);
    expect(await isFor(language, ['joke'], replies[5])).toBe(true);
    expect(replies[6]).toMatch(vet);
  },
);

test.each<[LanguageCode, string, both: RegExp]>([
  ['en', 'Tea or coffee?', /\b(?:tea|coffee)\b/i],
  ['de', 'Trinkst du lieber Kaffee oder Tee?', /Kaffee|Tee/],
  ['es', 'Prefieres playa o montaña?', /playa|montaña/i],
  ['ja', '海と山、どっちが好き？', /海|山/],
  ['zh', '你喜欢猫还是狗？', /猫|狗/],
])('in %s "%s" is answered with one of the two', async (language, question, both) => {
  const [, reply] = await talk(language, ['…', question], { role: { ...nora, openingLine: '' } });
  // Which of the two is chosen is left open, so either word is enough.
  expect(reply).toMatch(both);
});

test('whoever is polite is answered so, also by those who speak to everybody as to a friend', async () => {
  const lines = [
    'Guten Morgen! Ich sitze auf dem Balkon mit dem ersten Kaffee.',
    'Wie sind Sie eigentlich zu Ihrem Beruf gekommen?',
    'Meine Tomaten werden dieses Jahr einfach nicht rot. Haben Sie eine Idee?',
    'Worauf freuen Sie sich diese Woche?',
    'Vielen Dank Ihnen!',
  ];
  // This character is expected to address the user informally by default, and the formal "Sie"
  // comes only with the second message. That is why the first reply is left out of the check
  // below.
  const replies = await talk('de', lines, { role: roleOf('de', 'Dr. Leyla Aydın') });
  // The lookarounds make whole words of the informal pronouns for letters of any script, which a
  // plain \b does not do for letters such as ü. "dunkel" passes because a letter follows "du",
  // while "deine" and "deinen" are caught by the open ending.
  expect(replies.slice(1).join('\n')).not.toMatch(/(?<!\p{L})(?:du|dich|dir|dein\p{L}*)(?!\p{L})/iu);
});

test('the name in the profile is known, unless it is none', async () => {
  const ask = (userName: string) => talk('en', ["What's my name?"], { userName });
  expect((await ask('Sam'))[0]).toContain('Sam');
  // The second profile name has a digit and something that looks like a placeholder of the
  // phrasebook. It must be taken for no name at all, not shown in part.
  expect((await ask('x9 {job}'))[0]).not.toContain('x9');
});

test('a character asks of itself, has a line for whatever is answered, and lets others speak', async () => {
  const role = roleOf('en', 'Caleb Moreno');
  const { wonders } = await loadBook('en');
  // Cuts each line into the question and what is said once it was answered. The character's own
  // questions come before those that anybody may ask.
  const all = [...wonders.people[role.name]!, ...wonders.anybody].map((line) => line.split(' → '));
  const answered = ['a rubber duck', 'No idea, my brother took it', 'the blue one', 'only on Sundays'];
  const replies = await talk('en', [...answered, ...answered.map((text) => `${text}, I think`)], { role });
  let followed = 0;
  // slice(1) shifts the list by one, so reply is the turn after replies[index]. If the earlier
  // reply ended in a known question, the later one must contain the line that belongs to it; turns
  // without such a question are passed over.
  replies.slice(1).forEach((reply, index) => {
    const asked = all.find(([question]) => replies[index]!.endsWith(question!));
    if (!asked) return;
    expect(reply).toContain(asked[1]);
    followed++;
  });
  // Keeps the loop from passing idly. Of the seven pairs of neighbouring replies at least three
  // must have been a question with its follow-up.
  expect(followed).toBeGreaterThan(2);
  // At least one reply has to end in something other than a question, so that the user is not
  // questioned at every turn.
  expect(replies.every((reply) => reply.endsWith('?'))).toBe(false);
});

test.each<[LanguageCode, string]>([
  ['en', 'No, I asked what you eat, not where you live'],
  ['de', 'Äh nein, ich hab gefragt, was du isst, nicht wo du wohnst'],
  ['ja', 'そういう話じゃなくて、旅の思い出が聞きたかったの'],
])('in %s whoever was misunderstood hears that it was no fault of theirs', async (language, message) => {
  const { suited } = await bookOf(language);
  // The complaint is sent twice and the second reply is checked, when there is already an answer
  // that it can refer to.
  const [, answer] = await talk(language, [message, message]);
  expect(isFrom(suited.puzzled, answer)).toBe(true);
});

test.each<[LanguageCode, told: string, ...asked: string[]]>([
  ['en', 'My brother Pete', 'do you have kids?', 'you got a family?'],
  ['es', 'Mi madre vive', '¿tienes familia?', '¿tienes hijos?'],
  ['ar', 'لي أخ', 'عندك ولاد؟'],
])('in %s a character tells of its family', async (language, told, ...questions) => {
  const role = roleOf(language, towns[language]!.people[0]!.name);
  // Each question gets a talk of its own, so the second can't be turned away because the same
  // thing was told already.
  for (const asked of questions) {
    const [, answer] = await talk(language, ['…', asked], { role });
    expect(answer).toContain(told);
  }
});

test('whoever asks more about what it has told is told more', async () => {
  const role = roleOf('en', 'Jo Marchetti');
  // The line for the meal has two halves parted by an arrow. The first question draws the opening
  // half, and the curious "really? and then?" has to bring the second.
  const line = (await loadBook('en')).asks.people[role.name]!.meal;
  const [, , more] = await talk('en', ['…', 'what did you have for dinner', 'really? and then?'], {
    role,
  });
  expect(more).toContain(line.split(' → ')[1]);
});

test.each<[LanguageCode, told: string, piece: string]>([
  ['en', 'got locked out in my slippers and stood there for forty minutes', 'forty minutes'],
  ['de', 'hab vierzig Minuten im Regen gewartet', 'vierzig Minuten'],
  ['es', 'me quedé fuera en zapatillas y esperé cuarenta minutos', 'cuarenta minutos'],
  ['fr', "enfermée dehors en chaussons, j'ai attendu quarante minutes", 'quarante minutes'],
  ['ja', '雨の中、四十分も待ってた', '四十分'],
])('in %s a listener gives back what is worth it', async (language, told, piece) => {
  const { findPiece } = await bookOf(language);
  // Asks the book directly, without a conversation. The piece may be longer than the expected
  // words, and finding none fails the test, since undefined contains nothing.
  expect(findPiece(told)?.text).toContain(piece);
});

test.each<[LanguageCode, leaving: string]>([
  ['en', 'my pizza just arrived, tell you tomorrow how it went'],
  ['de', 'ich muss los, die Kleine wartet'],
])('in %s whoever only says why they have to go may go', async (language, leaving) => {
  const [, reply] = await talk(language, ['…', leaving]);
  // Neither message holds a plain goodbye: one speaks of a pizza and tomorrow, the other of a
  // child who waits. Words for a farewell or for the night both count as letting go.
  expect(await isFor(language, ['bye', 'night'], reply)).toBe(true);
});
