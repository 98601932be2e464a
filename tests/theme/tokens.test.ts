import i18n from '@/i18n';
import {
  getCharacterGridColumnCount,
  getColors,
  getFeedCardWidth,
  getGridCardWidth,
  getHomeSectionDisplayCount,
  getListColumnCount,
  getTypography,
  setFontTypeGetter,
  staggerDelay,
  TYPOGRAPHY,
} from '@/theme';

test.each([
  ['normal', 'ja', 'PretendardJP-Bold'],
  ['normal', 'ko', 'PretendardKR-Bold'],
  ['normal', 'vi', 'PretendardStd-Bold'],
  ['dot', 'ja', 'DotGothic16-Bold'],
  ['dot', 'en', 'DotGothic16-Bold'],
  ['dot', 'ko', 'PretendardKR-Bold'],
  ['dot', 'ar', 'PretendardStd-Bold'],
  ['dot', 'zh-TW', 'PretendardStd-Bold'],
] as const)('the %s font in %s', (fontType, language, bold) => {
  const { preset, fontFamily } = getTypography(fontType, language);
  expect(preset.button).toEqual({ fontSize: 16, lineHeight: 24, fontFamily: bold });
  expect(fontFamily.bold).toBe(bold);
});

test('styles without a theme follow the chosen font and the language of the moment', async () => {
  expect(TYPOGRAPHY.preset.caption.fontFamily).toBe('PretendardStd-Medium');
  setFontTypeGetter(() => 'dot');
  expect(TYPOGRAPHY.preset.caption.fontFamily).toBe('DotGothic16-Regular');
  await i18n.changeLanguage('ko');
  expect(TYPOGRAPHY.preset.caption.fontFamily).toBe('PretendardKR-Medium');
});

test('both palettes have the same colours, all but one of them ready to take an alpha', () => {
  const paths = (colors: object, path = ''): string[] =>
    Object.entries(colors).flatMap(([key, value]) =>
      typeof value === 'string'
        ? `${path}${key} ${/^#[0-9A-F]{6}$/.test(value)}`
        : paths(value, `${path}${key}.`),
    );
  const light = paths(getColors());
  expect(light).toEqual(paths(getColors('dark')));
  expect(light.filter((path) => path.endsWith('false'))).toEqual(['ui.notification false']);
});

test.each([
  [390, 2, 1, 4],
  [599, 2, 1, 4],
  [600, 3, 2, 6],
  [899, 3, 2, 6],
  [900, 4, 2, 8],
])('a width of %i has room for %i characters, %i list columns and a section of %i', (width, ...counts) => {
  expect([
    getCharacterGridColumnCount(width),
    getListColumnCount(width),
    getHomeSectionDisplayCount(width),
  ]).toEqual(counts);
});

test('card widths and delays at their limits', () => {
  expect(getGridCardWidth(390, 16)).toBe(171);
  expect(getGridCardWidth(390, 16, 0)).toBe(358);
  expect([getFeedCardWidth(390, 24), getFeedCardWidth(1024, 24)]).toEqual([342, 640]);
  expect([staggerDelay(3, 100), staggerDelay(20)]).toEqual([250, 400]);
});
