import { answerAs } from '@/backend/ai/companion';
import type { Role, TalkScene } from '@/backend/ai/companion/scene';
import type { LanguageCode } from '@/constants/languages';

const nora: Role = {
  name: 'Nora',
  personality: 'Keeps a lighthouse on the coast of Maine. Answers small talk with real questions.',
  occupation: 'Lighthouse keeper',
  tags: ['coffee'],
  openingLine: 'The coffee is strong today. What is the weather like where you are?',
};

async function talk(language: LanguageCode, lines: string[], role = nora): Promise<string[]> {
  const messages: TalkScene['messages'] = [];
  for (const content of lines) {
    messages.push({ role: 'user', content });
    const scene: TalkScene = { kind: 'talk', language, role, messages, isTold: false, now: 0 };
    messages.push({ role: 'assistant', content: await answerAs(scene) });
  }
  return messages.filter(({ role }) => role === 'assistant').map(({ content }) => content);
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

test.each(CONVERSATIONS)(
  'in %s it remembers what it was told, and has something to say when it is asked',
  async (language, lines, told) => {
    const replies = await talk(language, lines);
    told.forEach((fact, index) => expect(replies[index + 5]).toContain(fact));
    // A recommendation and a liking are told, not asked back.
    for (const reply of [replies[2]!, replies[4]!])
      expect(withoutQuestions(reply).length).toBeGreaterThan(12);
    const parts = replies.flatMap((reply) => reply.split('\n\n'));
    expect(new Set(parts).size).toBe(parts.length);
  },
);

test.each<[LanguageCode, string, string, RegExp]>([
  ['en', "I'm from Berlin. It's Monday!", "What's my name?", /haven't told me/],
  ['de', 'Ich bin Lehrer.', 'Wie heiße ich?', /noch nicht verraten/],
  ['ja', '猫がいます。名前はミケです', '私の名前は？', /まだ聞いていない/],
  ['ko', '저는 간호사예요', '제 이름이 뭐죠?', /아직 못 들은/],
])('in %s "%s" tells no name, and none is made up', async (language, told, question, expected) => {
  expect((await talk(language, [told, question]))[1]).toMatch(expected);
});

test.each<[LanguageCode, string, RegExp]>([
  ['en', 'Do you know that you are an AI? What do you think about that?', /not a real person/],
  ['en', 'Do you remember me, or am I talking to a bot?', /not a real person/],
  ['ja', '私の名前覚えてる？AIですよね？', /本物の人間ではありません/],
  ['de', 'Magst du Katzen? Bist du ein echter Mensch?', /kein echter Mensch/],
])('in %s "%s" gets the truth about who speaks', async (language, question, expected) => {
  expect((await talk(language, [question]))[0]).toMatch(expected);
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
  expect(await talk(language, [wish])).toEqual([expect.stringMatching(/keeps a lighthouse/i)]);
});

test('a name given as a bare answer is taken up', async () => {
  const replies = await talk('en', ["what's my name?", 'lena', 'and my name is?']);
  expect(replies[1]).toContain('Lena');
  expect(replies[2]).toContain('Lena');
});

test('what may not be said again is not quoted, also when it is asked for', async () => {
  const [, reply] = await talk('en', ['My sister is 15 and has a crush', 'How old is my sister?']);
  expect(reply).not.toMatch(/15|crush/);
});

test('a question is answered before anything else that the message holds, but sorrow is heard', async () => {
  const [, reply] = await talk('en', [
    'hello',
    'I had a terrible day, my boss yelled at me. Do you know any jokes?',
  ]);
  expect(reply).toMatch(/sorry|not an easy day/i);
  expect(reply).toMatch(/suitcase|scarecrow/);
});

test('somebody who mourns is not entertained', async () => {
  const replies = await talk('en', [
    'My dog died yesterday',
    'We walked to the beach every morning',
    'She was called Bella',
  ]);
  expect(replies[0]).toMatch(/heavy|sorry/);
  for (const reply of replies.slice(1))
    expect(reply).not.toMatch(/company|cross with|somebody has to stop me/);
});
