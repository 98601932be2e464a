/** The texts for the names of styles, as the catalogue stores them. */
const STYLE_NAME_KEYS = {
  ノーマル: 'speakers.styles.normal',
  喜び: 'speakers.styles.happy',
  ツンツン: 'speakers.styles.angry',
  なみだめ: 'speakers.styles.sad',
  たのしい: 'speakers.styles.fun',
  びっくり: 'speakers.styles.surprised',
  恥ずかしい: 'speakers.styles.shy',
  真面目: 'speakers.styles.serious',
  熱血: 'speakers.styles.excited',
  しっとり: 'speakers.styles.calm',
  ささやき: 'speakers.styles.whisper',
  わーい: 'speakers.styles.cheerful',
  びえーん: 'speakers.styles.depressed',
  びくびく: 'speakers.styles.worried',
  ヘロヘロ: 'speakers.styles.sleepy',
  あまあま: 'speakers.styles.gentle',
  いたずら: 'speakers.styles.mischievous',
  セクシー: 'speakers.styles.confident',
  照れ: 'speakers.styles.embarrassed',
  思慮深い: 'speakers.styles.thoughtful',
  '人間ver.': 'speakers.styles.normal_human',
  'ぬいぐるみver.': 'speakers.styles.normal_plush',
  おどおど: 'speakers.styles.nervous',
  カスタム音声: 'chat.veltris.defaultStyle',
  '人間（怒り）ver.': 'speakers.styles.angry_human',
  '鬼ver.': 'speakers.styles.oni',
  アナウンス: 'speakers.styles.announcement',
  読み聞かせ: 'speakers.styles.storytelling',
  のんびり: 'speakers.styles.relaxed',
  泣き: 'speakers.styles.crying',
  怒り: 'speakers.styles.rage',
  ヒソヒソ: 'speakers.styles.hisohiso',
  ツンギレ: 'speakers.styles.tsungire',
  クイーン: 'speakers.styles.queen',
  第二形態: 'speakers.styles.second_form',
  楽々: 'speakers.styles.relaxed_alt',
  恐怖: 'speakers.styles.fear',
  内緒話: 'speakers.styles.secret',
  こわがり: 'speakers.styles.scared',
  へろへろ: 'speakers.styles.exhausted',
  低血圧: 'speakers.styles.low_blood_pressure',
  覚醒: 'speakers.styles.awakened',
  実況風: 'speakers.styles.commentary',
  絶望と敗北: 'speakers.styles.despair',
} as const;

export const findStyleNameKey = (name: string) =>
  Object.hasOwn(STYLE_NAME_KEYS, name) ? STYLE_NAME_KEYS[name as keyof typeof STYLE_NAME_KEYS] : undefined;

/** Nobody sounds like a child here. */
const CHILDLIKE_STYLES = ['ロリ', 'ぶりっ子', 'ボーイ'];

/** For speakers and users who are known to be adults. */
const GROWN_UP_STYLES = ['セクシー'];

/** The styles with which a speaker may be heard. One that is stored and isn't among them gives way to the first. */
export const offeredStyles = <Style extends { name: string }>(
  styles: readonly Style[],
  areAdults: boolean,
): Style[] =>
  styles.filter(
    ({ name }) => !CHILDLIKE_STYLES.includes(name) && (areAdults || !GROWN_UP_STYLES.includes(name)),
  );
