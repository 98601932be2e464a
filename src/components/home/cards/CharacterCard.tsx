import { JapaneseLearningModeListItem } from './JapaneseLearningModeListItem';
import { RpgModeListItem } from './RpgModeListItem';
import { SpeakerListItem, type SpeakerListItemProps } from './SpeakerListItem';

const MODE_CARDS: Partial<Record<string, typeof RpgModeListItem>> = {
  rpg: RpgModeListItem,
  'japanese-learning': JapaneseLearningModeListItem,
};

/** The card that fits what one does with the character. */
export function CharacterCard({
  variant,
  ...card
}: Pick<SpeakerListItemProps, 'item' | 'onPress' | 'onAvatarPress' | 'onDelete' | 'variant'>) {
  const ModeCard = MODE_CARDS[card.item.conversationMode ?? ''];
  return ModeCard ? <ModeCard {...card} /> : <SpeakerListItem {...card} variant={variant} />;
}
