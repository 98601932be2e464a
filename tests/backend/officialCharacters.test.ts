import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { look, ready, server } from '@/backend/engine/server';
import { judge } from '@/backend/functions/judgement';
import { seeds } from '@/backend/seed';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildHomeSections } from '@/rules/home/homeSections';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';
import { chatPolicy, textToJudge } from '@/rules/safety/chatPolicy';
import { readSpokenAddress } from '@/rules/voices/spokenAddress';

let officials: SessionCharacterDocument[];
beforeAll(async () => {
  await ready();
  const stored = look(({ documents }) => documents.list('sessionCharacters'));
  officials = stored.map(({ data }) => data as unknown as SessionCharacterDocument);
});

const speaking = (language: string) =>
  officials.filter(({ settings }) => settings.aiResponseLanguage === language);

test('all of them are adults by every sign, and known as such from the start', async () => {
  const user = { profileAge: '30s', safeFilterEnabled: true, ageConfirmed: true };
  expect(officials.filter((official) => !chatPolicy(official, null, user).romance)).toEqual([]);
  for (const official of officials) {
    const description = textToJudge(official, null);
    expect({ description, isAdult: await judge(description) }).toEqual({ description, isAdult: true });
  }
});

test.each(SUPPORTED_LANGUAGES)('%s has enough people to browse, and no two alike', (language) => {
  const people = speaking(language);
  expect(people.length).toBeGreaterThanOrEqual(['en', 'ja'].includes(language) ? 30 : 10);
  const count = (gender: string) => people.filter(({ settings }) => settings.gender === gender).length;
  expect(Math.min(count('female'), count('male'))).toBeGreaterThanOrEqual(people.length * 0.4);
  const pictures = people.map(({ sessionId }) => {
    const name = `${sessionId.replace('session_official_', '')}.webp`;
    return readFileSync(join(__dirname, '../../src/assets/characters', name), 'base64');
  });
  const unlike = [
    people.map(({ settings }) => settings.speakerName),
    people.map(({ settings }) => settings.speakerId),
    people.map(({ settings }) => settings.occupation),
    pictures,
  ].map((values) => new Set(values).size);
  expect(unlike).toEqual(unlike.map(() => people.length));
  for (const { settings, isOfficial, likeCount } of people) {
    expect({ isOfficial, likeCount }).toEqual({ isOfficial: true, likeCount: 0 });
    expect(settings.avatarImage).toBeTruthy();
    expect(settings.tags!.length).toBeGreaterThanOrEqual(3);
    expect(settings.openingDialogue!.length).toBeLessThanOrEqual(200);
    // What somebody does besides is not read out.
    expect(readSpokenAddress(settings.openingDialogueAudioUrl)!.text).toMatch(/^[^(（]+$/);
  }
});

test.each(SUPPORTED_LANGUAGES)('%s fills the rows of Home that need nobody’s use', (language) => {
  const items = speaking(language).map(({ sessionId, settings, createdAt }) => ({
    ...settings,
    id: sessionId,
    engine: settings.voiceEngine,
    isPublicCharacter: true,
    creatorUserId: 'kovani-official',
    createdAt,
  }));
  const rows = buildHomeSections({
    items: items as unknown as HomeChatItem[],
    allSpeakerStats: [],
    speakerLikeCounts: new Map(),
    language,
    dailySeed: 20270101,
    showsAdultTags: false,
  }).map(({ sectionType }) => sectionType);
  const everywhere = ['liked-all', 'rpg-mode', 'japanese-learning-mode', 'latest-public-characters', 'tag'];
  const japanese = ['voicevox-ranking', 'voicevox-female', 'voicevox-male', 'voicevox-other'];
  expect(rows).toEqual(
    expect.arrayContaining([...everywhere, 'veltris-ranking', ...(language === 'ja' ? japanese : [])]),
  );
});

test('whoever leads an adventure has one to begin', () => {
  const leaders = officials.filter(({ settings }) => settings.conversationMode === 'rpg');
  for (const { settings } of leaders) {
    const game = mergeRPGInitialState(settings.rpgInitialState!);
    expect(Object.values(game.player.customStats)).toEqual([16, 13, 10]);
    expect(settings.rpgInitialState).toMatchObject({ choices: [expect.any(String), expect.any(String)] });
    expect(game).toMatchObject({ items: [{}, {}, { type: 'key' }], goals: { mainGoal: { type: 'main' } } });
  }
});

test('a later version of the seed keeps the likes that they have', async () => {
  const path = `sessionCharacters/${officials[0]!.sessionId}`;
  const liked = () => look(({ documents }) => documents.get(path)?.likeCount);
  server.change(({ documents }) => documents.merge(path, { likeCount: 3 }));
  await seeds.characters!.load().seed(server);
  expect(liked()).toBe(3);
});

test('the lists of public characters show them', () => {
  const shown = look(({ documents }) => documents.list('publicSessionCharacters'));
  expect(shown).toHaveLength(officials.length);
});
