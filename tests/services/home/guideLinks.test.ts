import { getBannerLink } from '@/services/home/guideLinks';

afterEach(() => {
  delete process.env.EXPO_PUBLIC_GUIDE_APP;
});

test('a banner leads to the page of its language, and nowhere without one', () => {
  expect(getBannerLink('appDescription', 'de')).toBeUndefined();
  process.env.EXPO_PUBLIC_GUIDE_APP = 'https://guide.example/{language}/app';
  expect(getBannerLink('appDescription', 'zh-TW')).toBe('https://guide.example/zh-TW/app');
  expect(getBannerLink('howToUseChat', 'de')).toBe('https://guide.example/de/app');
  expect(getBannerLink('notice', 'de')).toBeUndefined();
});
