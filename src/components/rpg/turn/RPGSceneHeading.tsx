import { RPG_LOCATION_ART } from '@/assets/rpg';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { resolveLocationType } from '@/rules/rpg/places';

import { ArtCard } from './ArtCard';

interface RPGSceneHeadingProps {
  location: NonNullable<RPGGameState['location']>;
  isFresh: boolean;
}

/** Says that the story has moved to another place. */
export function RPGSceneHeading({ location, isFresh }: RPGSceneHeadingProps) {
  const { t } = useTranslation();
  const type = resolveLocationType(location);
  const label = t('rpg.scene.label');
  return (
    <ArtCard
      isHeading
      picture={type && RPG_LOCATION_ART[type]}
      shade={0.45}
      entrance={isFresh ? 'fade' : undefined}
      label={`${label} ${location.name}`}
      style={{ minHeight: 44 }}
    >
      <AppText preset="captionBold" color="onDark">
        {label}
      </AppText>
      <AppText preset="headingSmall" color="onDark" numberOfLines={2}>
        {location.name}
      </AppText>
    </ArtCard>
  );
}
