import { RPG_SCENE_ART } from '@/assets/rpg';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';

import { ArtCard } from './ArtCard';

interface RPGEndingCardProps {
  status: 'cleared' | 'gameover';
  isFresh: boolean;
}

/** The story is over; the talk isn't. */
export function RPGEndingCard({ status, isFresh }: RPGEndingCardProps) {
  const { t } = useTranslation();
  const title = t(`rpg.ending.${status}.title`);
  const message = t(`rpg.ending.${status}.message`);
  return (
    <ArtCard
      picture={RPG_SCENE_ART[status === 'cleared' ? 'victory' : 'gameover']}
      shade={0.5}
      entrance={isFresh ? 'pop' : undefined}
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
  );
}
