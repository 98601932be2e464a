import { Image as PictureIcon } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { TextField } from '@/components/shared/TextField';
import { getGenerateChatSceneImageUseCase } from '@/domain/scenes/orderScene';
import { useOpenChat } from '@/hooks/chat/openChat';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { SCENE_INSTRUCTIONS_MAX_LENGTH } from '@/rules/scenes/video';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface SceneImageRequestModalProps {
  /** The reply that the picture is for; null keeps it closed. */
  messageId: string | null;
  /** What was wished for when it failed. */
  before?: string;
  onClose: () => void;
  onConfirm: (messageId: string, instructions: string) => void;
}

/** What a picture will be drawn from and what it costs, and what the user wishes to see in it. */
export function SceneImageRequestModal({ messageId, ...props }: SceneImageRequestModalProps) {
  return (
    <AppModal visible={messageId !== null} onRequestClose={props.onClose}>
      {messageId === null ? null : <Request key={messageId} messageId={messageId} {...props} />}
    </AppModal>
  );
}

function Request({
  messageId,
  before = '',
  onClose,
  onConfirm,
}: SceneImageRequestModalProps & { messageId: string }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const { conversation, settings, avatarUrl } = useOpenChat();
  const [instructions, setInstructions] = useState(before);
  const [context] = useState(() => {
    const { messages } = conversation.snapshot();
    const at = messages.findIndex(({ id }) => id === messageId);
    return messages
      .slice(Math.max(0, at - 1), at + 1)
      .map(({ content }) => content)
      .join('\n');
  });
  return (
    <DialogBody
      title={t('chat.sceneComposer.title')}
      onClose={onClose}
      footer={
        <View style={styles.footer}>
          <AppText preset="bodyMediumBold" style={styles.centred}>
            {t('chat.sceneComposer.cost', { points: getGenerateChatSceneImageUseCase().getCost() })}
          </AppText>
          <IconTextButton
            fullWidth
            title={t('chat.sceneComposer.confirm')}
            leftIcon={<PictureIcon size={20} color={palette.primary.contrast} />}
            onPress={() => {
              onClose();
              onConfirm(messageId, instructions.trim());
            }}
          />
        </View>
      }
    >
      <Card style={styles.reference}>
        {avatarUrl ? (
          <View style={styles.picture}>
            <Picture address={avatarUrl} aspectRatio={1} />
          </View>
        ) : null}
        <View style={styles.rest}>
          <AppText preset="bodyMediumBold">{settings.speakerName}</AppText>
          <AppText preset="bodySmall" color="secondary">
            {t('chat.sceneComposer.context')}
          </AppText>
        </View>
      </Card>
      {context ? <AppText numberOfLines={4}>{context}</AppText> : null}
      <TextField
        multiline
        label={t('chat.sceneComposer.instructions')}
        placeholder={t('chat.sceneComposer.placeholder')}
        maxLength={SCENE_INSTRUCTIONS_MAX_LENGTH}
        value={instructions}
        onChangeText={setInstructions}
      />
    </DialogBody>
  );
}

const styles = StyleSheet.create({
  footer: { gap: SPACING.sm, padding: SPACING.md },
  centred: { textAlign: 'center' },
  reference: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  picture: { width: 64, borderRadius: BORDER_RADIUS.sm, overflow: 'hidden' },
  rest: { flex: 1 },
});
