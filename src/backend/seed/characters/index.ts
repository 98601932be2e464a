import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { describeCharacter } from '@/rules/safety/chatPolicy';
import { fingerprintOf } from '@/rules/shared/fingerprint';

import type { Seed } from '..';
import type { Person } from './people/person';

/** Nobody can sign in as the makers. */
const MAKERS = { userId: 'kovani-official', creatorNickname: 'KOVANI' };

interface Voice {
  speakerId: string;
  speakerStyleId: number;
}

/** The Japanese voices are those of the catalogue that only Japanese devices offer. */
const JAPANESE_VOICES: Voice[] = [
  { speakerId: 'no7', speakerStyleId: 29 },
  { speakerId: 'mochiko', speakerStyleId: 20 },
  { speakerId: 'kyushu_sora', speakerStyleId: 16 },
  { speakerId: 'aoyama_ryusei', speakerStyleId: 13 },
  { speakerId: 'gennno_takehiro', speakerStyleId: 11 },
  { speakerId: 'chibishiki_jii', speakerStyleId: 42 },
];

const WOMENS_VOICES = ['049123', '050707', '111477', '112886', '207425', '209400', '240870', '267138'];
const OLDER_WOMENS_VOICES = ['119484', '120087', '122049', '138873', '144194', '145738'];
const MENS_VOICES = ['267144', '267145', '267146', '267147', '267148', '267149', '267150'];

/** No two people of a language share a voice: lists of voices show one character for each. */
function voiceOf(person: Person, index: number, language: LanguageCode): Voice {
  if (language === 'ja') return JAPANESE_VOICES[index]!;
  const voices =
    person.gender === 'male'
      ? MENS_VOICES
      : person.ageGroup === 'senior'
        ? OLDER_WOMENS_VOICES
        : WOMENS_VOICES;
  const voice = voices[(SUPPORTED_LANGUAGES.indexOf(language) * 2 + index) % voices.length]!;
  return { speakerId: `cosyvoice-v3-flash-${voice}`, speakerStyleId: 0 };
}

function settingsOf(
  person: Person,
  index: number,
  language: LanguageCode,
  portraits: Record<string, number>,
) {
  const place = `${language}-${index + 1}`;
  return {
    characterId: `session_official_${place}`,
    ...voiceOf(person, index, language),
    voiceEngine: language === 'ja' ? 'voicevox' : 'veltris',
    speakerName: person.name,
    customPersonality: `${person.life}\n\n${person.manner}`,
    openingDialogue: person.opening,
    avatarImage: shippedPictureAddress(portraits[place]!),
    gender: person.gender,
    ageGroup: person.ageGroup,
    occupation: person.occupation,
    tags: person.tags,
    conversationMode: person.mode ?? 'real-conversation',
    speechCharacteristics: {
      dialect: 'standard',
      firstPerson: 'watashi',
      secondPerson: 'anata',
      sentenceEnding: 'standard',
      verbalTics: 'none',
      emotionalExpression: 'standard',
      speechLevel: 'neutral',
      characterTone: 'friendly',
      ...person.speech,
    },
    enableVoiceSynthesis: true,
    autoPlayAudio: true,
    aiModel: 'qwen',
    aiResponseLanguage: language,
    deviceLanguage: language,
    interests: [],
  };
}

/** The makers' own characters, the first that a new user meets. */
export const seed: Seed = async (server) => {
  const { towns, portraits } = await import('./people');
  const now = server.now();
  await server.change(({ documents }) => {
    SUPPORTED_LANGUAGES.forEach((language, town) =>
      towns[language].people.forEach((person, index) => {
        const settings = settingsOf(person, index, language, portraits);
        // Lists show the newest first, which is to be the order of the file.
        const createdAt = now - index * 1000 - town;
        // A later version of the seed keeps their likes.
        documents.merge(`sessionCharacters/${settings.characterId}`, {
          sessionId: settings.characterId,
          ...MAKERS,
          settings,
          isPublic: true,
          isOfficial: true,
          // Their makers know their ages.
          isAdult: true,
          judgedText: fingerprintOf(describeCharacter({ settings }, null)),
          characterOrigin: 'session-character',
          createdAt,
          updatedAt: createdAt,
        });
      }),
    );
  });
};
