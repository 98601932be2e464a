import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { IconTextButton } from '@/components/shared/IconTextButton';
import type { useCharacterStyle } from '@/hooks/characters/useCharacterStyle';
import { useTranslation } from '@/i18n';
import type { SpeakerStyle } from '@/rules/characters/speaker';
import { translateStyleName } from '@/services/voices/names';
import { SPACING } from '@/theme';

import { CharacterDetailSection } from './CharacterDetailSection';

interface CharacterStyleSectionProps {
  styles: readonly SpeakerStyle[];
  style: ReturnType<typeof useCharacterStyle>;
}

/** The styles of a speaker's voice. Before the first chat the choice goes along with its start. */
export function CharacterStyleSection({ styles: offered, style }: CharacterStyleSectionProps) {
  const { t } = useTranslation();
  const title = t('speakers.characterInfo.speakingStyleTitle');
  return (
    <CharacterDetailSection title={title}>
      {offered.length ? (
        <Choices
          label={title}
          choices={offered.map(({ id, name, type }) => ({
            value: id,
            label: translateStyleName(name, type, t),
          }))}
          value={style.selected}
          onChange={style.pick}
          disabled={style.isSaving}
        />
      ) : (
        <AppText color="secondary">{t('speakers.characterInfo.stylesLoadFailed')}</AppText>
      )}
      {style.hasChanges ? (
        <View style={styles.buttons}>
          <IconTextButton
            variant="outline"
            title={t('common.cancel')}
            onPress={style.cancel}
            disabled={style.isSaving}
            style={styles.button}
          />
          <IconTextButton
            title={t('common.save')}
            onPress={style.save}
            loading={style.isSaving}
            style={styles.button}
          />
        </View>
      ) : null}
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACING.sm },
  button: { flex: 1 },
});
