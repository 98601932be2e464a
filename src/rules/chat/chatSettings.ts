import type { LanguageCode } from '@/constants/languages';
import { isVoiceEngine, type VoiceEngine } from '@/constants/voiceEngines';
import { normalizeProfileData } from '@/rules/account/declinedAnswers';
import type { UserProfile } from '@/rules/account/user';
import { countedAge } from '@/rules/safety/policyUser';
import { isRecord } from '@/rules/shared/values';

/** How a character speaks; each value names one of the options that the screens offer. */
export interface SpeechCharacteristics {
  dialect: string;
  firstPerson: string;
  secondPerson: string;
  sentenceEnding: string;
  verbalTics: string;
  emotionalExpression: string;
  speechLevel: string;
  characterTone: string;
}

export const DEFAULT_SPEECH: Readonly<SpeechCharacteristics> = {
  dialect: 'standard',
  firstPerson: 'watashi',
  secondPerson: 'anata',
  sentenceEnding: 'standard',
  verbalTics: 'none',
  emotionalExpression: 'standard',
  speechLevel: 'neutral',
  characterTone: 'friendly',
};

/** What a user's chats start from. */
export interface ChatSettings {
  speakerId: string;
  speakerStyleId: number;
  customPersonality: string;
  avatarImage: string | null;
  isPublic: boolean;
  interests: string[];
  speakerName: string;
  speechCharacteristics: SpeechCharacteristics;
  enableVoiceSynthesis: boolean;
  aiModel: 'qwen' | 'gemini';
  aiResponseLanguage: LanguageCode;
  /** The user's profile in one line, for the AI. */
  userProfile: string;
  voiceEngine: VoiceEngine;
  autoPlayAudio: boolean;
}

const toRecord = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});

const isText = (value: unknown) => typeof value === 'string';
const isFlag = (value: unknown) => typeof value === 'boolean';

/** Lays the texts of a stored record over complete speech characteristics. */
export function sanitizeChatSpeech(value: unknown, base: SpeechCharacteristics): SpeechCharacteristics {
  const stored = toRecord(value);
  return Object.fromEntries(
    Object.entries(base).map(([key, text]) => [key, isText(stored[key]) ? stored[key] : text]),
  ) as unknown as SpeechCharacteristics;
}

/** The reply language is the device's, and speech characteristics and interests are read by parts. */
const ACCEPTS: Partial<Record<keyof ChatSettings, (value: unknown) => boolean>> = {
  speakerId: isText,
  customPersonality: isText,
  speakerName: isText,
  userProfile: isText,
  isPublic: isFlag,
  enableVoiceSynthesis: isFlag,
  autoPlayAudio: isFlag,
  speakerStyleId: Number.isFinite,
  avatarImage: (value) => value === null || isText(value),
  voiceEngine: isVoiceEngine,
  aiModel: (value) => value === 'qwen' || value === 'gemini',
};

/** Complete settings from whatever is stored; a field of the wrong form takes its default. */
export function decodeChatSettings(value: unknown, defaults: ChatSettings): ChatSettings {
  const stored = toRecord(value);
  const accepted = Object.entries(ACCEPTS).filter(([key, accepts]) => accepts(stored[key]));
  return {
    ...defaults,
    ...Object.fromEntries(accepted.map(([key]) => [key, stored[key]])),
    ...(Array.isArray(stored.interests) && { interests: stored.interests.filter(isText) }),
    speechCharacteristics: sanitizeChatSpeech(stored.speechCharacteristics, defaults.speechCharacteristics),
  };
}

/** A change of the voice engine brings the engine's own speaker, unless one is chosen with it. */
export function mergeChatSettings(
  current: ChatSettings,
  patch: Partial<ChatSettings>,
  getDefaults: (engine: VoiceEngine) => ChatSettings,
  language: LanguageCode,
): ChatSettings {
  const merged: ChatSettings = {
    ...current,
    ...patch,
    speechCharacteristics: sanitizeChatSpeech(patch.speechCharacteristics, current.speechCharacteristics),
    aiResponseLanguage: language,
  };
  if (!patch.voiceEngine || patch.voiceEngine === current.voiceEngine || patch.speakerId) return merged;
  const { speakerId, speakerStyleId, speakerName } = getDefaults(patch.voiceEngine);
  return { ...merged, speakerId, speakerStyleId, speakerName };
}

const PROFILE_FIELDS = ['name', 'gender', 'age', 'job', 'hobbies', 'description'] as const;

/** What stands before each answer in the profile's line. */
export const PROFILE_LABELS: Record<LanguageCode, readonly string[]> = {
  ja: ['名前', '性別', '年齢', '仕事', '趣味', '自己紹介'],
  en: ['Name', 'Gender', 'Age', 'Job', 'Hobbies', 'About me'],
  fr: ['Nom', 'Genre', 'Âge', 'Travail', 'Loisirs', 'À propos de moi'],
  pt: ['Nome', 'Gênero', 'Idade', 'Trabalho', 'Hobbies', 'Sobre mim'],
  ar: ['الاسم', 'الجنس', 'العمر', 'الوظيفة', 'الهوايات', 'نبذة عني'],
  es: ['Nombre', 'Género', 'Edad', 'Trabajo', 'Pasatiempos', 'Sobre mí'],
  id: ['Nama', 'Jenis Kelamin', 'Usia', 'Pekerjaan', 'Hobi', 'Tentang saya'],
  vi: ['Tên', 'Giới tính', 'Tuổi', 'Nghề nghiệp', 'Sở thích', 'Giới thiệu'],
  de: ['Name', 'Geschlecht', 'Alter', 'Beruf', 'Hobbys', 'Über mich'],
  ko: ['이름', '성별', '나이', '직업', '취미', '자기소개'],
  zh: ['姓名', '性别', '年龄', '职业', '爱好', '自我介绍'],
  'zh-TW': ['姓名', '性別', '年齡', '職業', '愛好', '自我介紹'],
};

/** The profile in one line, as the AI is told of the user. */
export function formatProfileInstruction(language: LanguageCode, profile: UserProfile): string {
  const answers = normalizeProfileData({ ...profile, age: countedAge(profile) });
  const labels = PROFILE_LABELS[language] ?? PROFILE_LABELS.en;
  return PROFILE_FIELDS.map((field, index) => ({ label: labels[index], value: answers[field] }))
    .filter(({ value }) => typeof value === 'string' && value.trim())
    .map(({ label, value }) => `${label}:${value}`)
    .join(language === 'ja' ? '、' : ', ');
}
