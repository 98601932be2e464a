import { useTranslation } from '@/i18n';

import { SpeakerListItem, type SpeakerListItemProps } from './SpeakerListItem';

/** The card of a character with whom one learns Japanese. */
export function JapaneseLearningModeListItem(props: SpeakerListItemProps) {
  const { t } = useTranslation();
  const level = props.item.japaneseLearningLevel || 'hiragana-only';
  return (
    <SpeakerListItem
      {...props}
      showLike={false}
      modeLabel={t(`character.japaneseLearning.levels.${level}.shortTitle`, level)}
    />
  );
}
