import { normalizeStyleId } from '@/rules/chat/sessionSettings';
import { getMergedSettings } from '@/services/chat/mergedSettings';

test('a session takes from the defaults what it has not stored, and nothing else', () => {
  const settings = {
    speakerStyleId: '3',
    speakerName: '',
    gender: null as never,
    voiceEngine: 'elevenlabs' as const,
    ageGroup: 'adult',
    userProfile: 'private',
    isAdult: true,
  };
  const merged = getMergedSettings({ settings, isAdult: false });
  expect(merged).toMatchObject({
    speakerId: '',
    speakerStyleId: 3,
    speakerName: '',
    gender: 'female',
    conversationMode: 'real-conversation',
    openingDialogue: null,
    ageGroup: 'adult',
    isAdult: false,
  });
  expect(merged).not.toHaveProperty('userProfile');
  expect(merged.settingsSource.fromSession).toEqual([
    'speakerName',
    'gender',
    'ageGroup',
    'speakerStyleId',
    'voiceEngine',
  ]);
  expect(getMergedSettings(null)).toMatchObject({ isAdult: false, settingsSource: { fromSession: [] } });
});

test.each([
  ['12abc', 12],
  [' 7', 7],
  ['3.9', 3],
  ['', undefined],
  [null, undefined],
  [undefined, undefined],
  [5, 5],
])('the style %j is %j', (stored, styleId) => expect(normalizeStyleId(stored)).toBe(styleId));
