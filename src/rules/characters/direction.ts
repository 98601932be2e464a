/** What the user picks before a generation. Screens keep more in the same record. */
export interface CharacterDirection {
  genderDirection?: string;
  personalityType?: string;
  tone?: string;
  ageGroup?: string;
  occupation?: string;
}

/** Each option in Japanese, English and Portuguese, as the AI is told of it. */
type Options = Readonly<Record<string, readonly [ja: string, en: string, pt: string]>>;

const GENDER_DIRECTIONS = {
  female: [
    '女性的（女性らしい名前と特徴）',
    'Feminine (feminine name and characteristics)',
    'Feminino (nome e características femininas)',
  ],
  male: [
    '男性的（男性らしい名前と特徴）',
    'Masculine (masculine name and characteristics)',
    'Masculino (nome e características masculinas)',
  ],
  neutral: [
    '中性的（性別を問わない名前と特徴）',
    'Neutral (gender-neutral name and characteristics)',
    'Neutro (nome e características de gênero neutro)',
  ],
  fantasy: [
    'ファンタジー的（創造的で幻想的な名前と特徴）',
    'Fantasy (creative and fantastical name and characteristics)',
    'Fantasia (nome e características criativas e fantásticas)',
  ],
} satisfies Options;

const PERSONALITY_TYPES = {
  tsundere: [
    'ツンデレ（普段は素っ気ないが、本当は優しい）',
    'Tsundere (usually cold but actually kind)',
    'Tsundere (geralmente frio(a), mas na verdade gentil)',
  ],
  kuudere: [
    'クーデレ（無感情に見えて、内面は情深い）',
    'Kuudere (seems emotionless but deeply caring inside)',
    'Kuudere (parece sem emoções, mas muito carinhoso(a) por dentro)',
  ],
  cheerful: [
    '元気系（明るく前向き、ポジティブ）',
    'Cheerful (bright, positive, optimistic)',
    'Alegre (brilhante, positivo, otimista)',
  ],
  cool: [
    'クール系（冷静沈着、感情をあまり表に出さない）',
    'Cool (calm, composed, rarely shows emotions)',
    'Calmo(a) (sereno(a), raramente demonstra emoções)',
  ],
  gentle: [
    'おっとり系（穏やかでのんびり、優しい）',
    'Gentle (calm, relaxed, kind)',
    'Gentil (calmo(a), relaxado(a), bondoso(a))',
  ],
  spoiled: [
    '甘えん坊（構ってちゃんで人懐っこい）',
    'Spoiled/affectionate (clingy and friendly, seeks attention)',
    'Mimado(a)/carinhoso(a) (apegado(a) e amigável, busca atenção)',
  ],
  intellectual: [
    '知的系（論理的で博識、分析的）',
    'Intellectual (logical, knowledgeable, analytical)',
    'Intelectual (lógico(a), conhecedor(a), analítico(a))',
  ],
  mature: [
    'お姉さん/お兄さん系（大人っぽく落ち着いている）',
    'Mature (adult-like, composed)',
    'Maduro(a) (comportamento adulto, sereno(a))',
  ],
  shy: [
    '内気系（恥ずかしがり屋で控えめ）',
    'Shy (bashful, reserved)',
    'Tímido(a) (envergonhado(a), reservado(a))',
  ],
  energetic: [
    'ハイテンション系（とてもエネルギッシュで活発）',
    'Energetic (very energetic and active)',
    'Energético(a) (muito enérgico(a) e ativo(a))',
  ],
} satisfies Options;

/** Older records may hold "childish", which no adult character gets. */
const TONES = {
  polite: [
    '丁寧な言葉遣い（です・ます調）',
    'Polite speech (desu/masu form)',
    'Discurso polido (forma educada)',
  ],
  casual: [
    'カジュアルな言葉遣い（だ・である調やタメ口）',
    'Casual speech (da/dearu form or informal)',
    'Discurso casual (forma informal)',
  ],
  dialect: ['方言を使った話し方', 'Uses dialect', 'Fala usando dialeto'],
  mature: ['大人っぽい落ち着いた話し方', 'Mature, composed speech', 'Discurso maduro e sereno'],
  rough: ['荒っぽい話し方', 'Rough speech', 'Discurso áspero'],
} satisfies Options;

/** Older records may hold "child" and "teen", which reach no AI. */
const AGE_GROUPS = {
  college: ['大学生', 'College student', 'Estudante universitário(a)'],
  adult: ['社会人', 'Working adult', 'Adulto trabalhador'],
  senior: ['年配', 'Senior', 'Idoso(a)'],
} satisfies Options;

const OCCUPATIONS = {
  student: ['大学生', 'University student', 'Estudante universitário(a)'],
  idol: ['アイドル', 'Idol', 'Idol'],
  teacher: ['教師', 'Teacher', 'Professor(a)'],
  maid: ['メイド', 'Maid', 'Empregada doméstica'],
  knight: ['騎士', 'Knight', 'Cavaleiro(a)'],
  wizard: ['魔法使い', 'Wizard', 'Mago(a)'],
  doctor: ['医者', 'Doctor', 'Médico(a)'],
  artist: ['アーティスト', 'Artist', 'Artista'],
  nurse: ['看護師', 'Nurse', 'Enfermeiro(a)'],
  chef: ['シェフ', 'Chef', 'Chef'],
  singer: ['歌手', 'Singer', 'Cantor(a)'],
  officeWorker: ['会社員', 'Office worker', 'Funcionário(a) de escritório'],
  shrineMaiden: ['巫女', 'Shrine maiden', 'Sacerdotisa de templo xintoísta'],
  detective: ['探偵', 'Detective', 'Detetive'],
  pirate: ['海賊', 'Pirate', 'Pirata'],
  vampire: ['ヴァンパイア', 'Vampire', 'Vampiro(a)'],
} satisfies Options;

/** One kind of options, as screens offer them. */
const offer = <Kind extends string, Id extends string>(kind: Kind, options: Record<Id, unknown>) =>
  (Object.keys(options) as Id[]).map((value) => ({
    value,
    labelKey: `character.direction.${kind}.${value}` as const,
  }));

export const PERSONALITY_TYPE_OPTIONS = offer('personality', PERSONALITY_TYPES);
export const TONE_TYPE_OPTIONS = offer('tone', TONES);
export const AGE_GROUP_OPTIONS = offer('ageGroup', AGE_GROUPS);
export const OCCUPATION_OPTIONS = offer('occupation', OCCUPATIONS);

/** Any other occupation is in the user's own words. */
export const isOfferedOccupation = (occupation: string | undefined): boolean =>
  occupation !== undefined && Object.hasOwn(OCCUPATIONS, occupation);

const columnOf = (language: string) => (language === 'ja' ? 0 : language === 'pt' ? 2 : 1);

const find = (options: Options, key: string | undefined, language: string): string | undefined =>
  key && Object.hasOwn(options, key) ? options[key]![columnOf(language)] : undefined;

/** The AI knows the options in three languages; a text of the user's own stays as it is. */
export const localizeOccupation = (key: string, language: string): string =>
  find(OCCUPATIONS, key, language) ?? key;

export const localizePersonality = (key: string, language: string): string =>
  find(PERSONALITY_TYPES, key, language) ?? key;

/** Empty for a way of speaking that is not offered. */
export const localizeTone = (key: string, language: string): string => find(TONES, key, language) ?? '';

/** Whoever is no adult by the stored group is shown and told of as one. */
export const localizeAgeGroup = (key: string, language: string): string =>
  find(AGE_GROUPS, key, language) ?? find(AGE_GROUPS, 'adult', language)!;

const FIELDS: [keyof CharacterDirection, Options, labels: Options[string]][] = [
  ['genderDirection', GENDER_DIRECTIONS, ['性別方向性', 'Gender Direction', 'Direção de Gênero']],
  ['personalityType', PERSONALITY_TYPES, ['性格', 'Personality', 'Personalidade']],
  ['tone', TONES, ['口調', 'Tone', 'Tom']],
  ['ageGroup', AGE_GROUPS, ['年齢層', 'Age Group', 'Faixa Etária']],
  ['occupation', OCCUPATIONS, ['職業/役割', 'Occupation/Role', 'Ocupação/Papel']],
];

const HEADING = [
  '【ユーザー指定の方向性】',
  '【User-Specified Direction】',
  '【Direção Especificada pelo Usuário】',
];
const CLOSING = [
  '上記の方向性を強く反映してください。',
  'Please strongly reflect the above direction.',
  'Por favor, reflita fortemente a direção acima.',
];

/** The block that tells the AI of the picked options; empty when none of them is known. */
export function buildDirectionContext(direction: CharacterDirection, language: string): string {
  const column = columnOf(language);
  const lines = FIELDS.flatMap(([field, options, labels]) => {
    const words = find(options, direction[field], language);
    return words ? [`${labels[column]}: ${words}`] : [];
  });
  return lines.length ? `\n\n${[HEADING[column], ...lines, CLOSING[column]].join('\n')}` : '';
}
