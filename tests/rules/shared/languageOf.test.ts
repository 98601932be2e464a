import { languageOf } from '@/rules/shared/languageOf';

test.each([
  ['Es regnet', undefined, undefined],
  ['Es schneit', 'de', 'de'],
  ['un momento, el gato duerme', 'de', 'de'],
  ['Vamos a la playa con los niños y el perro', 'de', 'es'],
  ['我們在咖啡廳', 'en', 'zh-TW'],
  ['Nós dois na praia, com você é muito bom', undefined, 'pt'],
] as const)('%j in a talk in %s is in %s', (text, usual, language) =>
  expect(languageOf(text, usual)).toBe(language),
);
