import { resolveCharacterDisplay } from '@/rules/characters/avatars';
import type { CustomCharacter } from '@/rules/characters/customCharacter';
import { addSceneAvatar, MAX_SCENE_AVATARS } from '@/rules/characters/sceneAvatars';
import type { Speaker } from '@/rules/characters/speaker';

const baseSpeaker = {
  label: 'Zunda',
  description: 'A fairy',
  avatarUrl: 'z.png',
  avatarThumbnailUrl: 'z.s.png',
} as Speaker;
const customCharacter = { customName: 'Zuko', customAvatarUrl: 'mine.png' } as CustomCharacter;

test.each([
  ['the speaker', undefined, ['Zuko', 'A fairy', 'mine.png', 'mine.png']],
  [
    'the speaker’s own chat',
    { speakerId: 'zun', speakerName: 'Zunda', avatarImage: 'z.s.png?v=2' },
    ['Zuko', 'A fairy', 'mine.png', 'mine.png'],
  ],
  [
    'a character with that voice',
    { speakerName: 'Mia', customPersonality: 'A baker', avatarImage: 'mia.png' },
    ['Mia', 'A baker', 'mia.png', 'mia.png'],
  ],
])(
  'what the user has made of a speaker is shown where %s has nothing else',
  (_who, sessionSettings, expected) => {
    const shown = resolveCharacterDisplay({ baseSpeaker, customCharacter, sessionSettings });
    const { displayName, personality, avatarUrl, avatarThumbnailUrl } = shown;
    expect([displayName, personality, avatarUrl, avatarThumbnailUrl]).toEqual(expected);
  },
);

test('nothing known is shown as empty texts', () => {
  expect(resolveCharacterDisplay({})).toEqual({
    displayName: '',
    personality: '',
    avatarUrl: '',
    avatarThumbnailUrl: '',
  });
});

test('a scene picture is added once, and only while there is room', () => {
  const image = (generationId: number) => ({
    generationId: `${generationId}`,
    imageUrl: 'a.png',
    addedAt: 1,
  });
  const full = Array.from({ length: MAX_SCENE_AVATARS }, (_, index) => image(index));
  const almost = full.slice(1);
  expect(addSceneAvatar(full, image(0))).toEqual({ ok: false, reason: 'limit-reached' });
  expect(addSceneAvatar(almost, image(1))).toEqual({ ok: false, reason: 'duplicate' });
  expect(addSceneAvatar(almost, image(0))).toEqual({ ok: true, images: [...almost, image(0)] });
});
