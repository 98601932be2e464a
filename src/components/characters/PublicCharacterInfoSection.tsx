import { Copy, UsersThree } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { OfficialBadge } from '@/components/home/deck/OfficialBadge';
import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { CharacterDetailSection } from './CharacterDetailSection';

interface PublicCharacterInfoSectionProps {
  creatorNickname: string;
  isOfficial: boolean;
  isCopying: boolean;
  onCopy: () => void;
}

/** Who has made the character, and the way to one of one's own. */
export function PublicCharacterInfoSection({
  creatorNickname,
  isOfficial,
  isCopying,
  onCopy,
}: PublicCharacterInfoSectionProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  return (
    <CharacterDetailSection>
      <View style={styles.creator}>
        <UsersThree size={IconSizes.md} color={theme.colors.ui.text.secondary} />
        <AppText style={styles.name}>
          {t('character.publicCharacter.createdBy', { nickname: creatorNickname })}
        </AppText>
        {isOfficial ? <OfficialBadge /> : null}
      </View>
      <AppText preset="bodySmall" color="secondary">
        {t('character.publicCharacter.copyDescription')}
      </AppText>
      <IconTextButton
        fullWidth
        variant="outline"
        title={t(isCopying ? 'character.publicCharacter.copying' : 'character.publicCharacter.copyButton')}
        loading={isCopying}
        leftIcon={
          <Copy size={buttonSizeTokens.medium.iconSize} color={getButtonContentColor(theme, 'outline')} />
        }
        onPress={onCopy}
      />
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({
  creator: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  name: { flexShrink: 1 },
});
