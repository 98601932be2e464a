import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DeckField } from '@/assets/home/DeckShapes';
import { CardPicture } from '@/components/home/cards/CardPicture';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { useReducedMotion } from '@/platform/motion';
import { Picture } from '@/platform/picture';
import { SidePager } from '@/platform/sidePager';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

/** Width by height. */
const SHAPE = 71 / 89;

interface CharacterPicturesProps {
  images: readonly string[];
  /** Those of them that are wider than the frame, and show more than a face. */
  scenes: readonly string[];
  onPress: (image: string) => void;
}

/** One swipes through them, or chooses one below. */
export function CharacterPictures({ images, scenes, onPress }: CharacterPicturesProps) {
  const { t } = useTranslation();
  const { nuvel, palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  const [chosen, setChosen] = useState(0);
  const index = Math.min(chosen, Math.max(0, images.length - 1));
  const pages = images.map((image) => (
    <PressableScale
      key={image}
      accessibilityRole="button"
      accessibilityLabel={t('common.mediaPreview.imageTitle')}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => onPress(image)}
    >
      <CardPicture address={image} aspectRatio={SHAPE} isWhole={scenes.includes(image)} />
    </PressableScale>
  ));
  return (
    <>
      <View style={[styles.field, !images.length && styles.empty]}>
        <View style={styles.fill}>
          <DeckField color={nuvel.lavender} />
        </View>
        <View style={[styles.frame, { backgroundColor: nuvel.lavender }]}>
          {images.length > 1 ? (
            <SidePager page={index} onTurn={setChosen} animated={!reducedMotion}>
              {pages}
            </SidePager>
          ) : (
            (pages[0] ?? <CardPicture address={undefined} aspectRatio={SHAPE} />)
          )}
        </View>
      </View>
      {images.length > 1 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.thumbnails}
        >
          {images.map((image, place) => (
            <PressableScale
              key={image}
              accessibilityRole="button"
              accessibilityLabel={`${place + 1} / ${images.length}`}
              accessibilityState={{ selected: place === index }}
              onPress={() => setChosen(place)}
              style={[
                styles.thumbnail,
                { borderColor: place === index ? palette.primary.main : ui.background.default },
              ]}
            >
              <Picture address={image} />
            </PressableScale>
          ))}
        </ScrollView>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'center', width: '78%', aspectRatio: SHAPE, padding: SPACING.xs },
  // Nobody looks at a figure for long.
  empty: { width: '45%' },
  fill: { position: 'absolute', inset: 0 },
  frame: { flex: 1, overflow: 'hidden', borderRadius: BORDER_RADIUS.pill },
  strip: { alignSelf: 'center', flexGrow: 0, maxWidth: '100%' },
  thumbnails: { gap: SPACING.sm },
  thumbnail: {
    width: MIN_TOUCH_SIZE + 4,
    height: MIN_TOUCH_SIZE + 4,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
});
