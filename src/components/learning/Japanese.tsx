import { createContext, use, useMemo, type ReactNode } from 'react';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { isRightToLeft, textStart } from '@/platform/direction';
import { useFontFace } from '@/platform/fonts';
import { useAppSelector } from '@/state/store';
import { getFontFace, getTypography, type ThemeTypography, type TypographyPreset } from '@/theme';

const JapaneseContext = createContext<ThemeTypography | null>(null);

/**
 * Lets what lies in it be drawn as Japanese, whatever the app's language is: others write the same signs in shapes of
 * their own, and a device may have none of them. Sheets are drawn elsewhere, and need one of their own.
 */
export function WithJapanese({ isOn = true, children }: { isOn?: boolean; children: ReactNode }) {
  const { language } = useTranslation().i18n;
  const font = useAppSelector(({ settings }) => settings.fontType);
  const isReady = useFontFace(getFontFace(font, isOn ? 'ja' : language));
  const typography = useMemo(
    () => (isOn && isReady ? getTypography(font, 'ja') : null),
    [isOn, isReady, font],
  );
  return <JapaneseContext value={typography}>{children}</JapaneseContext>;
}

/** What makes Japanese of a text, for those that may be something else as well; nothing outside `WithJapanese`. */
export function useJapanese(preset: TypographyPreset) {
  const typography = use(JapaneseContext);
  if (!typography) return { style: undefined };
  // The second is for browsers, the third for phones.
  const style = [typography.preset[preset], { textAlign: textStart() }];
  return { style, lang: 'ja', accessibilityLanguage: 'ja' };
}

type Props = React.ComponentProps<typeof AppText>;

/** Japanese words and sentences. */
export function JapaneseText({ preset = 'bodyLarge', style, ...props }: Props) {
  const { style: own, ...language } = useJapanese(preset);
  return <AppText {...language} {...props} preset={preset} style={[own, style]} />;
}

const KANA = /[\u3041-\u30ff]/;

/** What a character says outside of its chat, where a lesson's is Japanese whatever the rest is. */
export function SpokenText({ children, ...props }: Omit<Props, 'children'> & { children: string }) {
  if (!KANA.test(children)) return <AppText {...props}>{children}</AppText>;
  return (
    <WithJapanese>
      <JapaneseText preset="bodyMedium" {...props}>
        {children}
      </JapaneseText>
    </WithJapanese>
  );
}

/** These have the signs in their own shapes, and expect them so. */
const WITH_OWN_SIGNS = ['ko', 'zh', 'zh-TW'];

/** What the learner's language says, with Japanese words in it. */
export function ExplainingText({ preset = 'bodyLarge', style, ...props }: Props) {
  const { language } = useTranslation().i18n;
  const { style: japanese } = useJapanese(preset);
  // It can begin with a Japanese word, which says nothing of the sentence's direction.
  const direction = { writingDirection: isRightToLeft() ? 'rtl' : 'ltr' } as const;
  return (
    <AppText
      {...props}
      preset={preset}
      style={[!WITH_OWN_SIGNS.includes(language) && japanese, direction, style]}
    />
  );
}
