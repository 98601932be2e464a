import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { parseMessageWithPsychologicalDescriptions } from '@/rules/chat/replySegments';
import { toLatin } from '@/rules/learning/latin';
import { textToJudge } from '@/rules/safety/chatPolicy';
import { fingerprintOf } from '@/rules/shared/fingerprint';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import { spokenAddress } from '@/rules/voices/spokenAddress';

import type { Seed } from '..';
import { copyForAll } from '../../functions/publicCopy';
import type { Guide, Person } from './people/person';
import { packItems, setGoals } from './quest';

/** Nobody can sign in as the makers. */
const MAKERS = { userId: 'kovani-official', creatorNickname: 'KOVANI' };

type Voice = Required<Pick<SpeakerNode, 'engine' | 'pitch' | 'pace'>> & Pick<SpeakerNode, 'styles'>;

/** The first is what the player does best. */
const SKILLS = [16, 13, 10];

/** What the chats of some have beside the talk. */
export function modeOf(person: Person | Guide) {
  if (person.mode === 'japanese-learning') {
    const { opening, openingMeans, answer } = person;
    const openingLesson = { reading: toLatin(opening), hintText: openingMeans, nextPrompt: answer };
    return { japaneseLearningLevel: 'hiragana-only', openingLesson };
  }
  if (person.mode !== 'rpg') return {};
  const { genre, stats, quest, choices, lines } = person;
  return {
    rpgInitialState: {
      rpgGenre: genre,
      player: { customStats: Object.fromEntries(stats.map((stat, index) => [stat, SKILLS[index]!])) },
      items: packItems(quest.items),
      location: quest.place,
      ahead: quest.ahead,
      goals: setGoals(quest.goals),
      choices,
      lines,
    },
  };
}

function settingsOf(
  person: Person | Guide,
  characterId: string,
  language: LanguageCode,
  portrait: number,
  { engine, styles, pitch, pace }: Voice,
) {
  const conversationMode = person.mode ?? 'real-conversation';
  const { voiceText } = parseMessageWithPsychologicalDescriptions(person.opening);
  const spoken = conversationMode === 'japanese-learning' ? 'ja' : language;
  return {
    characterId,
    speakerId: person.voice,
    // Some have one way to speak alone.
    speakerStyleId: styles?.[0]?.id ?? 0,
    voiceEngine: engine,
    speakerName: person.name,
    customPersonality: `${person.life}\n\n${person.manner}`,
    openingDialogue: person.opening,
    openingDialogueAudioUrl: spokenAddress({
      language: spoken,
      pitch,
      pace,
      gender: person.gender,
      text: voiceText,
    }),
    avatarImage: shippedPictureAddress(portrait),
    gender: person.gender,
    ageGroup: person.ageGroup,
    occupation: person.occupation,
    tags: person.tags,
    conversationMode,
    ...modeOf(person),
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
  const [{ towns, portraits }, { catalogue }] = await Promise.all([
    import('./people'),
    import('../speakers/catalogue'),
  ]);
  const voices = { ...catalogue.speakers, ...catalogue.elevenlabsSpeakers } as Record<string, Voice>;
  const now = server.now();
  await server.change(({ documents }) => {
    // A later version of the seed keeps their likes.
    const known = new Map(documents.list('sessionCharacters').map(({ id, data }) => [id, data.likeCount]));
    SUPPORTED_LANGUAGES.forEach((language, town) => {
      const { people, guides } = towns[language];
      const everybody = [
        ...people.map((person, index) => [`${language}-${index + 1}`, person] as const),
        ...guides.map((guide, index) => [`${language}-guide-${index + 1}`, guide] as const),
      ];
      everybody.forEach(([place, person], index) => {
        const sessionId = `session_official_${place}`;
        const settings = settingsOf(person, sessionId, language, portraits[place]!, voices[person.voice]!);
        // Lists show the newest first, which is to be the order of the file.
        const createdAt = now - index * 1000 - town;
        const character = {
          sessionId,
          ...MAKERS,
          settings,
          isPublic: true,
          isOfficial: true,
          // Their makers know their ages.
          isAdult: true,
          judgedText: fingerprintOf(textToJudge({ settings }, null)),
          characterOrigin: 'session-character',
          createdAt,
          updatedAt: createdAt,
          likeCount: known.get(sessionId) ?? 0,
        };
        documents.set(`sessionCharacters/${sessionId}`, character);
        // It would follow by itself, one by one, while the first screen waits for the lists.
        documents.set(`publicSessionCharacters/${sessionId}`, copyForAll(sessionId, character, true));
      });
    });
  });
};
