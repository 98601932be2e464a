import { EyeSlash, Flag, Prohibit, SpeakerHigh, SpeakerSlash, Trash, type Icon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { Row, Rows } from '@/components/shared/Row';
import { getVoiceEngineCost } from '@/constants/economy';
import type { VoiceEngine } from '@/constants/voiceEngines';
import type { useCharacterActions } from '@/hooks/characters/useCharacterActions';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import type { CharacterPageParts } from '@/rules/characters/characterPage';
import { SPACING, useTheme } from '@/theme';

const SNAP_POINTS = ['50%', '70%'];

interface CharacterActionsBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  parts: CharacterPageParts;
  actions: Omit<ReturnType<typeof useCharacterActions>, 'start' | 'copy' | 'edit'>;
  voice: { isOn: boolean; isKnown: boolean; isSaving: boolean; toggle: () => unknown };
  voiceEngine: VoiceEngine;
  creatorNickname: string;
}

/** What can be done with a character besides talking with it. */
export function CharacterActionsBottomSheet({
  isVisible,
  onClose,
  parts,
  actions,
  voice,
  voiceEngine,
  creatorNickname,
}: CharacterActionsBottomSheetProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { warningFeedback } = useHapticFeedback();
  const row = (
    isShown: boolean,
    icon: Icon,
    title: string,
    caption: string,
    act: () => unknown,
    color: string = ui.text.secondary,
  ) =>
    isShown ? (
      <Row
        key={title}
        isAction
        haptic="none"
        icon={icon}
        iconColor={color}
        title={title}
        caption={caption}
        // The question stands over the page, not over the sheet.
        onPress={() => {
          void warningFeedback();
          onClose();
          void act();
        }}
      />
    ) : null;
  const { error, warning, primary } = palette;
  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      title={t('character.actions.title')}
    >
      <View style={styles.sections}>
        <Rows>
          {parts.canSwitchVoice ? (
            <Row
              icon={voice.isOn ? SpeakerHigh : SpeakerSlash}
              iconColor={voice.isOn ? primary.text : ui.text.secondary}
              title={t('character.actions.voiceOutput')}
              caption={t('character.actions.voiceOutputDescription', {
                cost: getVoiceEngineCost(voiceEngine),
              })}
              isOn={voice.isOn}
              disabled={!voice.isKnown}
              busy={voice.isSaving}
              haptic="none"
              onPress={voice.toggle}
            />
          ) : null}
          {row(
            parts.canDeleteHistory,
            Trash,
            t('speakers.characterInfo.deleteAllChats'),
            t('speakers.characterInfo.deleteInfo'),
            actions.deleteHistory,
          )}
          {row(
            parts.canStopSharing,
            EyeSlash,
            t('character.actions.unpublishOwnButton'),
            t('character.actions.unpublishOwnInfo'),
            actions.stopSharing,
          )}
          {row(
            parts.canReport,
            Flag,
            t(
              parts.canCopy
                ? 'home.feedActions.reportPublicCharacter'
                : 'chat.report.sessionCharacter.button',
            ),
            t(
              parts.canCopy
                ? 'home.feedActions.reportPublicCharacterDescription'
                : 'chat.report.sessionCharacter.confirmMessage',
            ),
            actions.report,
            warning.text,
          )}
          {row(
            parts.canBlockCreator,
            Prohibit,
            t('settings.block.blockConfirm.title'),
            t('settings.block.blockConfirm.description', { nickname: creatorNickname }),
            actions.blockCreator,
            error.text,
          )}
          {row(
            parts.canDelete,
            Trash,
            t('character.deleteCharacter.button'),
            t('character.deleteCharacter.info'),
            actions.remove,
            error.text,
          )}
        </Rows>
        {parts.canModerate ? (
          <Rows title={t('character.admin.sectionTitle')}>
            {row(
              true,
              EyeSlash,
              t('character.admin.unpublishButton'),
              t('character.admin.unpublishInfo'),
              actions.unpublishAsAdmin,
              warning.text,
            )}
            {row(
              true,
              Trash,
              t('character.admin.deleteButton'),
              t('character.admin.deleteInfo'),
              actions.deleteAsAdmin,
              error.text,
            )}
          </Rows>
        ) : null}
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ sections: { gap: SPACING.md } });
