import type { VoiceEngine } from '@/constants/voiceEngines';
import i18n, { isTextKey, type TextKey } from '@/i18n';
import { extractShortFormId } from '@/rules/voices/speakerIdentity';
import { findStyleNameKey } from '@/rules/voices/styleNames';

/** A screen gives its own, so that it is drawn anew in another language. */
type Translate = (key: TextKey) => string;

const translate: Translate = (key) => i18n.t(key);

/** The text, where there is one for what the back end has named. */
export const translateKnown = (key: string, t = translate): string | undefined =>
  isTextKey(key) ? t(key) : undefined;

/** Under it the texts on a speaker of the engine stand. */
export function speakerKeyOf(id: string, engine: VoiceEngine): string {
  if (engine === 'elevenlabs') return `speakers.elevenlabs.${id}`;
  return engine === 'veltris' ? `speakers.veltris.${extractShortFormId(id)}` : `speakers.${id}`;
}

/** For VOICEVOX and VELTRIS; the back end itself knows the others' names in all languages. */
export const translateSpeakerName = (id: string, engine: VoiceEngine, name: string, t?: Translate): string =>
  translateKnown(`${speakerKeyOf(id, engine)}.name`, t) ?? name;

/** A name that has been translated already stays as it is. */
export function translateStyleName(name: string, type: string, t = translate): string {
  if (type === 'veltris') {
    return name === 'カスタム音声' || name === 'ノーマル' ? t('chat.veltris.defaultStyle') : name;
  }
  const key = findStyleNameKey(name);
  return key ? t(key) : name;
}
