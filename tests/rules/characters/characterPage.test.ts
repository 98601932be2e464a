import { getCharacterPageParts, resolveCharacterStyleId } from '@/rules/characters/characterPage';
import {
  readSessionCharacter,
  type SessionCharacterDocument,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';

const character = (settings: SessionSettings, more: Partial<SessionCharacterDocument>) =>
  readSessionCharacter(
    'session_1',
    { userId: 'ann', isPublic: false, settings, ...more } as SessionCharacterDocument,
    'ann',
  );

const mia: SessionSettings = { speakerId: 'zun', customPersonality: 'A baker' };
const others = { userId: 'bob', isPublic: true };
const own = ['voice', 'history', 'delete', 'report'];

test.each([
  ['a speaker', null, 'information intimacy', 'customize', []],
  [
    'the chat with a speaker, who was given a personality',
    character({ ...mia, conversationMode: 'real-conversation' }, { isSpeakerDefault: true }),
    'information intimacy',
    'customize',
    own,
  ],
  ['one’s own character', character(mia, {}), 'information', 'session-settings', own],
  [
    'one’s own public adventure',
    character({ ...mia, conversationMode: 'rpg' }, { isPublic: true }),
    'information rpg',
    'session-settings',
    [...own, 'stop'],
  ],
  [
    'somebody else’s character',
    character(mia, others),
    'information',
    null,
    ['copy', 'voice', 'report', 'block'],
  ],
  [
    'somebody else’s chat with a speaker',
    character({ speakerId: 'zun' }, { ...others, isSpeakerDefault: true }),
    'information',
    null,
    ['copy', 'voice', 'report', 'block'],
  ],
  [
    'an official character, whose maker nobody can block',
    character(mia, { ...others, isOfficial: true }),
    'information',
    null,
    ['copy', 'voice', 'report'],
  ],
])('the page of %s', (_who, shown, tabs, editor, offered) => {
  const partsFor = (isAdmin: boolean) => {
    const parts = getCharacterPageParts({ character: shown, userId: 'ann', isAdmin });
    const actions = {
      copy: parts.canCopy,
      voice: parts.canSwitchVoice,
      history: parts.canDeleteHistory,
      delete: parts.canDelete,
      report: parts.canReport,
      block: parts.canBlockCreator,
      stop: parts.canStopSharing,
      moderate: parts.canModerate,
    };
    const named = Object.keys(actions).filter((action) => actions[action as keyof typeof actions]);
    return { tabs: parts.tabs.join(' '), editor: parts.editor, offered: named };
  };
  expect(partsFor(false)).toEqual({ tabs, editor, offered });
  // Administrators moderate others, not themselves.
  const isOthers = shown?.publicInfo.creatorUserId === 'bob';
  expect(partsFor(true).offered).toEqual([...offered, ...(isOthers ? ['moderate'] : [])]);
});

test.each<[string, SessionSettings | undefined, number | undefined]>([
  ['the stored one', { speakerId: 'zun', speakerStyleId: '5' }, 5],
  ['the first where the speaker has no such style', { speakerId: 'zun', speakerStyleId: 8 }, 3],
  ['the first where another speaker had it', { speakerId: 'metan', speakerStyleId: 5 }, 3],
  ['the first before the first chat', undefined, 3],
])('a speaker talks in %s', (_style, settings, expected) => {
  const speaker = { id: 'zun', styles: [{ id: 3 }, { id: 5 }] } as Speaker;
  expect(resolveCharacterStyleId(speaker, settings)).toBe(expected);
});
