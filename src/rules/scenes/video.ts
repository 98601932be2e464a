/** The order in which they are offered. */
export const SCENE_VIDEO_MOTION_PRESETS = [
  'auto',
  'smile',
  'look_back',
  'approach',
  'wink',
  'breeze',
] as const;

export type SceneVideoMotion = (typeof SCENE_VIDEO_MOTION_PRESETS)[number];

export interface SceneVideoOptions {
  resolution: '480p' | '720p';
  /** Seconds. */
  duration: 5 | 8;
  motionPreset: SceneVideoMotion;
  motionNote: string;
}

export const DEFAULT_SCENE_VIDEO_OPTIONS: Readonly<SceneVideoOptions> = {
  resolution: '480p',
  duration: 5,
  motionPreset: 'auto',
  motionNote: '',
};

export const SCENE_VIDEO_MOTION_NOTE_MAX_LENGTH = 120;
/** Of what the user wishes to see in a picture. */
export const SCENE_INSTRUCTIONS_MAX_LENGTH = 300;

/** Friends neither wink nor come closer. */
const ROMANTIC_MOTIONS: readonly SceneVideoMotion[] = ['approach', 'wink'];

/** A face moves where the painter can draw it again; in other pictures camera and light do. */
const FACIAL_MOTIONS: readonly SceneVideoMotion[] = ['smile', 'look_back', 'wink'];

export const getSceneVideoMotions = (romance: boolean, hasFace: boolean): readonly SceneVideoMotion[] =>
  SCENE_VIDEO_MOTION_PRESETS.filter(
    (motion) =>
      (romance || !ROMANTIC_MOTIONS.includes(motion)) && (hasFace || !FACIAL_MOTIONS.includes(motion)),
  );

/** How a note names them, in the app's languages. */
const WORDS: [SceneVideoMotion, RegExp][] = [
  ['wink', /wink|zwinker|clin d.œil|guiñ|piscad|pisca\b|ウ[イィ]ンク|윙크|眨眼|眨眨|kedip|nháy mắt|غمز/i],
  [
    'approach',
    /closer|nearer|näher|approch|acerc|aproxim|近づ|近く|가까이|다가|靠近|靠過來|dekat|lại gần|اقتر/i,
  ],
  [
    'look_back',
    /look (?:back|around|away)|turn (?:back|around)|umdreh|umschau|se retourn|mirar? atrás|girar|olhar? para trás|vira\b|振り返|振り向|돌아보|뒤돌|回头|回頭|menoleh|quay lại|ngoảnh|التفت/i,
  ],
  ['breeze', /wind|breeze|brise\b|\bvent\b|viento|brisa|vento|風|风|바람|angin|\bgió\b|ريح|رياح|نسيم/i],
  [
    'smile',
    /smil|laugh|grin|lächel|\blach|sour[id]|\brire?\b|\brit\b|sonr[ií]|\breír?|sorri|\brir\b|笑|웃|미소|senyum|tertawa|cười|ابتس|ضحك/i,
  ],
];

/** What a note asks for, of these motions. */
export const findSceneVideoMotion = (
  note: string,
  offered: readonly SceneVideoMotion[],
): SceneVideoMotion | undefined =>
  WORDS.find(([motion, words]) => offered.includes(motion) && words.test(note.normalize('NFC')))?.[0];

const [SECOND, MINUTE] = [1000, 60_000];

/** How long the user is told to wait. A film that is made on the device is soon there. */
export function estimateSceneVideoDurationMs(
  resolution: string,
  duration: number,
  isMadeHere = false,
): number {
  const extras = Number(resolution === '720p') + Number(duration === 8);
  return isMadeHere ? [4, 6, 9][extras]! * SECOND : [3, 5, 8][extras]! * MINUTE;
}

/* Stored requests may be older than what is offered now. */

export const normalizeSceneVideoResolution = (value: unknown): SceneVideoOptions['resolution'] =>
  value === '720p' || value === '1080P' ? '720p' : '480p';

export const normalizeSceneVideoDuration = (value: unknown): SceneVideoOptions['duration'] =>
  value === 8 || value === 10 ? 8 : 5;

export const sanitizeSceneVideoMotionNote = (text: string): string =>
  text.replace(/\s+/g, ' ').trim().slice(0, SCENE_VIDEO_MOTION_NOTE_MAX_LENGTH);
