import type { Turn } from '@/backend/ai';
import { answerAs } from '@/backend/ai/companion';
import type { LessonScene } from '@/backend/ai/companion/scene';
import { hear, normalize } from '@/backend/ai/teacher/hear';
import { makePen } from '@/backend/ai/teacher/pen';
import { COURSE } from '@/backend/ai/teacher/place';
import type { Lesson } from '@/backend/ai/teacher/reply';
import { loadTeacherTexts } from '@/backend/ai/teacher/texts';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { showsMinor } from '@/rules/safety/minorSigns';
import { textsOf } from '@/rules/safety/description';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const LEVELS = ['hiragana-only', 'hiragana-katakana', 'basic-kanji'];

type HelpLanguage = LessonScene['language'];

const role = { name: 'Hana', personality: '', occupation: '', tags: [], openingLine: '' };

function begin(level = 'hiragana-only', language: HelpLanguage = 'en') {
  const messages: Turn[] = [];
  return async (content: string): Promise<Lesson> => {
    messages.push({ role: 'user', content });
    // A server remembers sixty messages.
    const scene = { kind: 'lesson', level, language, role, messages: messages.slice(-60) } as const;
    const lesson = JSON.parse(await answerAs(scene)) as Lesson;
    messages.push({ role: 'assistant', content: lesson.message });
    return lesson;
  };
}

test('listens to what the learner says', async () => {
  const say = begin();
  const expectReply = async (said: string, reply: RegExp, feedback: RegExp) => {
    const { message, userFeedback } = await say(said);
    expect([message.replace(/\s/g, ''), userFeedback]).toEqual([
      expect.stringMatching(reply),
      expect.stringMatching(feedback),
    ]);
  };
  await expectReply(
    'わたしは アンナです',
    /^こんにちは。あんなさん、はじめまして。おげんきですか。$/,
    /right|No mistakes/,
  );
  await expectReply(
    'わかりません。もういちど おねがいします',
    /^いいですよ。げんきですか。$/,
    /easier words/,
  );
  // Whoever understands neither is asked something else.
  await expectReply('わかりません', /おくにはどこですか。$/, /^$/);
  await expectReply('How do I say "dog"?', /^いぬです。おくにはどこですか。$/, /“dog” is “いぬ”/);
  await expectReply('How do I say "submarine"?', /^すみません/, /don’t know what “submarine”/);
  await expectReply('What does ねこ mean?', /^ねこです/, /“cat” is “ねこ”/);
  await expectReply('I like tea', /^おくには？$/, /“tea” is “おちゃ”.*try it in Japanese/);
  await expectReply(
    'watashi wa kanada ni sunde imasu',
    /^かなだですか。.*おしごとは/,
    /わたしは かなだに すんで います/,
  );
  await expectReply('ピアノを弾くます', /^ぴあのですか。/, /like this: “ピアノを弾きます”/);
  await expectReply('ぺらぺら ほげほげ', /^そうですか。/, /can’t check/);
  await expectReply(
    'わたしは Anna Smithです。せんせいは？',
    /^AnnaSmithさん、はじめまして。/,
    /right|No mistakes/,
  );
  await expectReply('いぬが すきです。おなまえは？', /^わたしはHanaです。/, /right|No mistakes/);
  await expectReply('ねこが しにました', /^それはたいへんですね。/, /right|No mistakes/);
  await expectReply('I am 30 years old', /./, /^Now try it in Japanese/);
  const { message, vocabularyHints } = await say('さようなら');
  expect(message).toMatch(/^きょうの　れっすんは　ここまでです。/);
  expect(vocabularyHints!.map(({ word }) => word)).toEqual(
    expect.arrayContaining(['おなまえ', 'かいしゃいん']),
  );
  await expectReply('さようなら', /^さようなら。$/, /^$/);
  await expectReply('こんにちは', /^こんにちは。れっすんをはじめましょう。/, /whole sentence/);
});

test.each(LEVELS)('has nothing to mend in its own sentences at the level %s', async (level) => {
  const { write } = makePen(level, await loadTeacherTexts('en'));
  const own = COURSE.flatMap(([, { says, short, next }]) =>
    [says, short, next].map((each) => write(each).text),
  );
  expect(own.map((text) => hear(normalize(text)).mended)).toEqual(own.map(normalize));
});

test('whoever begins with their name isn’t asked for it', async () => {
  expect((await begin()('サムです')).message.replace(/\s/g, '')).toMatch(
    /さむさん、はじめまして。おげんきですか。$/,
  );
  expect((await begin()('コーヒーです')).message).toMatch(/おなまえ/);
});

test('hears Japanese in Latin letters, whatever other words stand in it', async () => {
  const say = begin();
  expect((await say('watashi wa jazz ga suki desu')).userFeedback).toContain('jazzが すきです');
  expect((await say('I made sushi with my friends')).userFeedback).toContain('try it in Japanese');
});

test.each([
  ['hiragana-only', /^[\u3040-\u309fー\s、。？]+$/, 'おなまえは　なんですか'],
  ['hiragana-katakana', /^[\u3040-\u30ff\s、。？]+$/, 'コーヒーと　おちゃと'],
  ['basic-kanji', /^\S+$/, '週末はどうでしたか'],
])('leads through lessons at the level %s for whoever answers as proposed', async (level, signs, first) => {
  const say = begin(level);
  const opening = await say('こんにちは');
  expect(opening.message).toContain(first);
  const said = new Set([opening.message]);
  const levels = new Set([opening.jlpt]);
  let next = opening.nextPrompt!;
  for (let turn = 1; turn < 60; turn++) {
    const lesson = await say(next);
    const { message, nextPrompt, vocabularyHints, tokens, corrections, userFeedback, jlpt } = lesson;
    expect(userFeedback).toMatch(/right|No mistakes/);
    expect(corrections).toEqual([]);
    expect(message.startsWith('こんにちは。')).toBe(turn % 10 === 0);
    expect(/ここまでです/.test(message)).toBe(turn % 10 === 9);
    expect(said).not.toContain(message);
    for (const text of [message, nextPrompt, ...vocabularyHints!.map(({ example }) => example)]) {
      expect(text).toMatch(signs);
    }
    expect(message.replace(/\s/g, '')).toBe(tokens!.map(({ surface }) => surface).join(''));
    said.add(message);
    levels.add(jlpt);
    next = nextPrompt!;
  }
  expect([...levels]).toEqual(['N5', 'N4']);
});

test('verbs are explained as dictionaries have them', async () => {
  const say = begin('basic-kanji', 'de');
  await say('こんにちは');
  await say('楽しかったです');
  const { tokens, vocabularyHints } = await say('はい、少しできます');
  expect(tokens).toContainEqual({
    surface: 'して',
    reading: 'して',
    meaning: expect.stringContaining('(する, '),
  });
  expect(vocabularyHints).toContainEqual({
    word: '飲む',
    reading: 'のむ',
    meaning: 'trinken',
    example: 'お茶を飲みます。',
  });
});

test.each(
  `わたしは いきます
毎朝7時に起きます。
昨日、友だちと映画を見ました。
先週はとても忙しかったです
昨日は寒かったですね
きのう いそがしかったから やすみました
ベルリンに すんでいます
犬が二匹います
私の犬は大きいです
本を読むのが好きです
日本語を勉強しています
雨だったら、家で本を読みます
いいえ、あまり好きじゃありません
音楽を聞きながら仕事をします
まだ行ったことがありません
今年の夏、日本に行くつもりです
水をください
お名前は何ですか
とうきょうに すんでいます
まいにちにほんごをべんきょうします
スーパーに かいものに いきます
うちに のみものが あります
すしが すき 😊`.split('\n'),
)('praises %s', (text) => {
  expect(hear(normalize(text))).toMatchObject({ isRight: true, found: [], mended: normalize(text) });
});

test.each([
  'パンがたべます',
  '好きです私コーヒー',
  'たべます ぱん を',
  'あした いきました',
  'きのう いく',
  'きのう ほんを たべる',
  'バスに食べます',
])('does not praise %s', (text) => expect(hear(text).isRight).not.toBe(true));

test.each([
  ['わたしわ おんがくを すきです', 'わたしは おんがくが すきです'],
  ['こんにちわ、がっこうえいきます', 'こんにちは、がっこうへいきます'],
  ['きのう ほんお よみます', 'きのう ほんを よみました'],
  ['学校を行くます', '学校に行きます'],
  ['うちに食べないます', 'うちで食べません'],
  ['東京で住んでいます', '東京に住んでいます'],
  ['犬があります。テレビがいます', '犬がいます。テレビがあります'],
  ['おいしいでした。寒いじゃないです', 'おいしかったです。寒くないです'],
  ['今日は寒いだ', '今日は寒いです'],
  ['難しいだと思います', '難しいと思います'],
  ['きれい花です。大きいの家です', 'きれいな花です。大きい家です'],
  ['わたしはアンナさんです', 'わたしはアンナです'],
  ['まいにちに よんじに おきますです', 'まいにち よじに おきます'],
  ['おげんきです', 'げんきです'],
  ['いぬが すきます', 'いぬが すきです'],
  ['食べたいました', '食べたかったです'],
  ['日本語を話すができます', '日本語を話すことができます'],
  ['シャワーを とります', 'シャワーを あびます'],
  ['日本に着てから三年になります', '日本に来てから三年になります'],
])('mends %s in one correction', (text, mended) => {
  expect(hear(text)).toMatchObject({ isRight: false, mended });
  expect(hear(mended).isRight).toBe(true);
});

test.each<[HelpLanguage, word: string, lost: string, bye: string]>([
  ['en', 'What is the cat in Japanese?', 'I don’t understand', 'See you!'],
  ['de', 'Wie heißt Katze auf Japanisch?', 'Das habe ich nicht verstanden', 'Tschüss'],
  ['fr', 'Comment dit-on « chat » ?', 'J’ai pas compris', 'Au revoir'],
  ['es', '¿Cómo se dice el gato en japonés?', 'No lo entiendo', 'Adiós'],
  ['pt', 'Como se diz “gato”?', 'Não entendi', 'Tchau'],
  ['id', 'Apa bahasa Jepangnya kucing?', 'Aku tidak mengerti', 'Sampai jumpa'],
  ['vi', 'con mèo tiếng Nhật là gì?', 'Tôi không hiểu', 'Tạm biệt'],
  ['ar', 'كيف أقول قطة باليابانية؟', 'لم أفهم', 'مع السلامة'],
  ['ko', '고양이는 일본어로 뭐예요?', '모르겠어요', '안녕히 계세요'],
  ['zh', '猫用日语怎么说？', '我不明白', '再见'],
  ['zh-TW', '「貓」的日文是什麼？', '我不明白', '再見'],
])('understands a learner who writes in %s', async (language, word, lost, bye) => {
  const say = begin('hiragana-only', language);
  expect((await say(word)).message).toContain('ねこです。');
  expect((await say(lost)).message).toBe('いいですよ。 おなまえは？');
  expect((await say(bye)).message).toContain('ここまでです');
});

const helped = SUPPORTED_LANGUAGES.filter((language): language is HelpLanguage => language !== 'ja');

test.each(helped)('everybody may read all that it explains in %s, and can', async (language) => {
  const { questions, notes, mistakes, ...others } = await loadTeacherTexts(language);
  const explained = textsOf([questions, notes, mistakes]);
  const all = [...explained, ...textsOf(others)];
  expect(all.length).toBeGreaterThan(400);
  expect(all.filter((text) => speaksOfRomance(text) || showsMinor(text))).toEqual([]);
  const unreadable = language.startsWith('zh') ? /[ァ-ヶ]/ : /[ァ-ヶ\u3400-\u9fff]/;
  expect(explained.filter((text) => unreadable.test(text))).toEqual([]);
});
