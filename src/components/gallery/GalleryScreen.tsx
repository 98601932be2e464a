import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { AppFrame } from '@/components/shared/AppFrame';
import { changeLanguage } from '@/i18n';
import { paintBackdrop } from '@/platform/backdrop';
import { setRightToLeft } from '@/platform/direction';
import { useFontFace } from '@/platform/fonts';
import { backEnd } from '@/services/shared/backEnd';
import { store } from '@/state/store';
import { createTheme, getColors, getFontFace, getTypography, ThemeContext, type FontType } from '@/theme';

import { AdventureGallery } from './AdventureGallery';
import { ChatGallery } from './ChatGallery';
import { Controls, type Choices } from './Controls';
import { DeckGallery } from './DeckGallery';
import { FormGallery } from './FormGallery';
import { GiftGallery } from './GiftGallery';
import { PictureGallery } from './PictureGallery';

/**
 * Every shared control, for developers. It has a theme of its own, and changes nothing that the user has set. The
 * address can choose as well: /gallery?theme=dark&font=dot&language=ar
 * With /gallery?chat=20&older=200 it is a chat of so many messages, and so many older ones, and with &lesson=on a lesson,
 * with /gallery?gifts=on the gifts, which a visitor can really give,
 * with /gallery?pictures=on the making of an avatar,
 * with /gallery?adventure=on how an adventure is set up, and with ?adventure=friends for friends,
 * with /gallery?form=mode a part of a character's forms: mode, profile, vision, voice, strip or rest,
 * with /gallery?deck=30&older=60 Home's deck of so many cards, and so many more.
 */
export default function GalleryScreen() {
  const { chat, older, held, lesson, gifts, pictures, adventure, form, deck, ...given } =
    useLocalSearchParams<
      Partial<Choices> & {
        chat?: string;
        older?: string;
        held?: string;
        lesson?: string;
        gifts?: string;
        pictures?: string;
        adventure?: string;
        form?: string;
        deck?: string;
      }
    >();
  const [choices, setChoices] = useState<Choices>({
    theme: 'light',
    font: 'normal',
    language: 'en',
    ...given,
  });
  const [shown, setShown] = useState<Choices['language'] | null>(null);
  const { theme, font, language } = choices;
  useFontFace(getFontFace(font as FontType, language));

  useEffect(() => void Object.assign(globalThis, { backEnd, choose: router.setParams }), []);

  useEffect(() => {
    const { ui, palette } = getColors(theme);
    paintBackdrop({ background: ui.background.default, focus: palette.primary.main, dark: theme === 'dark' });
  }, [theme]);

  useEffect(() => {
    void changeLanguage(language).then(() => {
      setRightToLeft(language === 'ar');
      setShown(language);
    });
  }, [language]);

  if (!shown) return null;
  const value = createTheme(theme, getTypography(font, shown), theme, (next) =>
    setChoices({ ...choices, theme: next === 'dark' ? 'dark' : 'light' }),
  );
  return (
    <Provider store={store}>
      <ThemeContext value={value}>
        <AppFrame key={shown}>
          {chat ? (
            <ChatGallery
              count={Number(chat)}
              older={Number(older ?? 0)}
              isHeld={held !== undefined}
              isLesson={!!lesson}
            />
          ) : gifts ? (
            <GiftGallery />
          ) : pictures ? (
            <PictureGallery />
          ) : adventure ? (
            <AdventureGallery romance={adventure !== 'friends'} />
          ) : form ? (
            <FormGallery part={form} romance />
          ) : deck ? (
            <DeckGallery count={Number(deck)} more={Number(older ?? 0)} />
          ) : (
            <Controls choices={choices} onChoose={setChoices} />
          )}
        </AppFrame>
      </ThemeContext>
    </Provider>
  );
}
