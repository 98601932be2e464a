import { loadBook } from '@/backend/ai/companion';
import { sayOf } from '@/backend/ai/companion/lines';
import { asksSomething } from '@/backend/ai/companion/memory';
import { sayGoodbye } from '@/backend/ai/companion/parting';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';

test.each(SUPPORTED_LANGUAGES)(
  'a first talk ends with goodbye, and without a question (%s)',
  async (language) => {
    for (const polite of [true, false]) {
      const { answers } = await loadBook(language, polite);
      const line = answers.cooking.find((each) => asksSomething(sayOf(each)))!;
      const end = await sayGoodbye(sayOf(line), { language, polite, userName: 'Ann' });
      expect(end).toMatch(/Ann/);
      expect(end).not.toMatch(/[{}?？؟]/);
      expect(await sayGoodbye('', { language, polite, userName: '' })).not.toMatch(/[{}]/);
      // Whoever says it twice can't leave.
      const bye = sayOf(answers.bye[0]!);
      expect(await sayGoodbye(bye, { language, polite, userName: 'Ann' })).toBe(bye);
    }
  },
);
