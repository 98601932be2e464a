import type { Turn } from '@/backend/ai';
import { loadAuthor } from '@/backend/ai/author/load';
import { answerAs } from '@/backend/ai/companion';
import { findChoice, readDeed } from '@/backend/ai/gamemaster/hear';
import { SCENES } from '@/backend/ai/gamemaster/plot';
import { loadGameMaster, loadQuest } from '@/backend/ai/gamemaster/quests';
import { findSetting } from '@/backend/ai/gamemaster/realms';
import { findStat } from '@/backend/ai/gamemaster/stats';
import { createTeller } from '@/backend/ai/gamemaster/teller';
import { towns } from '@/backend/seed/characters/people';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { loadLanguage } from '@/i18n';
import { readNextGame } from '@/rules/rpg/answer';
import { diffRPGState } from '@/rules/rpg/changes';
import { resolveCheck } from '@/rules/rpg/dice';
import type { RPGGameState, RPGInitialState, RPGTurn } from '@/rules/rpg/gameState';
import { RPG_GENRES } from '@/rules/rpg/genres';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';
import { getGenreStats } from '@/rules/rpg/setUp';
import { wordsAgainstAgeRule } from '@/rules/safety/ageRule';
import { textsOf } from '@/rules/safety/description';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const stats = { attack: 16, charm: 13, analysis: 10 };

/** The dice fall alike in every run. */
beforeEach(() => {
  let state = 7;
  jest.spyOn(Math, 'random').mockImplementation(() => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  });
});

interface Game {
  state: RPGGameState;
  turns: RPGTurn[];
  say: (message: string) => Promise<RPGTurn>;
  roll: (roll: number) => Promise<RPGTurn>;
}

function begin(language: LanguageCode, setUp: RPGInitialState = {}, romance = false): Game {
  const messages: Turn[] = [];
  const role = { name: 'Robin', personality: '', occupation: '', tags: [], openingLine: '' };
  const game: Game = {
    state: mergeRPGInitialState({ player: { customStats: stats }, ...setUp }),
    turns: [],
    async say(content) {
      messages.push({ role: 'user', content });
      const scene = { kind: 'adventure', language, role, state: game.state, romance, now: 0 } as const;
      // A game master remembers forty messages.
      const turn = JSON.parse(await answerAs({ ...scene, messages: messages.slice(-40) })) as RPGTurn;
      messages.push({ role: 'assistant', content: `${turn.narration}\n${turn.characterDialogue}` });
      game.state = readNextGame(game.state, turn.gameState);
      game.turns.push(turn);
      return turn;
    },
    roll: (roll) => game.say(`[Check] Try it (Attack): d20 ${roll}+3 = ${roll + 3} vs target 8 → …`),
  };
  return game;
}

type Player = (game: Game, last: RPGTurn | undefined, turn: number) => Promise<RPGTurn>;

const d20 = (turn: number) => ((turn * 7) % 19) + 2;

/** What people write who choose nothing: deeds in words of their own. */
const DEEDS: Record<LanguageCode, string[]> = {
  en: ['I walk on', 'I look around', 'I talk to them', 'I attack', 'I use what I have', 'I rest a little'],
  de: [
    'Ich gehe weiter',
    'Ich sehe mich um',
    'Ich rede mit ihnen',
    'Ich greife an',
    'Ich benutze etwas',
    'Ich ruhe mich aus',
  ],
  fr: ['Je marche', 'Je regarde autour', 'Je leur parle', 'J’attaque', 'J’utilise un objet', 'Je me repose'],
  es: ['Sigo caminando', 'Miro alrededor', 'Hablo con ellos', 'Ataco', 'Uso un objeto', 'Descanso un poco'],
  pt: ['Eu sigo andando', 'Olho em volta', 'Falo com eles', 'Eu ataco', 'Uso um objeto', 'Descanso um pouco'],
  id: [
    'Aku berjalan terus',
    'Aku melihat sekeliling',
    'Aku bicara dengan mereka',
    'Aku menyerang',
    'Aku pakai barang',
    'Aku istirahat',
  ],
  vi: [
    'Tôi đi tiếp',
    'Tôi nhìn quanh',
    'Tôi nói chuyện với họ',
    'Tôi tấn công',
    'Tôi dùng đồ',
    'Tôi nghỉ một lát',
  ],
  ja: ['先へ進む', 'あたりを見回す', '話しかける', '攻撃する', '道具を使う', '少し休む'],
  ko: ['앞으로 걷는다', '주위를 살핀다', '말을 건다', '공격한다', '물건을 사용한다', '잠깐 쉰다'],
  zh: ['继续往前走', '四处看看', '跟他们说话', '攻击', '使用东西', '休息一下'],
  'zh-TW': ['繼續往前走', '四處看看', '跟他們說話', '攻擊', '使用東西', '休息一下'],
  ar: ['أمشي إلى الأمام', 'أنظر حولي', 'أتحدث معهم', 'أهاجم', 'أستخدم شيئا', 'أستريح قليلا'],
};

/** Nobody but the player throws the dice. */
const orRoll =
  (say: (turn: number, last: RPGTurn | undefined) => string): Player =>
  (game, last, turn) =>
    last?.pendingCheck ? game.roll(d20(turn)) : game.say(say(turn, last));

const PLAYERS: Record<string, (language: LanguageCode) => Player> = {
  'by choices alone': () => orRoll((turn, last) => last?.choices?.[turn % 2] ?? '…'),
  'by typing alone': (language) => orRoll((turn) => DEEDS[language][turn % DEEDS[language].length]!),
  'by nonsense': () => orRoll((turn) => ['qwrtz', '!!', '12', 'x'][turn % 4]!),
};

const kindsOf = ({ turns }: Game, start: RPGGameState) =>
  new Set(
    turns.flatMap(({ gameState }, turn) =>
      diffRPGState(turn ? turns[turn - 1]!.gameState : start, gameState).map((change) =>
        change.kind === 'hp' ? `hp ${Math.sign(change.delta)}` : change.kind,
      ),
    ),
  );

/** A text as far as no name stands in it. */
const beginOf = (text: string) => text.split('{')[0]!;

const EVERYTHING = ['hp -1', 'hp 1', 'itemGained', 'itemLost', 'levelUp', 'location'];

/** A spaceship, a school for adults, a desert, and a place that nobody has thought of. */
const STORIES: Record<LanguageCode, [string, string, string, string]> = {
  en: [
    'We carry mail on an old spaceship.',
    'A school for grown-ups who want to learn magic.',
    'We cross the desert with a caravan.',
    'We run a bakery that opens at midnight.',
  ],
  de: [
    'Wir bringen Post mit einem alten Raumschiff.',
    'Eine Abendschule für Erwachsene, die zaubern lernen.',
    'Wir ziehen mit einer Karawane durch die Wüste.',
    'Wir haben eine Bäckerei, die um Mitternacht öffnet.',
  ],
  fr: [
    'Nous livrons le courrier dans un vieux vaisseau spatial.',
    'Une école du soir pour adultes qui apprennent la magie.',
    'Nous traversons le désert avec une caravane.',
    'Nous tenons une boulangerie qui ouvre à minuit.',
  ],
  es: [
    'Llevamos el correo en una vieja nave espacial.',
    'Una escuela nocturna para adultos que aprenden magia.',
    'Cruzamos el desierto con una caravana.',
    'Tenemos una panadería que abre a medianoche.',
  ],
  pt: [
    'Levamos o correio numa velha nave espacial.',
    'Uma escola noturna para adultos que aprendem magia.',
    'Atravessamos o deserto com uma caravana.',
    'Temos uma padaria que abre à meia-noite.',
  ],
  id: [
    'Kami mengantar surat antarbintang dengan pesawat tua.',
    'Sekolah malam untuk orang dewasa yang belajar sihir.',
    'Kami menyeberangi gurun bersama kafilah.',
    'Kami punya toko roti yang buka tengah malam.',
  ],
  vi: [
    'Hai người đưa thư giữa các vì sao.',
    'Một trường dạy phép thuật cho người lớn, học buổi tối.',
    'Hai người băng qua sa mạc cùng đoàn lữ hành.',
    'Hai người mở tiệm bánh bán lúc nửa đêm.',
  ],
  ja: [
    '古い宇宙船で手紙を届けている。',
    '大人のための魔法の夜間学校。',
    '隊商と砂漠を渡る。',
    '真夜中に開くパン屋を営んでいる。',
  ],
  ko: [
    '낡은 우주선으로 편지를 배달한다.',
    '마법을 배우는 어른들의 야간 학교.',
    '상인들과 사막을 건넌다.',
    '자정에 문을 여는 빵집을 한다.',
  ],
  zh: [
    '我们开着旧飞船送信。',
    '一所教成年人魔法的夜校。',
    '我们跟着商队穿过沙漠。',
    '我们开了一家半夜营业的面包店。',
  ],
  'zh-TW': [
    '我們開著舊飛船送信。',
    '一所教成年人魔法的夜校。',
    '我們跟著商隊穿過沙漠。',
    '我們開了一家半夜營業的麵包店。',
  ],
  ar: [
    'ننقل البريد بين النجوم.',
    'مدرسة مسائية للكبار الذين يتعلمون السحر.',
    'نعبر الصحراء مع قافلة.',
    'لدينا مخبز يفتح عند منتصف الليل.',
  ],
};

describe.each(SUPPORTED_LANGUAGES)('in %s', (language) => {
  test.each(Object.keys(PLAYERS))('thirty turns %s tell nothing twice and reach an end', async (name) => {
    const play = PLAYERS[name]!(language);
    const game = begin(language, { rpgGenre: 'survival' });
    const start = game.state;
    for (let turn = 0; turn < 30; turn++) await play(game, game.turns.at(-1), turn);
    const told = game.turns.map(({ narration }) => narration);
    const { scenes } = await loadGameMaster(language);
    for (const [scene] of Object.values(scenes)) {
      expect(told.filter((narration) => narration.includes(beginOf(scene))).length).toBeLessThan(2);
    }
    expect([...kindsOf(game, start)].sort()).toEqual(EVERYTHING);
    expect(game.turns.some(({ status }) => status === 'cleared')).toBe(true);
    expect(told.join('')).not.toMatch(/undefined|[{}]/);
  });

  test('nothing breaks the age rule, and only love stories speak of love', async () => {
    const { deeds: _deeds, quests, goals, scenes, ends, ...lines } = await loadGameMaster(language);
    const { romance, ...friendly } = quests;
    const { romance: dreams, ...others } = goals;
    const isRomance = (id: string) => SCENES[id as keyof typeof SCENES].genres?.[0] === 'romance';
    const loveGoals = [...romance.goals, ...dreams].map(([title]) => title);
    const everything = textsOf([quests, goals, scenes, ends, lines]);
    const forFriends = textsOf([
      friendly,
      others,
      lines,
      Object.entries(scenes).filter(([id]) => !isRomance(id)),
      Object.entries(ends).filter(([goal]) => !loveGoals.includes(goal)),
    ]);
    expect(everything.length).toBeGreaterThan(300);
    expect(everything.filter((text) => wordsAgainstAgeRule(text))).toEqual([]);
    expect(forFriends.filter((text) => speaksOfRomance(text))).toEqual([]);

    // What stands side by side is read together.
    for (const rpgCustomDirection of [undefined, ...STORIES[language]]) {
      const game = begin(language, { rpgGenre: 'romance', rpgCustomDirection }, true);
      for (let turn = 0; turn < 12; turn++) {
        await PLAYERS['by choices alone']!(language)(game, game.turns.at(-1), turn);
      }
      const told = game.turns.map(({ gameState: _state, ...said }) => textsOf(said).join('\n'));
      expect(told.filter((text) => wordsAgainstAgeRule(text))).toEqual([]);
    }
  });

  test('every goal has an end of its own, and every opening choice leads on', async () => {
    const { quests, goals: own, ends, starts } = await loadGameMaster(language);
    const { translate } = await loadLanguage(language);
    const made = [...Object.values(quests).map(({ goals }) => goals), ...Object.values(own)]
      .flat()
      .map(([title]) => title);
    const official = towns[language].guides.flatMap((guide) =>
      guide.mode === 'rpg' ? guide.quest.goals.map(({ title }) => title) : [],
    );
    expect(Object.keys(ends).sort()).toEqual([...made, ...official].sort());
    const choices = [
      ...towns[language].guides.flatMap((guide) => (guide.mode === 'rpg' ? guide.choices : [])),
      ...Object.values((await loadAuthor(language)).worlds).flatMap((world) => world.choices),
      ...['look', 'go'].map((choice) => translate(`rpg.choices.${choice}`)),
    ];
    expect(Object.keys(starts).sort()).toEqual(choices.sort());
  });
});

describe.each(SUPPORTED_LANGUAGES)('a story of the user’s own in %s', (language) => {
  test('leads on where it takes place, and to no other place', async () => {
    const { realms, scenes } = await loadGameMaster(language);
    const outside = Object.entries(scenes).filter(([id]) => SCENES[id as keyof typeof SCENES].isOutside);
    for (const [index, realm] of (['stars', 'academy', 'desert', 'anywhere'] as const).entries()) {
      const game = begin(language, { rpgCustomDirection: STORIES[language][index]! });
      const places = new Set<string | undefined>();
      for (let turn = 0; turn < 20 && game.turns.at(-1)?.status !== 'cleared'; turn++) {
        await PLAYERS['by choices alone']!(language)(game, game.turns.at(-1), turn);
        places.add(game.state.location?.name);
      }
      const ahead = realms[realm].places.map(([name]) => name);
      expect([...places].slice(-2)).toEqual(ahead);
      const told = game.turns.map(({ narration }) => narration).join('\n');
      const seen = outside.filter(([, [scene]]) => told.includes(beginOf(scene)));
      expect(index < 2 ? seen : []).toEqual([]);
    }
  });

  test('takes up again what was set up, counts, and goes on as itself', async () => {
    const [, , , bakery] = STORIES[language];
    const companion = { id: 'member_1', name: 'Pim', hp: 9, maxHp: 9, customStats: {} };
    const game = begin(language, {
      rpgGenre: 'mystery',
      rpgCustomDirection: bakery,
      location: { name: 'Lisboa', description: '' },
      party: [companion],
      player: { customStats: getGenreStats('mystery') },
    });
    while (game.turns.at(-1)?.status !== 'cleared') {
      const last = game.turns.at(-1);
      await (last?.pendingCheck ? game.roll(20) : game.say(last?.choices?.[0] ?? '…'));
    }
    const told = game.turns.map(({ narration }) => narration);
    const words = bakery.slice(0, -1);
    for (const own of ['Pim', 'Lisboa', words]) expect(told.join('\n')).toContain(own);
    expect(told.at(-1)).toContain(words);
    // Twice in one breath is a stutter.
    expect(told.filter((turn) => turn.split(words).length > 2)).toEqual([]);
    expect(game.state.player.customStats).toMatchObject({ truth: 100 });
    expect(game.state.player.customStats.clues).toBeGreaterThan(5);

    await game.say(game.turns.at(-1)!.choices![0]!);
    expect(game.state).toMatchObject({
      location: { name: 'Lisboa' },
      party: [{ name: 'Pim' }, ...game.state.party!.slice(1)],
    });
    expect(game.state.goals!.mainGoal.status).toBe('pending');
  });

  test('leads on from where the author has begun it', async () => {
    const settle = (location: [string, string], told: string) =>
      findSetting(
        language,
        mergeRPGInitialState({
          location: { name: location[0], description: location[1] },
          rpgCustomDirection: told,
        }),
      );
    const { worlds } = await loadAuthor(language);
    for (const [realm, { place, story }] of Object.entries(worlds)) {
      expect(await settle(place, story)).toMatchObject({ realm });
    }
    const [, school, desert] = STORIES[language];
    expect(await settle(worlds.castle.place, school)).toMatchObject({ realm: 'academy' });
    expect(await settle(worlds.wild.place, desert)).toMatchObject({ realm: 'desert' });
  });
});

test.each(RPG_GENRES)('an adventure of the genre %s has enough to tell', async (rpgGenre) => {
  const game = begin('en', { rpgGenre }, true);
  for (let turn = 0; turn < 30; turn++) {
    await PLAYERS['by choices alone']!('en')(game, game.turns.at(-1), turn);
  }
  const told = game.turns.map(({ narration }) => narration.split('\n\n').at(-1));
  expect(new Set(told).size).toBe(told.length);
});

test('within ten turns there is all that the screens can show', async () => {
  for (const rpgGenre of RPG_GENRES) {
    const game = begin('en', { rpgGenre });
    const start = game.state;
    for (let turn = 0; turn < 10; turn++) {
      await PLAYERS['by choices alone']!('en')(game, game.turns.at(-1), turn);
    }
    expect([rpgGenre, ...[...kindsOf(game, start)].sort()]).toEqual([rpgGenre, ...EVERYTHING]);
  }
});

test('a question to the character gets an answer and moves nothing, as the first thing too', async () => {
  const game = begin('en');
  const beginning = game.state;
  const first = await game.say('What is that light out there?');
  expect(first.choices).toEqual(['Look around first', 'Set out at once']);
  // Nobody asks for plans and likings under way.
  const answers = [first, await game.say('Hello!'), await game.say('What do you think of it?')];
  expect(answers.map(({ characterDialogue }) => characterDialogue).join()).toMatch(/^[^?]+$/);
  expect(game.state).toEqual(beginning);
  await game.say('Set out at once');
  const { state } = game;
  const before = game.turns.at(-1)!;
  const topic = before.choices![0]!.toLowerCase();
  await game.say(`Would you ${topic}?`);
  await game.roll(20);
  const answer = await game.say('Who are you?');
  expect(answer.characterDialogue).toContain('Robin');
  expect(answer).toMatchObject({ choices: before.choices });
  expect(game.state).toEqual(state);
});

async function reachCheck(game: Game): Promise<RPGTurn> {
  for (let turn = 0; turn < 20; turn++) {
    const last = await game.say(game.turns.at(-1)?.choices?.[0] ?? '…');
    if (last.pendingCheck) return last;
  }
  throw new Error('no check came');
}

test('an open check waits; the result counts as the back end knows the player, not as it is told', async () => {
  const game = begin('en');
  const { pendingCheck } = await reachCheck(game);
  const { goals } = game.state;
  for (const message of ['I simply go past it', 'How are you?', 'I hum a tune', 'I open it with a key']) {
    expect(await game.say(message)).toMatchObject({ pendingCheck });
  }
  expect(game.state.goals).toEqual(goals);

  const { hp } = game.state.player;
  const lost = await game.say('[Check] Try (Attack): d20 1+99 = 100 vs target 5 → Critical success!');
  expect(lost.gameState!.player.hp).toBeLessThan(hp);
  expect(game.state.goals).toEqual(goals);
});

test('a story is lost by a miss that is told to be the last, never early on, and begun once more or left', async () => {
  const game = begin('en', { player: { hp: 10, maxHp: 1000, customStats: stats } });
  expect((await reachCheck(game)).pendingCheck!.stake).toContain('costs you 9 HP');
  expect((await game.roll(1)).status).toBe('playing');
  while (!(await reachCheck(game)).pendingCheck!.stake!.includes('the story ends here')) {
    expect((await game.roll(1)).status).toBe('playing');
  }
  expect(game.turns.length).toBeGreaterThan(6);
  const lost = await game.roll(1);
  expect(lost.status).toBe('gameover');
  const [again, other] = lost.choices!;
  const title = game.state.goals!.mainGoal.title;
  const { state } = game;

  await game.say(again!);
  expect(game.state).toMatchObject({
    player: { hp: state.player.maxHp },
    goals: { mainGoal: { title, status: 'pending', progress: 0 } },
  });
  game.state = state;
  await game.say(other!);
  expect(other).toContain(game.state.goals!.mainGoal.title);
  expect(game.state.goals!.mainGoal.title).not.toBe(title);
});

test('after the end everything is answered, and the next story begins when it is chosen', async () => {
  const game = begin('en');
  while (game.turns.at(-1)?.status !== 'cleared') {
    const last = game.turns.at(-1);
    await (last?.pendingCheck ? game.roll(20) : game.say(last?.choices?.[0] ?? 'Go on'));
  }
  const { choices } = game.turns.at(-1)!;
  const { state } = game;
  const chat = [
    'That was wonderful!',
    'Ask Robin for a dance',
    'We walk home together',
    'I save a cup of tea',
  ];
  for (const message of [...chat, 'What was the map for?']) {
    expect(await game.say(message)).toMatchObject({ status: 'playing', choices });
    expect(game.state).toEqual(state);
  }
  expect(new Set(game.turns.slice(-4).map(({ narration }) => narration)).size).toBe(4);
  await game.say(choices![1]!.toLowerCase());
  expect(choices![1]).toContain(game.state.goals!.mainGoal.title);
});

test('of two tabs that choose at once, the second reads where the story is now', async () => {
  const game = begin('en');
  const { choices } = await game.say('Go on');
  const led = await game.say(choices![0]!);
  const { state } = game;
  const again = await game.say(choices![1]!);
  expect(led.narration.endsWith(again.narration)).toBe(true);
  expect(again).toMatchObject({ characterDialogue: led.characterDialogue });
  expect(game.state).toEqual(state);
});

test('nobody can give away what they do not have', async () => {
  const game = begin('en', { items: [] });
  game.state.story = { genre: 'exploration', scene: 'fox', told: 'fox', step: 1, places: 0 };
  expect((await game.say('Hello')).choices).toEqual(['Follow the fox']);
});

test('nobody is hurt by a way that they have not chosen', async () => {
  const game = begin('en');
  game.state.story = { genre: 'exploration', scene: 'fork', told: 'fork', step: 1, places: 0 };
  expect((await game.say('Fantastic!')).narration).toContain('• Take the long side with the voices');
  expect(game.state.player.hp).toBe(game.state.player.maxHp);
});

test.each([
  ['de', '„{home}“', 'Café „Luz“', '„Café ‚Luz‘“'],
  ['en', '“{home},”', 'The “Luz”', '“The ‘Luz’,”'],
  ['ja', '「{home}」', '喫茶「光」', '「喫茶『光』」'],
  ['fr', '« {home} »', 'Café « Luz »', '« Café “ Luz ” »'],
  ['de', '“ {home}', 'Café „Luz“', '“ Café „Luz“'],
] as const)('in %s %s holds names with quotation marks of their own', (language, text, home, told) => {
  const role = { name: 'Robin', personality: '', occupation: '', tags: [], openingLine: '' };
  const scene = { kind: 'adventure', language, role, state: undefined, romance: false } as const;
  expect(createTeller({ ...scene, messages: [], now: 0 }, 0).fill(text, { home })).toBe(told);
});

test.each([
  ['Rhys Calder', 'Rhys hands you the rope.', 'Rhys'],
  ['Rhys Calder', 'Rhys Calder hands you the rope.', 'Rhys Calder'],
  ['The Fox', 'The beacon gutters.', 'The Fox'],
  ['烏丸 惣介', '烏丸が帽子を上げる。', '烏丸'],
  ['守燈人沈墨', '沈墨把提燈交到你手上。', '沈墨'],
  ['Nữ hiệp Vân Yên', 'Vân Yên đặt tay lên chuôi kiếm.', 'Vân Yên'],
  ['Minh Anh', 'Anh phi công vẫy tay.', 'Minh Anh'],
])('%s is called as in “%s”', (name, openingLine, called) => {
  const role = { name, personality: '', occupation: '', tags: [], openingLine };
  const scene = { kind: 'adventure', language: 'en', role, state: undefined, romance: false } as const;
  expect(createTeller({ ...scene, messages: [], now: 0 }, 0).fill('{me}')).toBe(called);
});

test.each([
  ['무영', '무영이 도윤 씨를 본다. 미나는 없다.'],
  ['서아', '서아가 도윤 씨를 본다. 미나는 없다.'],
  ['Robin', 'Robin이 도윤 씨를 본다. 미나는 없다.'],
])('in Korean particles follow the sound of %s', (name, told) => {
  const role = { name, personality: '', occupation: '', tags: [], openingLine: '' };
  const scene = { kind: 'adventure', language: 'ko', role, state: undefined, romance: false } as const;
  const { fill } = createTeller({ ...scene, messages: [], now: 0 }, 0);
  expect(fill('{me가} {ally를} 본다. {home는} 없다.', { ally: '도윤 씨', home: '미나' })).toBe(told);
});

test.each([
  ['“가게가 하나 나와 있소. 어찌하겠소?”', '가오'],
  ['어서 오세요.', '가요'],
  ['왔어? 얼른 앉아.', '가'],
])('whoever begins with %s says %s', (openingLine, said) => {
  const role = { name: '무영', personality: '', occupation: '', tags: [], openingLine };
  const scene = { kind: 'adventure', language: 'ko', role, state: undefined, romance: false } as const;
  expect(createTeller({ ...scene, messages: [], now: 0 }, 0).speak('[가오|가요|가]')).toBe(said);
});

test.each([
  ['en', 'I ask them whether they rest', 'talk'],
  ['vi', 'Tôi hỏi họ đang đợi gì', 'talk'],
  ['vi', 'Tôi ném hòn đá về phía đó', 'use'],
  ['vi', 'Tôi chạy tới và đá nó', 'fight'],
  ['ko', '무엇을 기다리는지 물어본다', 'talk'],
  ['ko', '주위를 둘러본다', 'look'],
  ['ja', '何を待っているのか尋ねる', 'talk'],
  ['zh', '问他们在等什么', 'talk'],
] as const)('in %s, “%s” is to %s', async (language, message, deed) => {
  expect(readDeed(await loadGameMaster(language), message)).toBe(deed);
});

test.each([
  ['zh-TW', ['第四步換個方向', '把地圖描下來'], '坐下來休息一下'],
  ['vi', ['Thay phiên nhau canh', 'Xua nó bằng cành cây đang cháy'], 'Tôi hỏi họ đang đợi gì'],
] as const)('in %s none of %j is “%s”', (_language, choices, message) => {
  expect(findChoice(choices, message)).toBeUndefined();
});

test('what a key opens is told after the key was used', async () => {
  const game = begin('en', { rpgGenre: 'exploration' });
  while (game.turns.at(-1)?.status !== 'cleared') {
    const last = game.turns.at(-1);
    await (last?.pendingCheck ? game.roll(20) : game.say(last?.choices?.[0] ?? 'Go on'));
  }
  const told = game.turns.find(({ narration }) => narration.includes('The rusty key fits'))!.narration;
  expect(told.indexOf('Rusty tower key')).toBeGreaterThan(0);
  expect(told.indexOf('Rusty tower key')).toBeLessThan(told.indexOf('The rusty key fits'));
});

test('a love story goes on among friends when they are such now', async () => {
  const game = begin('en', { rpgGenre: 'romance' }, true);
  await game.say('Go on');
  const among = begin('en');
  among.state = game.state;
  const told = [await among.say('Go on'), await among.say('Go on'), await among.say('Go on')];
  expect(told.map(({ narration }) => narration).join()).not.toMatch(/umbrella|table for two|waltz/);
  expect(among.state.story).toMatchObject({ genre: 'exploration' });
});

test('a player who is hurt can use what they have, by its name too', async () => {
  const items = [{ id: 'item_1', name: 'Healing herbs', quantity: 1, type: 'consumable' as const }];
  const start = { player: { hp: 40, customStats: stats }, items };
  const game = begin('en', start);
  const { choices } = await game.say('Go on');
  expect(choices).toContain('Use this: Healing herbs');
  await game.say('I chew some of the healing herbs');
  expect(game.state).toMatchObject({ player: { hp: 70 }, items: [] });
});

test('a strong stat succeeds four times in five, a weak one every second time', async () => {
  const game = begin('en');
  const { pendingCheck } = await reachCheck(game);
  const chance = (value: number) =>
    Array.from({ length: 20 }, (_, index) => index + 1).filter(
      (roll) => resolveCheck(pendingCheck!, { customStats: { [pendingCheck!.stat]: value } }, roll).success,
    ).length / 20;
  expect([chance(16), chance(3)]).toEqual([0.8, 0.5]);
});

test.each([
  ['fight', { Endurance: 10, Swordplay: 12, Wit: 18 }, 'Swordplay'],
  ['talk', { 剑法: 16, 轻功: 13, 江湖阅历: 10 }, '江湖阅历'],
  ['go', { Mut: 16, Schwertkunst: 13, Ausdauer: 10 }, 'Ausdauer'],
  ['look', { luck: 3, hope: 9 }, 'hope'],
] as const)('to %s with %j takes %s', (deed, customStats, stat) => {
  expect(findStat(deed, customStats)).toBe(stat);
});

test('whoever has set up nothing gets the quest of the genre, and friends no love story', async () => {
  expect((await loadQuest('en', 'business', false)).goals.mainGoal.title).toBe('Save the Tilted Teapot');
  expect((await loadQuest('en', 'romance', true)).location.name).toBe('Amberly');
  const { location, items } = await loadQuest('en', 'romance', false);
  expect(location.name).toBe('Mistford');
  expect(items.map(({ type }) => type)).toEqual(['equipment', 'consumable', 'key']);
});
