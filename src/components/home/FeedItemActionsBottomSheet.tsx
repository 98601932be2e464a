import { Flag, Prohibit, Trash, type Icon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

interface FeedItemActionsBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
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
      headerVariant="nuvel"
      title={t('home.feedActions.title')}
      showCloseButton={false}
      closeButtonText={t('common.cancel')}
    >
      <View style={styles.rows}>
        {showBlockCreator && onBlockCreator ? (
          <Row
            Icon={Prohibit}
            color={palette.error.text}
            title={t('home.feedActions.blockCreator')}
            description={t('home.feedActions.blockCreatorDescription', { nickname: creatorNickname })}
            onPress={closeAnd(onBlockCreator)}
          />
        ) : null}
        {showReport && onReport ? (
          <Row
            Icon={Flag}
            color={palette.warning.text}
            title={t(
              isPublicCharacter
                ? 'home.feedActions.reportPublicCharacter'
                : 'chat.report.sessionCharacter.button',
            )}
            description={t(
              isPublicCharacter
                ? 'home.feedActions.reportPublicCharacterDescription'
                : 'chat.report.sessionCharacter.confirmMessage',
            )}
            onPress={closeAnd(onReport)}
          />
        ) : null}
        {showDeleteChatHistory && onDeleteChatHistory ? (
          <Row
            Icon={Trash}
            color={ui.text.secondary}
            title={t('speakers.characterInfo.deleteAllChats')}
            description={t('home.feedActions.deleteChatHistoryDescription')}
            onPress={closeAnd(onDeleteChatHistory)}
          />
        ) : null}
      </View>
    </AppBottomSheet>
  );
}

interface RowProps {
  Icon: Icon;
  color: string;
  title: string;
  description: string;
  onPress: () => void;
}

function Row({ Icon, color, title, description, onPress }: RowProps) {
  const { card } = useTheme().colors.ui.background;
  return (
    <PressableScale
      accessibilityLabel={title}
      haptic="none"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.row, { backgroundColor: card }]}
    >
      <Icon size={28} color={color} />
      <View style={styles.texts}>
        <AppText preset="bodyMediumBold">{title}</AppText>
        <AppText preset="bodySmall" color="secondary">
          {description}
        </AppText>
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SPACING.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.lg,
  },
  texts: { flex: 1 },
});
