/** Blanks stand between words, bars between phrases. */
export type Sentence = string;

export interface Question {
  says: Sentence;
  /** The same in fewer or easier words. */
  short: Sentence;
  /** What could be answered. */
  next: Sentence;
}

/** Six lessons, from the first words of N5 to N4. The later ones are about what has happened, could or should. */
export const LESSONS = [
  {
    name: { says: 'お名前 は｜何 です か', short: 'お名前 は？', next: '私 は｜レオ です' },
    howAreYou: { says: 'お元気 です か', short: '元気 です か', next: 'はい、｜元気 です' },
    country: { says: 'お国 は｜どこ です か', short: 'お国 は？', next: '国 は｜カナダ です' },
    job: { says: 'お仕事 は｜何 です か', short: 'お仕事 は？', next: '会社員 です' },
    workToday: { says: '今日 は｜仕事 です か', short: '仕事 です か', next: 'いいえ、｜休み です' },
    dogs: { says: '犬 が｜好き です か', short: '犬 は？', next: 'はい、｜犬 が｜好き です' },
    breakfast: { says: '朝、｜何 を｜食べます か', short: '何 を｜食べます か', next: 'パン を｜食べます' },
    drink: { says: '毎日｜何 を｜飲みます か', short: '何 を｜飲みます か', next: 'お茶 を｜飲みます' },
    wake: { says: '毎日｜何時 に｜起きます か', short: '何時 に｜起きます か', next: '七時 に｜起きます' },
  },
  {
    home: {
      says: 'どこ に｜住んで います か',
      short: 'うち は｜どこ です か',
      next: '大きい｜町 に｜住んで います',
    },
    family: { says: '家族 は｜何人 です か', short: '何人 です か', next: '四人 です' },
    neighbour: {
      says: 'となり の｜人 は｜どんな｜人 です か',
      short: 'どんな｜人 です か',
      next: 'やさしい｜人 です',
    },
    ateYesterday: {
      says: '昨日 の｜夜｜何 を｜食べました か',
      short: '何 を｜食べました か',
      next: '魚 を｜食べました',
    },
    weather: { says: '今日 の｜天気 は｜どう です か', short: '天気 は？', next: '少し｜寒い です' },
    commute: { says: '仕事 に｜何 で｜行きます か', short: '何 で｜行きます か', next: '電車 で｜行きます' },
    cat: { says: 'うち に｜ねこ が｜います か', short: 'ねこ が｜います か', next: 'いいえ、｜いません' },
    dayOff: {
      says: '休み の｜日 に｜何 を｜します か',
      short: '休み の｜日 は？',
      next: '友だち に｜会います',
    },
    sleep: { says: 'いつも｜何時 に｜寝ます か', short: '何時 に｜寝ます か', next: '十一時 に｜寝ます' },
  },
  {
    coffeeOrTea: {
      says: 'コーヒー と｜お茶 と｜どちら が｜好き です か',
      short: 'コーヒー です か。｜お茶 です か',
      next: 'コーヒー の｜ほう が｜好き です',
    },
    music: {
      says: 'どんな｜音楽 が｜好き です か',
      short: '音楽 は｜何 が｜好き です か',
      next: 'ロック が｜好き です',
    },
    restaurant: {
      says: 'うち の｜近く に｜レストラン が｜あります か',
      short: 'レストラン が｜あります か',
      next: 'はい、｜駅 の｜前 に｜あります',
    },
    sport: {
      says: 'どんな｜スポーツ を｜します か',
      short: 'スポーツ は？',
      next: 'ときどき｜テニス を｜します',
    },
    television: {
      says: '昨日｜テレビ で｜何 を｜見ました か',
      short: '何 を｜見ました か',
      next: 'ニュース を｜見ました',
    },
    shopping: {
      says: 'スーパー で｜何 を｜買います か',
      short: '何 を｜買います か',
      next: 'パン と｜たまご を｜買います',
    },
    lunch: {
      says: '会社 の｜人 と｜昼ご飯 を｜食べます か',
      short: '会社 の｜人 と｜食べます か',
      next: 'はい、｜いっしょに｜食べます',
    },
    travel: {
      says: '日本 で｜どこ に｜行きたい です か',
      short: 'どこ に｜行きたい です か',
      next: '京都 に｜行きたい です',
    },
    invitation: {
      says: 'いっしょに｜コーヒー を｜飲みません か',
      short: 'コーヒー は｜どう です か',
      next: 'はい、｜飲みましょう',
    },
  },
  {
    weekend: {
      says: '週末 は｜どう でした か',
      short: '楽しかった です か',
      next: 'とても｜楽しかった です',
    },
    cooking: { says: '料理 が｜できます か', short: '料理 を｜します か', next: 'はい、｜少し｜できます' },
    now: {
      says: '今｜何 を｜して います か',
      short: '何 を｜して います か',
      next: 'コーヒー を｜飲んで います',
    },
    menu: {
      says: 'レストラン で｜何 と｜言います か',
      short: '何 と｜言います か',
      next: 'メニュー を｜見せて ください',
    },
    why: {
      says: 'どうして｜日本語 を｜勉強 して います か',
      short: 'どうして｜日本語 です か',
      next: 'アニメ が｜好き だ から です',
    },
    window: {
      says: 'まど を｜開けて も｜いい です か',
      short: '開けて も｜いい です か',
      next: 'はい、｜どうぞ',
    },
    lastWeek: {
      says: '先週 は｜忙しかった です か',
      short: '忙しかった です か',
      next: 'いいえ、｜忙しくなかった です',
    },
    beforeBed: {
      says: '寝る｜前 に｜何 を｜します か',
      short: '夜、｜何 を｜します か',
      next: '少し｜テレビ を｜見ます',
    },
    freeTime: {
      says: 'ひま な｜時｜何 を｜します か',
      short: 'ひま な｜時 は？',
      next: '家 で｜本 を｜読みます',
    },
  },
  {
    beenToJapan: {
      says: '日本 に｜行った｜こと が｜あります か',
      short: '日本 に｜行きました か',
      next: 'いいえ、｜まだ｜ありません',
    },
    plan: {
      says: '週末 に｜何 を｜する｜つもり です か',
      short: '週末 は｜何 を｜します か',
      next: 'ジム に｜行く｜つもり です',
    },
    difficult: {
      says: '日本語 は｜難しい と｜思います か',
      short: '日本語 は｜難しい です か',
      next: 'いいえ、｜おもしろい と｜思います',
    },
    rain: {
      says: '雨 が｜降ったら｜何 を｜します か',
      short: '雨 の｜日 は｜何 を｜します か',
      next: '家 で｜映画 を｜見ます',
    },
    early: {
      says: '明日｜早く｜起きなければ｜なりません か',
      short: '明日｜早く｜起きます か',
      next: 'いいえ、｜明日 は｜休み です',
    },
    present: {
      says: '友だち の｜たんじょう日 に｜何 を｜あげます か',
      short: '友だち に｜何 を｜あげます か',
      next: '花 を｜あげます',
    },
    progress: {
      says: '日本語 が｜上手 に｜なりました か',
      short: '日本語 は｜上手 です か',
      next: 'はい、｜少し｜上手 に｜なりました',
    },
    tryCooking: {
      says: '日本 の｜料理 を｜作って みたい です か',
      short: '日本 の｜料理 を｜作りたい です か',
      next: 'はい、｜作って みたい です',
    },
    faster: {
      says: '電車 は｜バス より｜速い です か',
      short: '電車 は｜速い です か',
      next: 'はい、｜電車 の｜ほう が｜速い です',
    },
  },
  {
    kanji: {
      says: '漢字 が｜いくつ｜読めます か',
      short: '漢字 が｜読めます か',
      next: '五十 ぐらい｜読めます',
    },
    nextYear: {
      says: '来年｜何 を｜しよう と｜思って います か',
      short: '来年｜何 を｜したい です か',
      next: '日本 へ｜行こう と｜思って います',
    },
    whileWorking: {
      says: '音楽 を｜聞きながら｜仕事 を｜します か',
      short: '仕事 の｜時｜音楽 を｜聞きます か',
      next: 'いいえ、｜静か な｜ほう が｜いい です',
    },
    forgotten: {
      says: '最近｜何か｜忘れて しまいました か',
      short: '何か｜忘れました か',
      next: 'かさ を｜忘れて しまいました',
    },
    helper: {
      says: 'こまった｜時｜だれ が｜手伝って くれます か',
      short: 'だれ が｜手伝います か',
      next: 'となり の｜人 が｜手伝って くれます',
    },
    headache: {
      says: '頭 が｜痛い｜時｜どう した｜ほう が｜いい です か',
      short: '頭 が｜痛い｜時｜何 を｜します か',
      next: '早く｜寝た｜ほう が｜いい です',
    },
    money: {
      says: 'お金 が｜たくさん｜あれば｜何 を｜買いたい です か',
      short: '何 を｜買いたい です か',
      next: '大きい｜家 を｜買いたい です',
    },
    bank: {
      says: 'この｜近く に｜銀行 が｜ある か｜知って います か',
      short: '近く に｜銀行 が｜あります か',
      next: 'はい、｜駅 の｜となり に｜あります',
    },
    tooMuch: {
      says: '昨日 の｜夜｜食べすぎました か',
      short: 'たくさん｜食べました か',
      next: 'はい、｜少し｜食べすぎました',
    },
  },
] as const satisfies Record<string, Question>[];

type KeysOf<Each> = Each extends unknown ? keyof Each : never;
export type QuestionId = KeysOf<(typeof LESSONS)[number]>;

/** The lesson with which a level begins; the others follow. Whoever reads more knows more. */
export const FIRST_LESSONS: Record<string, number> = { 'hiragana-katakana': 2, 'basic-kanji': 3 };

/** From this lesson on it is N4. */
export const FIRST_OF_N4 = 4;

/** What the teacher says around the questions. `it` is a word of the learner's, or the one asked for. */
export const PHRASES = {
  hello: 'こんにちは',
  morning: 'おはようございます',
  evening: 'こんばんは',
  begin: 'レッスン を｜始めましょう',
  meet: '{it} さん、｜はじめまして',
  echo: '{it} です か',
  good: 'いい です ね',
  great: 'すてき です ね',
  see: 'なるほど',
  really: 'そう です か',
  hard: 'それ は｜大変 です ね',
  sure: 'いい です よ',
  thankYou: 'ありがとうございます',
  thanks: 'どういたしまして',
  fine: 'はい、｜元気 です',
  myName: '私 は｜{it} です',
  asked: 'いい｜質問 です ね',
  word: '{it} です',
  noWord: 'すみません、｜その｜言葉 は｜分かりません',
  end: '今日 の｜レッスン は｜ここ まで です',
  bye: 'おつかれさまでした。｜また｜話しましょう',
  goodbye: 'さようなら',
} as const satisfies Record<string, Sentence>;

export type PhraseId = keyof typeof PHRASES;

/** What the learner can say after a lesson. */
export const GO_ON: Sentence = '次 の｜レッスン を｜始めましょう';
