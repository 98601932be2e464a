/*
 * Checks how convertSettingsToSpeaker turns stored settings into the speaker that is shown. Each
 * row gives settings and the voice expected of them, and shown adds what is alike in every row
 * because no settings here have a name, picture or gender.
 */
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { convertSettingsToSpeaker } from '@/services/characters/sessionSpeaker';

const shown = {
  id: 'session_1',
  label: 'Unknown',
  description: '',
  image: { uri: '' },
  avatarUrl: null,
  avatarThumbnailUrl: null,
  gender: undefined,
};
const normal = { id: 3, name: 'ノーマル', type: 'talk' };
const custom = { id: 0, name: 'Custom Voice', type: 'veltris' };

// Style 0 without a speaker becomes 3, and the text '7' becomes the number 7. The target model is
// the front part of the voice id, so 'mine', which names none, gets cosyvoice-v3-flash.
test.each<[string, SessionSettings, object]>([
  [
    'a plain voice',
    { speakerStyleId: 0 },
    { engine: 'voicevox', speakerUuid: '', styles: [normal], value: 3 },
  ],
  [
    'a voice that has no form of its own',
    { voiceEngine: 'elevenlabs', speakerId: 'elevenlabs-a', speakerStyleId: '7' },
    { engine: 'voicevox', speakerUuid: '', styles: [{ ...normal, id: 7 }], value: 7 },
  ],
  [
    'a custom voice',
    { voiceEngine: 'veltris', speakerId: 'cosyvoice-v3.5-flash-003407' },
    {
      engine: 'veltris',
      voiceId: 'cosyvoice-v3.5-flash-003407',
      targetModel: 'cosyvoice-v3.5-flash',
      styles: [custom],
    },
  ],
  [
    'a custom voice of an unknown model',
    { voiceEngine: 'veltris', speakerId: 'mine' },
    { engine: 'veltris', voiceId: 'mine', targetModel: 'cosyvoice-v3-flash', styles: [custom] },
  ],
])('a character with %s is shown as a speaker', (_case, settings, voice) => {
  expect(convertSettingsToSpeaker('session_1', settings)).toEqual({ ...shown, ...voice });
});
