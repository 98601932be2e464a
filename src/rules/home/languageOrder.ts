/** Those in this language come first; otherwise the order stays. In Japanese there are no others. */
export const sortByLanguagePriority = <Item>(
  list: Item[],
  languageOf: (item: Item) => string | undefined,
  language: string,
): Item[] => {
  const isOther = (item: Item) => Number(languageOf(item) !== language);
  return language === 'ja' ? list : [...list].sort((a, b) => isOther(a) - isOther(b));
};
