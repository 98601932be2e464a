import { useTranslation } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';

import { CharacterDetailSection, InfoLine } from './CharacterDetailSection';

const MODES = {
  'real-conversation': 'character.sessionInfo.conversationModeRealConversation',
  'novel-style': 'character.sessionInfo.conversationModeNovelStyle',
  rpg: 'character.conversationMode.rpg.title',
  'japanese-learning': 'character.sessionInfo.conversationModeJapaneseLearning',
} as const;

const GENDERS = {
  male: 'character.sessionInfo.genderMale',
  female: 'character.sessionInfo.genderFemale',
  other: 'character.sessionInfo.genderOther',
} as const;

/** How a character was made. */
export function CharacterSessionInfoSection({ settings }: { settings: SessionSettings }) {
  const { t } = useTranslation();
  const { conversationMode, openingDialogue, isPublic } = settings;
  const gender = GENDERS[settings.gender as keyof typeof GENDERS];
  return (
    <CharacterDetailSection title={t('character.sessionInfo.title')}>
      {conversationMode ? (
        <InfoLine label={t('character.sessionInfo.conversationMode')} value={t(MODES[conversationMode])} />
      ) : null}
      {settings.gender ? (
        <InfoLine label={t('character.sessionInfo.gender')} value={gender ? t(gender) : '-'} />
      ) : null}
      {openingDialogue ? (
        <InfoLine
          label={t('character.sessionInfo.openingDialogue')}
          value={openingDialogue}
          numberOfLines={3}
        />
      ) : null}
      <InfoLine
        label={t('character.sessionInfo.publicSetting')}
        value={t(
          isPublic === false
            ? 'character.sessionInfo.publicSettingPrivate'
            : 'character.sessionInfo.publicSettingPublic',
        )}
      />
    </CharacterDetailSection>
  );
}
