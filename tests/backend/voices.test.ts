import { look, ready } from '@/backend/engine/server';
import { elevenlabs } from '@/backend/seed/speakers/elevenlabs';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { isAdultAgeGroup } from '@/rules/safety/contentPolicy';
import type { VoiceFunctions } from '@/rules/voices/functions';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import { readSpokenAddress } from '@/rules/voices/spokenAddress';
import { findStyleNameKey } from '@/rules/voices/styleNames';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { signInAnew } from '../helpers/account';
import { put, settle, stored, storedInTree } from '../helpers/backEnd';
import { callChat, pay } from '../helpers/chatCalls';

let mockLanguages = ['en-US', 'ja-JP'];
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => mockLanguages.map((language) => ({ language, identifier: language })),
}));

type Request = Parameters<VoiceFunctions['onCallChatGenerateVoiceUnified']>[0];

async function hear(request: Partial<Request>) {
  const answer = await callFunction(account, 'onCallChatGenerateVoiceUnified', {
    text: 'Good morning.',
    speakerId: 'default',
    speakerStyleId: 0,
    voiceEngine: 'voicevox',
    aiResponseLanguage: 'en',
    ...(!('paymentId' in request) && { paymentId: await pay(8) }),
    ...request,
  });
  return readSpokenAddress(answer.audioContent)!;
}

let speakers: [string, SpeakerNode][];
let account: AccountScope;
beforeAll(async () => {
  await ready();
  speakers = ['speakers', 'elevenlabsSpeakers'].flatMap((list) => Object.entries(storedInTree(list)));
});
beforeEach(async () => {
  mockLanguages = ['en-US', 'ja-JP'];
  account = await signInAnew({ points: 100 });
});

const writeCharacter = (id: string, settings: object) =>
  put(`sessionCharacters/${id}`, { userId: account.userId, settings: { speakerName: 'Ann', ...settings } });

describe('the speakers of a first start', () => {
  test('the official characters speak with them, and are as grown up', () => {
    const known = new Map(speakers);
    const officials = look(({ documents }) =>
      documents.list('sessionCharacters', { isOfficial: true }).map(({ data }) => data.settings as any),
    );
    expect(officials).not.toHaveLength(0);
    for (const settings of officials) {
      const speaker = known.get(settings.speakerId);
      // Those who have one way to speak don't name it.
      const styles = Object.values(speaker?.styles ?? [{ id: 0 }]).map(({ id }) => id);
      expect({ ...settings, styles }).toMatchObject({
        voiceEngine: speaker?.engine,
        // Every voice of the catalogue that is known to be a grown person's is a woman's or a man's.
        gender: settings.gender === 'other' ? 'other' : speaker?.gender,
        styles: expect.arrayContaining([settings.speakerStyleId]),
      });
      expect(isAdultAgeGroup(speaker?.ageGroup)).toBe(true);
    }
  });

  test('every language has a woman and a man of its own', () => {
    const voices = Object.values(elevenlabs).map(({ language, gender }) => `${language} ${gender}`);
    const wanted = SUPPORTED_LANGUAGES.flatMap((language) => [`${language} female`, `${language} male`]);
    expect(voices.sort()).toEqual(wanted.sort());
  });

  test('each can be heard, and no two of an engine sound alike', () => {
    const tones = speakers.map(
      ([, { engine, gender, pitch, pace }]) => `${engine} ${gender} ${pitch} ${pace}`,
    );
    expect(new Set(tones).size).toBe(speakers.length);
    for (const [id, { engine, previewAudioUrls, styles, name }] of speakers) {
      const languages = engine === 'voicevox' ? ['ja'] : SUPPORTED_LANGUAGES;
      expect({ id, heard: Object.keys(previewAudioUrls!).sort() }).toEqual({
        id,
        heard: [...languages].sort(),
      });
      for (const [language, address] of Object.entries(previewAudioUrls!)) {
        expect(readSpokenAddress(address)).toMatchObject({ language, text: expect.any(String) });
      }
      expect(name).toBeTruthy();
      const unnamed = Object.values(styles ?? {}).filter((style) => !findStyleNameKey(style.name));
      expect({ id, unnamed }).toEqual({ id, unnamed: [] });
    }
  });
});

describe('a reply is spoken', () => {
  test('in its language, and each speaker and style in a tone of their own', async () => {
    const plain = await hear({ speakerId: 'kyushu_sora', speakerStyleId: 16, aiResponseLanguage: 'ja' });
    expect(plain).toMatchObject({ text: 'Good morning.', language: 'ja' });
    const whisper = await hear({ speakerId: 'kyushu_sora', speakerStyleId: 19 });
    const other = await hear({ speakerId: 'no7', speakerStyleId: 29 });
    expect(whisper.language).toBe('en');
    expect(whisper.pace).toBeLessThan(plain.pace);
    expect(other.pitch).not.toBe(plain.pitch);
    // A style that it doesn't have is the normal one.
    expect(await hear({ speakerId: 'kyushu_sora', speakerStyleId: 45, aiResponseLanguage: 'ja' })).toEqual(
      plain,
    );
  });

  test('a device without a voice for the language says so, instead of being silent', async () => {
    await expect(hear({ aiResponseLanguage: 'vi' })).rejects.toMatchObject({ message: 'NO_VOICE' });
  });

  test.each([
    ['no text', { text: ' ' }, 'BAD_TEXT'],
    ['too long a text', { text: 'a'.repeat(1001) }, 'BAD_TEXT'],
    ['no name', { speakerId: 7 as never }, 'BAD_SPEAKER'],
    ['an unknown clone', { speakerId: 'cosyvoice-v3-flash-1/../x' }, 'VOICE_NOT_FOUND'],
  ])('%s is refused', async (_what, request, message) => {
    await expect(hear(request)).rejects.toMatchObject({ message });
  });

  test('what only adults say to each other is said by adults to adults', async () => {
    await writeCharacter('session_ann', { ageGroup: 'adult' });
    await writeCharacter('session_friend', { customPersonality: 'She is 15 years old.', ageGroup: 'adult' });
    const tender = { text: 'I love you. Kiss me.', speakerId: 'kyushu_sora', sessionId: 'session_ann' };
    const refused = { message: 'VOICE_REFUSED' };
    await expect(hear(tender)).rejects.toMatchObject(refused);
    await put(`users/${account.userId}`, { age: '30s' });
    expect(await hear(tender)).toBeTruthy();
    // The voice is a grown person's, whoever speaks with it.
    await expect(hear({ ...tender, sessionId: 'session_friend' })).rejects.toMatchObject(refused);
    await expect(hear({ ...tender, sessionId: undefined })).rejects.toMatchObject(refused);
    // Nobody knows how old this one is.
    await expect(hear({ ...tender, speakerId: 'zundamon' })).rejects.toMatchObject(refused);
    await put(`users/${account.userId}`, { age: 'Teens' });
    await expect(hear(tender)).rejects.toMatchObject(refused);
    expect(await hear({ speakerId: 'zundamon' })).toBeTruthy();
  });

  test('a sexy voice is heard by adults alone', async () => {
    const speak = (speakerStyleId: number) => hear({ speakerId: 'kyushu_sora', speakerStyleId });
    expect(await speak(17)).toEqual(await speak(16));
    await put(`users/${account.userId}`, { age: '30s' });
    expect(await speak(17)).not.toEqual(await speak(16));
  });

  test("another's cloned voice is heard when it is public or a public character's, and stays friendly", async () => {
    const speakerId = 'cosyvoice-v3.5-flash-000001-a';
    const clone = { userId: 'bob', cosyVoiceId: speakerId, status: 'OK', gender: 'male', isPublic: false };
    await put('userVoiceClones/a', { ...clone, expiresAt: new Date(Date.now() + 60_000) });
    await expect(hear({ speakerId })).rejects.toMatchObject({ message: 'VOICE_NOT_FOUND' });

    await put('publicSessionCharacters/session_bob', { userId: 'bob', settings: { speakerId } });
    expect((await hear({ speakerId })).pitch).toBeLessThan(1);
    await put('publicSessionCharacters/session_bob', { settings: { speakerId: 'no7' } });
    await put('userVoiceClones/a', { isPublic: true });
    expect(await hear({ speakerId })).toBeTruthy();

    await put(`users/${account.userId}`, { age: '30s' });
    await writeCharacter('session_clone', { ageGroup: 'adult' });
    const tender = hear({ speakerId, text: 'I love you. Kiss me.', sessionId: 'session_clone' });
    await expect(tender).rejects.toMatchObject({ message: 'VOICE_REFUSED' });
    // A minor lends their voice to nobody.
    await put('users/bob', { age: 'Teens' });
    await expect(hear({ speakerId })).rejects.toMatchObject({ message: 'VOICE_NOT_FOUND' });
    await put('userVoiceClones/a', { expiresAt: new Date(Date.now() - 1) });
    await expect(hear({ speakerId })).rejects.toMatchObject({ message: 'VOICE_NOT_FOUND' });
  });
});

test('a character whose cloned voice has ended is not silent', async () => {
  const speakerId = 'cosyvoice-v3.5-flash-000002-gone';
  await writeCharacter('session_otto', { speakerId });
  expect((await hear({ speakerId, gender: 'male', sessionId: 'session_otto' })).pitch).toBeLessThan(1);
  await expect(hear({ speakerId })).rejects.toMatchObject({ message: 'VOICE_NOT_FOUND' });
});

describe('a voice is paid for before it is made', () => {
  const unpaid = { message: 'NOT_PAID' };
  const takeBack = (paymentId: string) =>
    callFunction(account, 'onCallAddPoints', { amount: 8, reason: 'refund', paymentId });

  test('once for the three messages of a reply, and what was heard is not taken back', async () => {
    await expect(hear({ paymentId: undefined })).rejects.toMatchObject(unpaid);
    const paymentId = await pay(8);
    // What never came can be taken back.
    mockLanguages = [];
    await expect(hear({ paymentId })).rejects.toMatchObject({ message: 'NO_VOICE' });
    expect(await takeBack(paymentId)).toEqual({ newPoints: 100 });
    await expect(hear({ paymentId })).rejects.toMatchObject(unpaid);

    mockLanguages = ['en-US'];
    const { voicePaymentId } = await callChat('onCallChatSendComplete', {
      prompt: 'Hi',
      enableVoiceSynthesis: true,
    });
    const say = (text: string) => hear({ text, paymentId: voicePaymentId });
    const voices = await Promise.allSettled(['One', 'Two', 'Three', 'Four'].map(say));
    expect(voices.filter(({ status }) => status === 'fulfilled')).toHaveLength(3);
    // One that got lost on its way is there still.
    expect(await say('Two')).toMatchObject({ text: 'Two' });
    await expect(takeBack(voicePaymentId!)).rejects.toMatchObject({ message: 'NOTHING_TO_REFUND' });
  });

  test('but for those of a trial, which has no more of them than replies', async () => {
    const trial = { sessionId: 'session_trial', paymentId: undefined };
    await writeCharacter(trial.sessionId, { tags: ['trial_onboarding'] });
    await expect(hear(trial)).rejects.toMatchObject(unpaid);
    await callChat('onCallChatSendComplete', { prompt: 'Hi', sessionId: trial.sessionId, isTrial: true });
    for (let part = 1; part <= 3; part++) expect(await hear(trial)).toBeTruthy();
    await expect(hear(trial)).rejects.toMatchObject(unpaid);
  });
});

test("a speaker's own chat makes nobody older than the speaker is known to be", async () => {
  const judged = async (speakerId: string) => {
    const place = `sessionCharacters/session_${speakerId}`;
    const settings = { speakerId, ageGroup: 'adult', speakerName: 'Friend' };
    await put(place, { userId: account.userId, isPublic: false, isSpeakerDefault: true, settings });
    await settle();
    return stored(place).isAdult;
  };
  expect([await judged('no7'), await judged('zundamon'), await judged('nobody')]).toEqual([
    true,
    false,
    false,
  ]);
});
