import { useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { getGenreDisplayId, isRpgGenre } from '@/rules/rpg/genres';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import { SpeakerListItem, type SpeakerListItemProps } from './SpeakerListItem';

/** What kind of adventure it is; undefined when there is nothing to say, or nothing that this user may read. */
export function useGenreTitle(item: HomeChatItem): string | undefined {
  const { t } = useTranslation();
  const mayLove = useAppSelector((state) => contentPolicy(item, selectPolicyUser(state)).romance);
  const genre = getGenreDisplayId(item.rpgGenre ?? '');
  if (!genre || (genre === 'romance' && !mayLove)) return undefined;
  return isRpgGenre(genre) ? t(`character.rpg.genres.${genre}`) : genre;
}

/** The card of a character with whom one plays. */
export function RpgModeListItem(props: SpeakerListItemProps) {
  const { t } = useTranslation();
  const { item } = props;
  const genre = useGenreTitle(item);
  return (
    <SpeakerListItem
      {...props}
      showLike={false}
      modeLabel={genre ?? t('character.conversationMode.rpg.title')}
      modeDetail={item.rpgCustomDirection || item.description}
    />
  );
}
