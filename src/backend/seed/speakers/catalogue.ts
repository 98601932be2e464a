import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { en } from '@/i18n/en';
import { ELEVENLABS_SPEAKER_PREFIX } from '@/rules/voices/speakerIdentity';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import { spokenAddress } from '@/rules/voices/spokenAddress';

import { toneInTurn, type Tone } from '../../functions/voiceTone';
import { elevenlabs } from './elevenlabs';
import { samples, type Manner } from './samples';
import { veltris } from './veltris';
import { voicevox } from './voicevox';

const NORMAL = 'ノーマル';

const samplesOf = (manner: Manner, tone: Tone, gender: string) =>
  Object.fromEntries(
    SUPPORTED_LANGUAGES.map((language) => [
      language,
      spokenAddress({ ...tone, gender, language, text: samples[language][manner] }),
    ]),
  );

type Entry = [id: string, node: SpeakerNode];

/** Lists put those forward who come first here. */
const inTurn = <Voice>(
  voices: Record<string, Voice>,
  toEntry: (id: string, voice: Voice, turn: number) => Entry,
) =>
  Object.fromEntries(
    Object.entries(voices).map(([key, voice], turn, all) => {
      const [id, node] = toEntry(key, voice, turn);
      return [id, { ...node, priority: all.length - turn }];
    }),
  );

const japanese = inTurn(voicevox, (id, { name, gender, ageGroup, styles, sample }, turn) => {
  const tone = toneInTurn(turn, gender, ageGroup);
  return [
    id,
    {
      engine: 'voicevox',
      name,
      gender,
      ...(ageGroup && { ageGroup }),
      primaryLanguage: 'ja',
      styles: styles.map(([style, styleName]) => ({ id: style, name: styleName, type: 'talk' })),
      previewAudioUrls: { ja: spokenAddress({ ...tone, gender, language: 'ja', text: sample }) },
      ...tone,
    },
  ];
});

const realistic = inTurn(veltris, (id, [gender, ageGroup, manner], turn) => {
  const tone = toneInTurn(turn, gender, ageGroup);
  return [
    id,
    {
      engine: 'veltris',
      name: en.speakers.veltris[id as keyof typeof veltris].name,
      gender,
      ageGroup,
      primaryLanguage: 'multi',
      voice_id: id,
      target_model: 'cosyvoice-v3-flash',
      styles: [{ id: 0, name: NORMAL, type: 'veltris' }],
      previewAudioUrls: samplesOf(manner, tone, gender),
      ...tone,
    },
  ];
});

const worldwide = inTurn(elevenlabs, (key, { names, language, manner, ...voice }, turn) => {
  const id = ELEVENLABS_SPEAKER_PREFIX + key;
  const tone = toneInTurn(turn, voice.gender, voice.ageGroup);
  return [
    id,
    {
      engine: 'elevenlabs',
      ...voice,
      localizedNames: names,
      primaryLanguage: language,
      voice_id: id,
      previewAudioUrls: samplesOf(manner, tone, voice.gender),
      ...tone,
    },
  ];
});

export { samples };

/** By the place in the tree where the app looks for them. */
export const catalogue = {
  speakers: { ...japanese, ...realistic },
  elevenlabsSpeakers: worldwide,
};
