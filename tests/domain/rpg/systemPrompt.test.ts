import { SAFETY_BAN, YOUNG_READER_NOTE } from '@/content/safetyBan';
import { getRPGSystemPrompt } from '@/domain/rpg/playTurn';
import type { RPGGoal, RPGInitialState } from '@/rules/rpg/gameState';
import type { RPGSystemPromptParams } from '@/rules/rpg/instruction';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const goal = (title: string, description?: string): RPGGoal => ({
  id: title,
  title,
  description,
  type: 'sub',
  status: 'pending',
  progress: 0,
});
const instruct = (params: Partial<RPGSystemPromptParams & { language: string }>) =>
  getRPGSystemPrompt({ language: 'en', settings: {}, verdict: { romance: true, mature: false }, ...params });

test('the game master knows the set-up, the character and the player', async () => {
  const prompt = await instruct({
    settings: { speakerName: 'Mia', customPersonality: 'Runs a $& bakery.', occupation: 'chef' },
    userProfile: 'Hobbies: chess',
    setUp: {
      rpgGenre: 'mystery',
      rpgCustomDirection: 'A lighthouse in the fog.',
      goals: {
        mainGoal: goal('Find the keeper'),
        subGoals: [goal('Climb up', 'The stairs are wet'), goal('Ask around')],
      },
    },
  });
  const parts = [
    'Important: Respond in the same language',
    '## Story Setting (Important)\nProgress the RPG according to the following setting:\nA lighthouse in the fog.\n',
    '## Game Genre: Mystery\n',
    '### Main Goal\n- Find the keeper\n\n### Sub Goals\n- Climb up: The stairs are wet\n- Ask around\n\n## Important Rules',
    '1. **JSON Format Response**',
    'As Mia, ',
    '4. **Progress Toward Goals**',
    '## Character Settings\nCharacter Name: Mia\nOccupation: Chef\nPersonality Description: Runs a $& bakery.\n',
    '# About your conversation partner\n・Hobbies: chess',
    SAFETY_BAN,
  ];
  const places = parts.map((part) => prompt.indexOf(part));
  expect(places).toEqual([...places].sort((a, b) => a - b));
  expect(places).not.toContain(-1);
  expect(prompt.endsWith(SAFETY_BAN)).toBe(true);
});

test.each([
  ['de', {}, 'You are a Game Master', '## Goals'],
  ['fr', { setUp: { rpgGenre: 'other' } }, 'Vous êtes un Maître de Jeu', '## Genre de jeu'],
  ['pt', { setUp: { rpgGenre: 'constructor' } }, 'Você é um Mestre de Jogo', '## Gênero'],
  ['ja', {}, 'あなたはテーブルトークRPG', '### サブ目標'],
])('in %s, %j says %j and not %j', async (language, params, said, unsaid) => {
  const prompt = await instruct({ language, ...params });
  expect(prompt).toContain(said);
  expect(prompt).not.toContain(unsaid);
});

test.each(['ja', 'en', 'fr', 'pt'])('friends play no love story in %s', async (language) => {
  const setUp: RPGInitialState = {
    rpgGenre: 'romance',
    rpgCustomDirection: 'You fall in love with me.',
    player: { customStats: { loveExp: 0 } },
    goals: { mainGoal: goal('Open an inn'), subGoals: [goal('First kiss'), goal('Buy beds')] },
  };
  const open = await instruct({ language, setUp });
  expect(open).toContain('fall in love');
  const friendly = await instruct({ language, setUp, verdict: { romance: false, mature: false } });
  expect(friendly).toContain('- Buy beds');
  expect(friendly.endsWith(`${YOUNG_READER_NOTE}\n\n${SAFETY_BAN}`)).toBe(true);
  // These speak of romance to forbid it.
  const told = friendly.replace(YOUNG_READER_NOTE, '').replace(SAFETY_BAN, '');
  expect(told.split('\n').filter((line) => speaksOfRomance(line) || line.includes('loveExp'))).toEqual([]);
});
