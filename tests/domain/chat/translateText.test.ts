import { functionAreas } from '@/backend/functions';
import { getTranslateTextUseCase } from '@/domain/chat/translateText';

import { signInAnew } from '../../helpers/account';
import { beOffline } from '../../helpers/backEnd';

const asked: string[] = [];
let answer = (text: string) => `<${text}>`;

beforeEach(() => {
  asked.length = 0;
  answer = (text) => `<${text}>`;
  functionAreas.unshift({
    callable: {
      onCallChatTranslate: async ({ text }: { text: string }) => {
        asked.push(text);
        return { text: answer(text) };
      },
    },
  } as never);
});

const translate = async () => {
  const account = await signInAnew();
  return (text: string, targetLanguage: 'en' | 'de' = 'en') =>
    getTranslateTextUseCase().execute(account, { text, targetLanguage });
};

test('a text is translated once for each language and account, and never taken for another', async () => {
  const first = await translate();
  // These two have the same short hash.
  expect(await Promise.all([first('Aa'), first('BB'), first('Aa'), first('Aa', 'de')])).toEqual([
    '<Aa>',
    '<BB>',
    '<Aa>',
    '<Aa>',
  ]);
  expect([await first('Aa'), await first(' \n'), asked]).toEqual(['<Aa>', '', ['Aa', 'BB', 'Aa']]);
  const second = await translate();
  await second('Aa');
  expect(asked).toHaveLength(4);
});

test('what failed, or came without a text, is asked for again', async () => {
  const run = await translate();
  answer = beOffline;
  await expect(run('Aa')).rejects.toThrow('offline');
  answer = () => '';
  expect(await run('Aa')).toBe('');
  answer = () => 'done';
  expect(await run('Aa')).toBe('done');
});
