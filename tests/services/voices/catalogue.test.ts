import { ready } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import { changeProfile } from '@/domain/profile/userProfile';
import { changeLanguage } from '@/i18n';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';
import type { AccountScope } from '@/services/account/accountScope';
import { getSpeakerById, getSpeakersByEngine } from '@/services/speakers/speakerCatalogue';
import { forgetSpeakers, getAllSpeakers } from '@/services/speakers/speakerNodes';
import { translateStyleName } from '@/services/voices/names';

import { signInAnew } from '../../helpers/account';
import { beOffline, putInTree } from '../../helpers/backEnd';

let account: AccountScope;
beforeEach(async () => {
  await ready();
  account = await signInAnew();
  forgetSpeakers();
});
afterEach(async () => {
  applyDebugLanguageOverride(null);
  await changeLanguage('en');
});

const idsOf = async (engine: 'elevenlabs' | 'voicevox') =>
  (await getSpeakersByEngine(account, engine)).map(({ id }) => id);

test('each device is offered those who speak its language first, and the Japanese voices only in Japan', async () => {
  expect((await idsOf('elevenlabs')).slice(0, 2)).toEqual(['elevenlabs-grace', 'elevenlabs-marcus']);
  expect(await idsOf('voicevox')).toEqual([]);
  applyDebugLanguageOverride('ja');
  expect((await idsOf('elevenlabs')).slice(0, 2)).toEqual(['elevenlabs-haruka', 'elevenlabs-soichiro']);
  expect((await idsOf('voicevox'))[0]).toBe('kyushu_sora');
});

test('names, styles and descriptions follow the language of the app', async () => {
  const find = async (id: string) => {
    const { label, description, styles } = (await getSpeakerById(id))!;
    return [label, description, styles.map(({ name }) => name).join()];
  };
  expect(await find('elevenlabs-haruka')).toEqual(['Haruka', 'Gentle · Soothing · Warm', 'Normal']);
  expect(await find('cosyvoice-v3-flash-013912')).toEqual(['Misaki', '', 'Custom Voice']);
  expect(await find('no7')).toEqual([
    'No.7',
    expect.stringContaining('Composed, efficient'),
    'Normal,Announcement,Storytime',
  ]);
  await changeLanguage('ja');
  expect((await find('elevenlabs-haruka'))[0]).toBe('遥');
  expect((await find('cosyvoice-v3-flash-013912'))[0]).toBe('美咲');
  expect([translateStyleName('ノーマル', 'talk'), translateStyleName('Mine', 'veltris')]).toEqual([
    'ノーマル',
    'Mine',
  ]);
});

test('only an adult is offered a sexy voice', async () => {
  const isOffered = async () =>
    (await getSpeakerById('kyushu_sora'))!.styles.some(
      ({ name }) => name === translateStyleName('セクシー', 'talk'),
    );
  expect(await isOffered()).toBe(false);
  await changeProfile(account, { age: '30s' });
  expect(await isOffered()).toBe(true);
  await changeProfile(account, { age: 'Teens' });
  expect(await isOffered()).toBe(false);
});

test('an id that is no key of the tree finds nobody, and reads no other place', async () => {
  for (const id of ['no7/styles', '', ' ', 'a.b', 'cosyvoice-v3.5-flash/x', '..']) {
    expect(await getSpeakerById(id)).toBeNull();
  }
});

test('a record that can’t be read leaves the others', async () => {
  await putInTree('speakers/broken', 'no record');
  await putInTree('speakers/older', { name: 'Older', styles: { 0: { id: 5, name: 'ロリ', type: 'talk' } } });
  const all = await getAllSpeakers();
  expect(all.find(({ id }) => id === 'older')).toMatchObject({
    engine: 'voicevox',
    label: 'Older',
    styles: [],
  });
  expect(all.length).toBeGreaterThan(100);
  await putInTree('speakers/broken', null);
  await putInTree('speakers/older', null);
});

test('voices are read once for all who ask, and again when a source had failed', async () => {
  const ask = jest.fn(beOffline);
  functionAreas.unshift({ http: { user_voice_clone_list: ask } });
  const [first, second] = await Promise.all([
    getSpeakersByEngine(account, 'veltris'),
    getSpeakersByEngine(account, 'veltris'),
  ]);
  expect(first).toBe(second);
  expect([first.length, ask.mock.calls.length]).toEqual([48, 1]);
  ask.mockImplementation((() => ({ status: 200, body: { success: true, data: { voices: [] } } })) as never);
  await getSpeakersByEngine(account, 'veltris');
  await getSpeakersByEngine(account, 'veltris');
  expect(ask).toHaveBeenCalledTimes(2);
});
