/** What the banners of Home lead to. */
export type BannerKey = 'appDescription' | 'howToUseChat' | 'textChat' | 'notice';

/** The page of the makers' guide in this language; undefined while the app has no address for it. */
export function getBannerLink(key: BannerKey, language: string): string | undefined {
  const about = process.env.EXPO_PUBLIC_GUIDE_APP;
  const pages: Record<BannerKey, string | undefined> = {
    appDescription: about,
    howToUseChat: about,
    textChat: process.env.EXPO_PUBLIC_GUIDE_TEXT_CHAT,
    notice: process.env.EXPO_PUBLIC_GUIDE_NOTICES,
  };
  return pages[key]?.replaceAll('{language}', language) || undefined;
}
