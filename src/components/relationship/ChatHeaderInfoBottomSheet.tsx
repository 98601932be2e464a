import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatSheet } from '@/components/chat/ChatSheet';
import { ModelSelectionSection } from '@/components/chat/ModelSelectionSection';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import type { ChatModel } from '@/rules/chat/models';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { SPACING, useTheme } from '@/theme';

import { IntimacySection, type IntimacySectionProps } from './IntimacySection';

const SNAP_POINTS = ['76%', '95%'];

interface ChatHeaderInfoBottomSheetProps extends IntimacySectionProps {
  isVisible: boolean;
  onClose: () => void;
  characterName: string;
  /** What a message costs. */
  price?: ReactNode;
  /** What this chat may be. */
  verdict: ContentVerdict;
  currentModel: ChatModel;
  /** Missing where the kind of conversation decides on the model. */
  onSelectModel?: (model: ChatModel) => void;
}

/** The bond with the character of a chat, and the style in which it chats. */
export function ChatHeaderInfoBottomSheet({
  isVisible,
  onClose,
  characterName,
  price,
  currentModel,
  onSelectModel,
  ...bond
}: ChatHeaderInfoBottomSheetProps) {
  const { t } = useTranslation();
  const { divider } = useTheme().colors.ui;
  return (
    <ChatSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      title={characterName}
      subtitle={t('chat.header.sheetSubtitle')}
    >
      <View style={styles.body}>
        {price}
        <IntimacySection {...bond} />
        {onSelectModel ? (
          <>
            <View style={[styles.line, { backgroundColor: divider }]} />
            <AppText heading preset="bodyLargeBold">
              {t('relationship.sheet.styleTitle')}
            </AppText>
            <ModelSelectionSection
              verdict={bond.verdict}
              currentModel={currentModel}
              onSelect={(model) => model !== currentModel && onSelectModel(model)}
            />
          </>
        ) : null}
      </View>
    </ChatSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACING.md, paddingHorizontal: SPACING.sm },
  line: { height: StyleSheet.hairlineWidth },
});
