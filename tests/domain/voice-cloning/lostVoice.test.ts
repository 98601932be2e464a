import { getDeleteVoiceCloneUseCase } from '@/domain/voice-cloning/deleteVoiceClone';
import { getReplaceLostVoiceUseCase } from '@/domain/voice-cloning/replaceLostVoice';
import * as firestore from '@/platform/firebase/firestore';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../../helpers/account';
import { put, stored, storedInTree } from '../../helpers/backEnd';

const VOICE = 'cosyvoice-v3.5-flash-000001-a';
const DAY = 24 * 60 * 60 * 1000;

let account: AccountScope;
let id = '';
let clones = 0;
const place = () => `userVoiceClones/clone${clones}`;

beforeEach(async () => {
  account = await signInAnew();
  id = `session_lost${++clones}`;
  const clone = { userId: account.userId, cosyVoiceId: VOICE + clones, name: 'Mine', status: 'OK' };
  const times = { createdAt: new Date(), expiresAt: new Date(Date.now() + DAY) };
  await put(place(), { ...clone, ...times, gender: 'male', isPublic: false });
  await characterRepository.create(account, id, {
    speakerName: 'Otto',
    speakerId: VOICE + clones,
    voiceEngine: 'veltris',
    gender: 'male',
  });
});

const replace = async () =>
  getReplaceLostVoiceUseCase().execute(account, (await characterRepository.read(account, id))!);
const speakerId = () => stored(`sessionCharacters/${id}`).settings.speakerId as string;

test('a character keeps its cloned voice as long as there is one, and then gets another of its gender', async () => {
  expect(await replace()).toBe(false);
  await put(place(), { expiresAt: new Date(Date.now() - 1) });
  expect(await replace()).toBe(true);
  expect(storedInTree(`speakers/${speakerId()}`)).toMatchObject({ engine: 'veltris', gender: 'male' });
  // Which it keeps.
  expect(await replace()).toBe(false);
});

test('a voice that can’t be looked for isn’t lost', async () => {
  const character = (await characterRepository.read(account, id))!;
  const offline = jest.spyOn(firestore, 'getDocs').mockRejectedValue(new Error('offline'));
  await expect(getReplaceLostVoiceUseCase().execute(account, character)).rejects.toThrow('offline');
  offline.mockRestore();
  expect(speakerId()).toBe(VOICE + clones);
});

test('whoever deletes a voice is told who speaks with it, and they get another one', async () => {
  const voice = { id: `clone${clones}`, cosyVoiceId: VOICE + clones } as UserVoiceClone;
  const deletion = getDeleteVoiceCloneUseCase();
  expect(await deletion.findNames(account, voice)).toEqual(['Otto']);
  await deletion.execute(account, voice);
  expect(speakerId()).not.toBe(VOICE + clones);
});
