import { Flag, PencilSimple, Prohibit, Trash } from 'phosphor-react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { Row, Rows } from '@/components/shared/Row';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

interface FeedItemActionsBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** For one's own characters. */
  onEdit?: () => void;
  showBlockCreator: boolean;
  onBlockCreator?: () => void;
  creatorNickname?: string;
  showReport: boolean;
  onReport?: () => void;
  /** Said of the report. */
  isPublicCharacter?: boolean;
  showDeleteChatHistory: boolean;
  onDeleteChatHistory?: () => void;
}

/** What can be done with a character besides talking with it. */
export function FeedItemActionsBottomSheet({
  isVisible,
  onClose,
  onEdit,
  showBlockCreator,
  onBlockCreator,
  creatorNickname = '',
  showReport,
  onReport,
  isPublicCharacter = false,
  showDeleteChatHistory,
  onDeleteChatHistory,
}: FeedItemActionsBottomSheetProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { warningFeedback } = useHapticFeedback();
  const closeAnd = (act: () => void) => () => {
    void warningFeedback();
    onClose();
    act();
  };
  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={[showDeleteChatHistory ? '50%' : '44%', '75%']}
      enableDynamicSizing={false}
      title={t('home.feedActions.title')}
      showCloseButton={false}
      closeButtonText={t('common.cancel')}
    >
      <Rows>
        {onEdit ? (
          <Row
            isAction
            icon={PencilSimple}
            title={t('common.edit')}
            onPress={() => {
              onClose();
              onEdit();
            }}
          />
        ) : null}
        {showBlockCreator && onBlockCreator ? (
          <Row
            isAction
            haptic="none"
            icon={Prohibit}
            iconColor={palette.error.text}
            title={t('home.feedActions.blockCreator')}
            caption={t('home.feedActions.blockCreatorDescription', { nickname: creatorNickname })}
            onPress={closeAnd(onBlockCreator)}
          />
        ) : null}
        {showReport && onReport ? (
          <Row
            isAction
            haptic="none"
            icon={Flag}
            iconColor={palette.warning.text}
            title={t(
              isPublicCharacter
                ? 'home.feedActions.reportPublicCharacter'
                : 'chat.report.sessionCharacter.button',
            )}
            caption={t(
              isPublicCharacter
                ? 'home.feedActions.reportPublicCharacterDescription'
                : 'chat.report.sessionCharacter.confirmMessage',
            )}
            onPress={closeAnd(onReport)}
          />
        ) : null}
        {showDeleteChatHistory && onDeleteChatHistory ? (
          <Row
            isAction
            haptic="none"
            icon={Trash}
            iconColor={ui.text.secondary}
            title={t('speakers.characterInfo.deleteAllChats')}
            caption={t('home.feedActions.deleteChatHistoryDescription')}
            onPress={closeAnd(onDeleteChatHistory)}
          />
        ) : null}
      </Rows>
    </AppBottomSheet>
  );
}
