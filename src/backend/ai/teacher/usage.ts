/* What verbs are said of: which things belong to which verb, and what they are asked with. */

const listed = (text: string) => text.trim().split(/\s+/);

/** A row is `words: sorts`. A sort after `!` is one of those that the words don't go with; they go with all others. */
function readRows(text: string): Map<string, { isOthers: boolean; sorts: Set<string> }> {
  const rows = text.trim().split('\n');
  return new Map(
    rows.flatMap((row) => {
      const [words, sorts] = row.split(':').map(listed) as [string[], string[]];
      const isOthers = sorts[0]!.startsWith('!');
      return words.map((word) => [
        word,
        { isOthers, sorts: new Set(sorts.map((sort) => sort.replace('!', ''))) },
      ]);
    }),
  );
}

/** What they are done to. Others take nearly anything. */
const OBJECTS = readRows(`
  食べる 食う 食べ終わる 食べすぎる 味わう 噛む: food soup spice animal
  召し上がる: food soup drink spice
  飲む: drink soup medicine
  吸う: smoke weather nature
  着る: top color
  履く はく: legs
  被る かぶる: hat bath drink
  脱ぐ 着替える: top legs hat acc glasses
  読む: text write lang idea sound study
  書く: text write lang idea do picture study sound deed cost time measure
  描く: picture person animal plant nature place road land show food body color write
  聞く 聴く: sound idea lang write do cost study deed place road land time measure event
  話す: lang idea sound deed do study event
  歌う: sound
  弾く 演奏: string sound
  撮る 撮影: !sound smoke ill medicine bath drink deed do idea lang study money time measure
  録る 録音: sound show
  洗う: bath place top legs hat body tool dish food ride item opening box seat furniture glasses acc umbrella
  洗濯: top legs hat item seat tool
  磨く: body legs tool dish opening glasses acc
  運転: ride
  習う 教わる: lang study string sport game sound write deed do picture idea
  学ぶ 勉強 研究 復習 予習: lang study write text idea deed do sport string sound animal plant nature place
  練習: lang study write string sport game sound deed do picture event
  教える: !food soup drink top legs hat acc money body weather smoke item tool dish
  開ける 閉める: opening box place text body drink dish
  閉じる: opening box text body machine show place umbrella
  点ける: machine light
  消す: machine light write text sound show picture color idea
  焼く: food picture item body
  煮る 茹でる 炒める 揚げる 炊く 蒸す: food soup spice
  沸かす: drink bath place
  飼う: animal
  植える: plant food
  育てる: animal plant food person
  払う 支払う 稼ぐ 貯める: money cost measure
  浴びる: bath drink weather nature
  破る: write item text top idea deed opening
  直す 修理: !person animal time food soup drink place land weather
  治す 治療: ill body
  割る: dish tool food item opening glasses drink
  折る: body plant item tool study
  干す: top legs item seat tool food hat
  降りる 下りる おりる: ride place road land
  歩く 走る 飛ぶ 泳ぐ 渡る 通る: place road land nature measure
  呼ぶ: person animal ride write place
  さす 差す: umbrella medicine
  引く: item game ill text opening write idea body
  する: deed do sport game event acc idea study sound write color body time
  買う 売る: !person road land time lang sport
  待つ: !place road land top body
  見る 観る: !sound lang`);

/** Who or what it is that does them, or is so. */
const SUBJECTS = readRows(`
  降る: weather
  来る: !top legs hat acc tool dish
  咲く: plant
  鳴る: machine sound string deed weather body tool ride
  鳴く 吠える: animal
  効く: medicine food machine idea sport
  渇く: body
  痛い: body
  始まる 終わる: deed do event time study sport show sound place idea
  厚い: text item food top legs dish tool opening body seat furniture weather
  熱い: food soup drink spice body bath dish tool machine light place idea nature ill show ride
  暑い: place road land time weather nature ride
  降りる 下りる おりる: person animal ride place
  死ぬ 亡くなる 生まれる 寝る 起きる 太る 痩せる 疲れる 結婚 泣く 笑う 怒る: person animal plant
  似合う: !time place road land`);

const fits = (rows: typeof OBJECTS, word: string, sorts: string[]): boolean | undefined => {
  const row = rows.get(word);
  if (!row || sorts.includes('open')) return undefined;
  return row.isOthers
    ? !sorts.every((sort) => row.sorts.has(sort))
    : sorts.some((sort) => row.sorts.has(sort));
};

/** Whether it is done to what is of these sorts. Undefined where nobody has said. */
export const takes = (verb: string, sorts: string[]) => fits(OBJECTS, verb, sorts);
/** Whether what is of these sorts does it. */
export const isSaidOf = (word: string, sorts: string[]) => fits(SUBJECTS, word, sorts);

/* With に. */
const TOWARDS = {
  place: `行く 来る 帰る 戻る 入る 着く 出る 出かける 出掛ける 登る 上る 昇る 上がる 下がる 降りる 下りる 寄る 立ち寄る 通う 向かう 引っ越す
    引っ越し 引越し 移る 移動 進む 曲がる 落ちる 逃げる 集まる 集合 旅行 出張 留学 到着 入学 進学 帰国 帰宅 入院 避難 就職 いる ある 住む 泊まる
    座る 立つ 残る 並ぶ 咲く 止まる 勤める 生まれる 寝る 眠る 置く 入れる 出す 送る 贈る 持つ 連れる 届ける 届く 運ぶ 返す 戻す 忘れる 落とす
    捨てる 飾る 貼る 書く 植える 建てる 建つ 掛ける かける 掛かる かかる 付ける 付く 点く 止める 駐車 停車 並べる 隠す 隠れる 迎える 電話 連絡
    招待 案内 呼ぶ 誘う 降る 積もる 見える できる なる 変わる 近づく 近付く 遅れる 遅刻 間に合う 慣れる 触る 滞在 宿泊 お願い 引く 描く 流れる
    沈む 飛ぶ 渡る 続く 受かる 合格 参加 出席 登録 申し込む ぶつかる 預ける 貯金 伝える 知らせる 質問 広がる 満足 感動 反対 賛成 投げる 乗る
    乗せる 載せる 用意 準備 増える 似る 合う いらっしゃる 参る 伺う おる ござる 泊める 配達 郵送 輸出 提出 返信 移す 倒れる 消える 飛び込む
    下ろす 下げる 上げる 埋める 潜る 積む 干す 記入 入力 保存 寄付 押す 負ける 勝つ 建設 隠れる する 呼び出す 憧れる 散歩 買い物 食事 登山 もらう
    迷う 通学 通勤 出勤 登校 来日 訪問 感謝 興味 決める 決まる いただく 聞く 言う 話す メール 相談 向く つながる 勧める 選ぶ 当たる 注意 やる 役立つ`,
  person: `つける 付ける あげる くれる もらう いただく 下さる さしあげる 差し上げる やる 貸す 借りる 教える 教わる 習う 話す 話しかける 言う おっしゃる 申し上げる
    聞く 会う 出会う 書く 送る 贈る 出す 返す 返る 見せる 渡す 電話 メール 質問 相談 連絡 頼む お願い 答える 謝る 伝える 知らせる 紹介 説明 注意 似る
    勝つ 負ける 合う なる する 払う 支払う 届ける 届く 売る 勧める 尋ねる 約束 挨拶 あいさつ 返事 買う 作る 読む 選ぶ 預ける 任せる 付く 怒る 感謝 報告 案内 伺う
    配る いる ある 分かる できる 見える 聞こえる 要る 用意 準備 投げる 残す 変わる 変える 近づく 似合う 気付く 賛成 反対 協力 プレゼント 触る ぶつかる
    慣れる 驚く びっくり 期待 憧れる 向く 通じる 効く 許可 移る 振る 起こる 注射 反応 サイン 返信 決める 決まる 喜ぶ かける 掛ける 掛かる かかる 付ける 入れる 持つ
    思う 生まれる 戻す 断る 迷惑 心配 誘う 挑戦 打つ 切る 用 置く 取る 弾く 歌う 着せる 行く 来る 興味 忘れる 申す 確認 発見 伝わる 歌う 弾く`,
  thing: `上げる 下ろす 積む 乗る 入る 触る 座る 慣れる 気付く 気づく 参加 出席 遅れる 遅刻 間に合う 合格 受かる 落ちる 飽きる 驚く びっくり 困る 答える 賛成 反対 ぶつかる
    似る 似合う 合う 役立つ 役立てる 勝つ 負ける 入れる 点ける 付ける かける 掛ける 掛かる かかる 書く 描く 置く なる する 変わる 変える 決める 決まる 塗る 混ぜる
    加える 開く あく 空く 開ける 使う 利用 使用 登録 申し込む 出る 行く 来る 帰る 戻る 寄る 出かける 出掛ける ある いる 忘れる 落とす 注意 感動 満足 感謝 止まる 集まる 集中 失敗
    成功 関係 興味 影響 要る 効く 入力 記入 貼る 飾る 並べる 並ぶ 包む 立つ 立てる 通う 当たる 足す 移す 直す 翻訳 通訳 交換 着替える 乗り換える 乗り遅れる 寝る
    倒れる 登る 勤める 引く 反応 感じる 挑戦 悩む 迷う 憧れる 期待 注目 持つ 触れる 残る 残す 付く 点く 切る 分ける 割る 折る 誘う 招待 呼ぶ 連れる 送る 届く 出す 見える
    できる つながる 繋ぐ 片付ける 保存 隠す 干す 積む 降る 積もる 準備 用意 沈む 向く 間違える 電話 返事 質問 メール 進む コピー 乗せる 載せる 酔う 積める 戻す
    参る いらっしゃる もらう あげる 写す 写る 遭う 会う つける 誘う 続く 溶ける 溶かす 咲く 住む くれる 足りる 染める 含まれる 疲れる やる 着る`,
} as const;
const toward = Object.fromEntries(
  Object.entries(TOWARDS).map(([to, verbs]) => [to, new Set(listed(verbs))]),
) as Record<keyof typeof TOWARDS, Set<string>>;

/** Whether somebody, something or some place can be at the end of it. */
export const endsAt = (to: keyof typeof TOWARDS, verb: string) => toward[to].has(verb);

/** What one does to something, and what happens by itself. */
export const PAIRS = listed(
  `開ける:あく 閉める:閉まる 消す:消える 点ける:点く つける:点く 止める:止まる 入れる:入る 出す:出る 壊す:壊れる 割る:割れる 折る:折れる 落とす:落ちる
  変える:変わる 決める:決まる 直す:直る 治す:治る 集める:集まる 増やす:増える 減らす:減る やめる:止む 始める:始まる 見つける:見つかる 倒す:倒れる 育てる:育つ 沸かす:沸く
  乾かす:乾く 並べる:並ぶ 続ける:続く 上げる:上がる 下げる:下がる 汚す:汚れる 起こす:起きる 無くす:無くなる なくす:なくなる 破る:破れる 終える:終わる 焼く:焼ける
  切る:切れる 動かす:動く 冷やす:冷える 温める:温まる 届ける:届く 燃やす:燃える 溶かす:溶ける 残す:残る 鳴らす:鳴る 濡らす:濡れる 伝える:伝わる 建てる:建つ こぼす:こぼれる 隠す:隠れる 回す:回る 移す:移る 通す:通る 乗せる:乗る 降ろす:降りる`,
).map((pair) => pair.split(':') as [act: string, alone: string]);

/**
 * Things that are used with verbs of their own: the things or their sort, what learners say, and what is said. A small
 * word before the right verb is the one that belongs there.
 */
const OWN_VERBS = (
  [
    ['hat', '着る 履く はく 付ける つける する 点ける 掛ける かける', 'かぶる'],
    ['glasses', '着る 履く はく 被る かぶる', 'かける'],
    ['legs', '着る 被る かぶる 掛ける かける 付ける つける', '履く'],
    [
      'ネクタイ 指輪 時計 腕時計 マスク ネックレス イヤリング ピアス マフラー 手袋 ベルト',
      '着る 履く はく 被る かぶる',
      'する',
    ],
    ['umbrella', '着る 被る かぶる つける 付ける 点ける 履く はく する 取る', 'さす'],
    ['窓 まど ドア 戸 箱 扉', '開く あく', '開ける'],
    ['窓 まど ドア 戸 店 扉', 'しまう 仕舞う 閉まる しまる', '閉める'],
    ['窓 まど ドア 戸 扉', '消す 切る', '閉める'],
    ['薬', '食べる 取る 撮る する 食う', '飲む'],
    ['歯', '洗う 掃除 洗濯', '磨く'],
    ['シャワー', 'する 取る 撮る 洗う 飲む 作る 使う', '浴びる'],
    ['お風呂 風呂', 'する 取る 撮る 浴びる 乗る 行く', 'に入る'],
    ['写真', '作る する 取る 録る 採る', '撮る'],
    ['風邪', '取る 撮る する 持つ 捕まえる もらう 作る', 'ひく'],
    ['light テレビ ラジオ エアコン ストーブ 暖房 冷房 扇風機', '閉める 閉じる', '消す'],
    ['light テレビ ラジオ エアコン ストーブ 暖房 冷房 扇風機', '開ける 着く 付く 点く 開く', 'つける'],
    ['夢', 'する 作る 取る 寝る', '見る'],
    ['top', '切る 履く はく 被る かぶる 付ける つける 点ける', '着る'],
    ['drink', '食べる 食う', '飲む'],
    ['food', '飲む', '食べる'],
    ['スープ 味噌汁 みそしる', '食べる 食う', '飲む'],
    ['音楽 歌 曲 ラジオ ポップス ジャズ クラシック ロック', '見る 観る 読む 聞こえる', '聞く'],
    ['映画 テレビ ドラマ アニメ 番組 動画 絵', '聞く 聴く 読む', '見る'],
    ['本 新聞 雑誌 小説 漫画 マンガ', '聞く 聴く 話す', '読む'],
    ['宿題', '作る 働く 仕事 勉強', 'する'],
    ['質問', '作る 頼む 言う 話す', 'する'],
    ['仕事 アルバイト バイト', '働く 作る 勉強', 'する'],
    ['約束', '壊す 割る 折る 切る', '破る'],
    [
      '約束 旅行 練習 散歩 掃除 洗濯 買い物 結婚 運動 準備 勉強 間違い 電話 引っ越し 相談 失敗 ジョギング',
      '作る 取る 撮る 弾く',
      'する',
    ],
    ['パーティー 予約', '作る 撮る 弾く', 'する'],
    ['電話', '呼ぶ あげる 話す 言う 書く 読む', 'かける'],
    ['smoke', '飲む 食べる 取る 撮る', '吸う'],
    ['ギター ピアノ バイオリン', 'する 遊ぶ 打つ 歌う プレー', '弾く'],
    ['sport game', '遊ぶ 弾く 作る 演奏 行う', 'する'],
    ['animal', '持つ', '飼う'],
    ['ride', '取る 撮る 捕まえる', 'に乗る'],
    ['歌', 'する 話す 弾く 言う 読む', '歌う'],
    ['試験 テスト', '取る 撮る 書く 作る', '受ける'],
    ['手紙 作文 日記 メール', '作る 描く', '書く'],
    ['ひげ 髭', '切る 洗う', '剃る'],
    ['お金', '食べる 上げる', '払う'],
  ] as const
).map(([things, wrong, right]) => ({
  things: new Set(listed(things)),
  wrong: new Set(listed(wrong)),
  right: right.replace(/^に/, ''),
  mark: /^に/.exec(right)?.[0],
}));

/** What is said in place of this verb. */
export const ownVerbOf = (thing: string, sorts: string[], verb: string) =>
  OWN_VERBS.find(
    ({ things, wrong }) => wrong.has(verb) && [thing, ...sorts].some((each) => things.has(each)),
  );

/** The same for what happens: rain doesn't come, it falls. */
const OWN_DEEDS = (
  [
    ['雨 雪', 'する 落ちる 来る ある いる 出る', '降る'],
    ['風', 'する 降る ある', '吹く'],
    ['匂い におい 音 味 声 香り', 'ある いる', 'する'],
    ['お腹 おなか', '渇く 乾く', 'すく'],
    ['のど 喉', 'すく 空く', '渇く'],
  ] as const
).map(([things, wrong, right]) => ({
  things: new Set(listed(things)),
  wrong: new Set(listed(wrong)),
  right,
}));

export const ownDeedOf = (thing: string, verb: string) =>
  OWN_DEEDS.find(({ things, wrong }) => things.has(thing) && wrong.has(verb))?.right;

/** They sound alike, and learners write one for the other. */
export const HOMOPHONES =
  listed(`聞く/効く 会う/合う 買う/飼う 開く/空く 取る/撮る 話す/離す/放す 直す/治す 直る/治る 着く/付く/点く 止まる/泊まる 建つ/立つ
  建てる/立てる 降る/振る 引く/弾く 吹く/拭く 泣く/鳴く 冷める/覚める 暑い/熱い/厚い 早い/速い ビル/ビール 橋/箸 飴/雨 髪/紙/神 花/鼻 歯/葉 酒/鮭 席/咳 機械/機会
  地震/自信 感じ/漢字 易しい/優しい 熱い/暑い 火/日 木/気 変える/代える 写す/移す 勤める/務める 帰る/返る`).map(
    (group) => group.split('/'),
  );
