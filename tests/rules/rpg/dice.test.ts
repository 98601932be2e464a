import { loadTexts } from '@/i18n';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { readRollLine } from '@/rules/rpg/dice';

test.each(SUPPORTED_LANGUAGES)(
  'what the dice say in %s is told from what the player says',
  async (language) => {
    const t = await loadTexts(language);
    const roll = { label: 'Door', stat: 'A', roll: 2, modifier: '+3', total: 5, difficulty: 8, outcome: '–' };
    expect(readRollLine(t('rpg.dice.message', roll))).toMatch(/^Door/);
  },
);

test.each(['[sighs] I take the d20 and leave', 'How are you?', '[Check] the door → it is shut'])(
  'the player says %j',
  (text) => expect(readRollLine(text)).toBeUndefined(),
);
