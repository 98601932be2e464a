import { Heart } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Ornament } from '@/components/shared/Ornament';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, getColors, IconSizes, SPACING, useTheme, type ThemeSetting } from '@/theme';

const THEMES = ['system', 'light', 'dark'] as const satisfies readonly ThemeSetting[];

interface ThemeSelectionModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Chooses between light, dark and what the device says. */
export function ThemeSelectionModal({ visible, onClose }: ThemeSelectionModalProps) {
  const { t } = useTranslation();
  const { setting, setThemeSetting } = useTheme();
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      <DialogBody title={t('settings.theme.title')} onClose={onClose} bodyStyle={styles.body}>
        <AppText preset="bodyLarge" color="secondary">
          {t('settings.theme.description')}
        </AppText>
        <Choices
          look="cards"
          label={t('settings.theme.title')}
          choices={THEMES.map((theme) => ({
            value: theme,
            label: t(`settings.theme.${theme}`),
            caption: t(`settings.theme.${theme}Description`),
            picture: <Preview mode={theme === 'dark' ? 'dark' : 'light'} />,
          }))}
          value={setting}
          onChange={(theme) => {
            setThemeSetting(theme);
            onClose();
          }}
        />
        <IconTextButton fullWidth title={t('common.done')} onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

/** The app in small, in the colours of this mode. */
function Preview({ mode }: { mode: 'light' | 'dark' }) {
  const { ui, nuvel } = getColors(mode);
  return (
    <Ornament style={[styles.preview, { backgroundColor: ui.background.default }]}>
      <AppText preset="microBold" style={{ color: ui.text.primary }}>
        KOVANI
      </AppText>
      <View style={styles.talk}>
        <View style={styles.cat}>
          <GuideCat pose="settings" />
        </View>
        <View style={styles.messages}>
          <View style={[styles.message, { backgroundColor: nuvel.lavender }]} />
          <View style={[styles.message, { backgroundColor: nuvel.blue }]} />
          <Heart size={IconSizes.xs} weight="fill" color={ui.text.primary} />
        </View>
      </View>
    </Ornament>
  );
}

const styles = StyleSheet.create({
  body: { maxWidth: 440 },
  preview: {
    width: 80,
    minHeight: 80,
    justifyContent: 'center',
    gap: SPACING.xs,
    padding: SPACING.xs,
    borderRadius: BORDER_RADIUS.md,
  },
  talk: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  cat: { width: 32, aspectRatio: 16 / 17 },
  messages: { flex: 1, alignItems: 'center', gap: SPACING.xs },
  message: { alignSelf: 'stretch', height: 8, borderRadius: 4 },
});
