import { View } from 'react-native';

import { RPG_SCENE_ART } from '@/assets/rpg';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { useSeen } from '@/platform/seen';

import { ArtCard } from './ArtCard';

interface RPGEndingCardProps {
  status: 'cleared' | 'gameover';
  isFresh: boolean;
}

/** Screen readers pass over what can't be seen at all. */
const HARDLY_SEEN = { opacity: 0.02 };

/** The story is over; the talk isn't. One reads the last text first: the card comes when one gets there. */
export function RPGEndingCard({ status, isFresh }: RPGEndingCardProps) {
  const { t } = useTranslation();
  const [place, isSeen] = useSeen(isFresh);
  const title = t(`rpg.ending.${status}.title`);
  const message = t(`rpg.ending.${status}.message`);
  return (
    <View ref={place} collapsable={false} style={!isSeen && HARDLY_SEEN}>
      <ArtCard
        key={`${isSeen}`}
        picture={RPG_SCENE_ART[status === 'cleared' ? 'victory' : 'gameover']}
        shade={0.5}
        entrance={isFresh && isSeen ? 'pop' : undefined}
        label={`${title}. ${message}`}
        style={{ aspectRatio: 4 / 3 }}
      >
        <AppText preset="headingLarge" color="onDark">
          {title}
        </AppText>
        <AppText color="onDark">{message}</AppText>
        <AppText preset="caption" color="onDark" style={{ opacity: 0.8 }}>
          {t('rpg.ending.hint')}
        </AppText>
      </ArtCard>
    </View>
  );
}
