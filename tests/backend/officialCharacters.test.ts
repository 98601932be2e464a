import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { ready, server } from '@/backend/engine/server';
import { judge } from '@/backend/functions/judgement';
import { seeds } from '@/backend/seed';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import { chatPolicy, describeCharacter } from '@/rules/safety/chatPolicy';

let officials: SessionCharacterDocument[];
beforeAll(async () => {
  await ready();
  const stored = server.read(({ documents }) => documents.list('sessionCharacters'));
  officials = stored.map(({ data }) => data as unknown as SessionCharacterDocument);
});

const speaking = (language: string) =>
  officials.filter(({ settings }) => settings.aiResponseLanguage === language);

test('all of them are adults by every sign, and known as such from the start', async () => {
  const user = { profileAge: '30s', safeFilterEnabled: true, ageConfirmed: true };
  expect(officials.filter((official) => !chatPolicy(official, null, user).romance)).toEqual([]);
  for (const official of officials) {
    const description = describeCharacter(official, null);
    expect({ description, isAdult: await judge(description) }).toEqual({ description, isAdult: true });
  }
});

test.each(SUPPORTED_LANGUAGES)('%s has women and men who differ in name, voice and picture', (language) => {
  const people = speaking(language);
  const count = (gender: string) => people.filter(({ settings }) => settings.gender === gender).length;
  expect([count('female'), count('male')]).toEqual([3, 3]);
  const pictures = people.map(({ sessionId }) => `${sessionId.replace('session_official_', '')}.webp`);
  const unlike = [
    people.map(({ settings }) => settings.speakerName),
    people.map(({ settings }) => settings.speakerId),
    pictures.filter((name) => existsSync(join(__dirname, '../../src/assets/characters', name))),
  ].map((values) => new Set(values).size);
  expect(unlike).toEqual([6, 6, 6]);
  for (const { settings, isOfficial } of people) {
    expect(isOfficial).toBe(true);
    expect(settings.avatarImage).toBeTruthy();
    expect(settings.tags!.length).toBeGreaterThanOrEqual(3);
    expect(settings.openingDialogue!.length).toBeLessThanOrEqual(200);
  }
});

test('a later version of the seed keeps the likes that they have', async () => {
  const path = `sessionCharacters/${officials[0]!.sessionId}`;
  const liked = () => server.read(({ documents }) => documents.get(path)?.likeCount);
  server.change(({ documents }) => documents.merge(path, { likeCount: 3 }));
  await seeds.characters!.load().seed(server, 1);
  expect(liked()).toBe(3);
});

test('the lists of public characters show them', async () => {
  await new Promise((done) => setTimeout(done));
  const shown = server.read(({ documents }) => documents.list('publicSessionCharacters'));
  expect(shown).toHaveLength(officials.length);
});
