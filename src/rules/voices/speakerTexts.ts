import type { VoiceEngine } from '@/constants/voiceEngines';
import type { Language } from '@/rules/shared/language';

import { extractShortFormId } from './speakerIdentity';
import type { SpeakerNode } from './speakerNode';

/** Under it the texts on a speaker of the engine stand. */
function speakerKeyOf(id: string, engine: VoiceEngine): string {
  if (engine === 'elevenlabs') return `speakers.elevenlabs.${id}`;
  return engine === 'veltris' ? `speakers.veltris.${extractShortFormId(id)}` : `speakers.${id}`;
}

/** The back end itself knows the names of the ElevenLabs speakers in all languages. */
function nameOf(id: string, node: SpeakerNode, { code, translate }: Language): string {
  const { engine = 'voicevox', name = id, localizedNames = {} } = node;
  if (engine !== 'elevenlabs') return translate(`${speakerKeyOf(id, engine)}.name`) ?? name;
  return localizedNames[code] || localizedNames[code.split('-')[0]!] || name;
}

function describe(id: string, { engine = 'voicevox', traits }: SpeakerNode, { translate }: Language): string {
  const personality = translate(`${speakerKeyOf(id, engine)}.personality`);
  if (personality || engine !== 'elevenlabs' || !Array.isArray(traits)) return personality ?? '';
  return traits.flatMap((trait) => translate(`speakers.elevenlabsTraits.${trait}`) ?? []).join(' · ');
}

/** What a built-in speaker is called and is like. */
export const tellOfSpeaker = (id: string, node: SpeakerNode, language: Language) => ({
  label: nameOf(id, node, language),
  description: describe(id, node, language),
});
