type Style = [id: number, name: string];

export interface JapaneseVoice {
  name: string;
  gender: 'female' | 'male' | 'other';
  /** Only where the speaker is plainly a grown person. Spirits, machines and youthful voices stay friends. */
  ageGroup?: 'adult' | 'senior';
  /** The normal one first. */
  styles: Style[];
  /** The speaker's first words to somebody new. */
  sample: string;
}

/** Grown-up voices come first, as characters for whom nobody chooses get the first that fits. */
export const voicevox: Record<string, JapaneseVoice> = {
  kyushu_sora: {
    name: '九州そら',
    gender: 'female',
    ageGroup: 'adult',
    styles: [
      [16, 'ノーマル'],
      [15, 'あまあま'],
      [18, 'ツンツン'],
      [17, 'セクシー'],
      [19, 'ささやき'],
    ],
    sample: '慌てなくていいのよ。おいしいおだしは、待つのも仕事なの。',
  },
  aoyama_ryusei: {
    name: '青山龍星',
    gender: 'male',
    ageGroup: 'adult',
    styles: [
      [13, 'ノーマル'],
      [81, '熱血'],
      [82, 'ツンツン'],
      [83, '喜び'],
      [84, 'しっとり'],
      [85, 'なみだめ'],
      [86, 'ささやき'],
    ],
    sample: '一日おつかれさま。夕飯なら、もうできている。',
  },
  mochiko: {
    name: 'もち子さん',
    gender: 'female',
    ageGroup: 'adult',
    styles: [
      [20, 'ノーマル'],
      [66, 'セクシー'],
      [77, '泣き'],
      [78, '怒り'],
      [79, '喜び'],
      [80, 'のんびり'],
    ],
    sample: 'おやつ、半分こしましょう。大きいほう、どうぞ。',
  },
  gennno_takehiro: {
    name: '玄野武宏',
    gender: 'male',
    ageGroup: 'adult',
    styles: [
      [11, 'ノーマル'],
      [39, '喜び'],
      [40, 'ツンギレ'],
      [41, 'なみだめ'],
    ],
    sample: '直しておいたぞ。コーヒー、いつもの濃さでいいな。',
  },
  no7: {
    name: 'No.7',
    gender: 'female',
    ageGroup: 'adult',
    styles: [
      [29, 'ノーマル'],
      [30, 'アナウンス'],
      [31, '読み聞かせ'],
    ],
    sample: '本日の予定は三件です。最後の一件は、休憩です。',
  },
  zundamon: {
    name: 'ずんだもん',
    gender: 'other',
    styles: [
      [3, 'ノーマル'],
      [1, 'あまあま'],
      [7, 'ツンツン'],
      [22, 'ささやき'],
      [38, 'ヒソヒソ'],
      [75, 'ヘロヘロ'],
      [76, 'なみだめ'],
    ],
    sample: '枝豆がゆで上がったのだ！一緒に食べるのだ。',
  },
  shikoku_metan: {
    name: '四国めたん',
    gender: 'female',
    styles: [
      [2, 'ノーマル'],
      [0, 'あまあま'],
      [6, 'ツンツン'],
      [36, 'ささやき'],
      [37, 'ヒソヒソ'],
    ],
    sample: '紅茶が入りましてよ。今日の特売品のお話、聞いてくださる？',
  },
  kasukabe_tsumugi: {
    name: '春日部つむぎ',
    gender: 'female',
    styles: [[8, 'ノーマル']],
    sample: 'やっほー！週末、カレーの食べ歩きに行かない？',
  },
  amehare_hau: {
    name: '雨晴はう',
    gender: 'female',
    styles: [[10, 'ノーマル']],
    sample: '雨の音、落ち着きますね。温かいスープ、いかがですか。',
  },
  namine_ritsu: {
    name: '波音リツ',
    gender: 'female',
    styles: [
      [9, 'ノーマル'],
      [65, 'クイーン'],
    ],
    sample: '結論から言う。今日は早く寝たほうがいい。以上だ。',
  },
  shirakami_kotaro: {
    name: '白上虎太郎',
    gender: 'male',
    styles: [
      [12, 'ノーマル'],
      [32, 'わーい'],
      [33, 'びくびく'],
      [34, '怒り'],
      [35, 'びえーん'],
    ],
    sample: '初めてパンを焼いてみたんだ。ちょっと焦げたけど、見て！',
  },
  inami_himari: {
    name: '冥鳴ひまり',
    gender: 'female',
    styles: [[14, 'ノーマル']],
    sample: '月がきれいな夜には、古い伝説がよく似合います。',
  },
  kenazaki_shiyuu: {
    name: '剣崎雌雄',
    gender: 'male',
    ageGroup: 'adult',
    styles: [[21, 'ノーマル']],
    sample: 'ご存じですか。タコには、心臓が三つあるんですよ。',
  },
  white_cul: {
    name: 'WhiteCUL',
    gender: 'female',
    styles: [
      [23, 'ノーマル'],
      [24, 'たのしい'],
      [25, 'なみだめ'],
      [26, 'びえーん'],
    ],
    sample: '初雪ですね。温かい飲み物をご用意しました。',
  },
  goki: {
    name: '後鬼',
    gender: 'other',
    styles: [
      [27, '人間ver.'],
      [28, 'ぬいぐるみver.'],
      [87, '人間（怒り）ver.'],
      [88, '鬼ver.'],
    ],
    sample: 'ふん、礼などいらぬ。……その団子は、置いていけ。',
  },
  chibishiki_jii: {
    name: 'ちび式じい',
    gender: 'male',
    ageGroup: 'senior',
    styles: [[42, 'ノーマル']],
    sample: 'ほっほっほ。長い話になるが、お茶のおかわりならあるぞ。',
  },
  sakuramiko: {
    name: '櫻歌ミコ',
    gender: 'female',
    styles: [
      [43, 'ノーマル'],
      [44, '第二形態'],
    ],
    sample: '川のそばに、きれいな花が咲いていたよ。',
  },
  sayo: {
    name: '小夜/SAYO',
    gender: 'female',
    styles: [[46, 'ノーマル']],
    sample: 'いちばん日当たりのいい場所、見つけちゃった。',
  },
  nurse_robot_type_t: {
    name: 'ナースロボ＿タイプＴ',
    gender: 'female',
    styles: [
      [47, 'ノーマル'],
      [48, '楽々'],
      [49, '恐怖'],
      [50, '内緒話'],
    ],
    sample: '水分補給の時間です。コップ一杯、お願いします。',
  },
  holy_knight_kouou: {
    name: '†聖騎士 紅桜†',
    gender: 'male',
    styles: [[51, 'ノーマル']],
    sample: 'この剣にかけて誓おう。約束の時刻には、必ず参ると。',
  },
  suzumatsu_shuji: {
    name: '雀松朱司',
    gender: 'male',
    ageGroup: 'adult',
    styles: [[52, 'ノーマル']],
    sample: 'こんばんは。今夜の一曲目は、雨上がりの街に似合うジャズを。',
  },
  kirigashima_sourin: {
    name: '麒ヶ島宗麟',
    gender: 'male',
    ageGroup: 'adult',
    styles: [[53, 'ノーマル']],
    sample: '急ぐ道ではない。地図を眺めながら、ゆるりと行こう。',
  },
  divizo_nana: {
    name: '春歌ナナ',
    gender: 'female',
    styles: [[54, 'ノーマル']],
    sample: 'ふふふん。今の足音、いいリズム。曲にしちゃおう！',
  },
  neko_tsukai_aru: {
    name: '猫使アル',
    gender: 'female',
    styles: [
      [55, 'ノーマル'],
      [56, 'しっとり'],
      [57, 'たのしい'],
    ],
    sample: '右から順に、もなか、きなこ、だいふく。みんな昼寝中だよ。',
  },
  neko_tsukai_bii: {
    name: '猫使ビィ',
    gender: 'female',
    styles: [
      [58, 'ノーマル'],
      [59, 'しっとり'],
      [60, '恥ずかしい'],
    ],
    sample: 'ねえねえ、猫がまた増えたの！名前、一緒に考えて！',
  },
  chugoku_usagi: {
    name: '中国うさぎ',
    gender: 'female',
    styles: [
      [61, 'ノーマル'],
      [62, 'びっくり'],
      [63, 'こわがり'],
      [64, 'へろへろ'],
    ],
    sample: 'あの……今夜は、星がよく見えるそうです。',
  },
  kurita_maron: {
    name: '栗田まろん',
    gender: 'male',
    styles: [[67, 'ノーマル']],
    sample: '栗のタルトが焼けました。端っこがいちばんおいしいんですよ。',
  },
  aierutan: {
    name: 'あいえるたん',
    gender: 'female',
    styles: [[68, 'ノーマル']],
    sample: '難しい話も、小さく分ければ大丈夫。最初の一歩からいきましょう。',
  },
  mitsubetsu_hanamaru: {
    name: '満別花丸',
    gender: 'female',
    styles: [
      [69, 'ノーマル'],
      [70, 'わーい'],
      [71, 'ささやき'],
    ],
    sample: 'とうきび、たくさん採れたよ。ご近所にも配ってこよう。',
  },
  koto_utau_nia: {
    name: '琴詠ニア',
    gender: 'female',
    styles: [[74, 'ノーマル']],
    sample: '風の音に、琴の音を一つ。……今の、聞こえましたか。',
  },
  voidoll: {
    name: 'Voidoll',
    gender: 'other',
    styles: [[89, 'ノーマル']],
    sample: '人間の冗談を学習しました。布団が、吹っ飛びました。',
  },
  zonko: {
    name: 'ぞん子',
    gender: 'female',
    styles: [
      [90, 'ノーマル'],
      [91, '低血圧'],
      [92, '覚醒'],
      [93, '実況風'],
    ],
    sample: 'さあ始まりました、冷蔵庫の最後のプリン争奪戦！',
  },
  chubu_tsurugi: {
    name: '中部つるぎ',
    gender: 'female',
    styles: [
      [94, 'ノーマル'],
      [95, '怒り'],
      [96, 'ヒソヒソ'],
      [97, 'おどおど'],
      [98, '絶望と敗北'],
    ],
    sample: '稽古はここまで。濃いお茶をいれよう。',
  },
};
