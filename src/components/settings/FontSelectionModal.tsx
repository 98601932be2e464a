import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { CardChoice } from '@/components/shared/Choices';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Ornament } from '@/components/shared/Ornament';
import { useTranslation } from '@/i18n';
import { showInfo } from '@/platform/toast';
import { setFontType, type FontType } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { InFont } from './InFont';

const FONTS = ['normal', 'dot'] as const satisfies readonly FontType[];

interface FontSelectionModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Chooses the font of the whole app; each is shown by what is said of it. */
export function FontSelectionModal({ visible, onClose }: FontSelectionModalProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.settings.fontType);
  function choose(font: FontType) {
    if (font !== stored) {
      dispatch(setFontType(font));
      showInfo(t('settings.font.changeAlert.title'));
    }
    onClose();
  }
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      <DialogBody title={t('settings.font.title')} onClose={onClose} bodyStyle={styles.body}>
        <AppText preset="bodySmall" color="secondary">
          {t('settings.font.introduction')}
        </AppText>
        <View role="radiogroup" aria-label={t('settings.font.title')} style={styles.choices}>
          {FONTS.map((font) => (
            <InFont key={font} font={font}>
              <CardChoice
                choice={{
                  value: font,
                  label: t(`settings.font.${font}`),
                  caption: t(`settings.font.${font}Description`),
                  details: <Sample />,
                }}
                isChosen={font === stored}
                control="radio"
                tabIndex={font === stored ? 0 : -1}
                onPress={() => choose(font)}
              />
            </InFont>
          ))}
        </View>
        <IconTextButton fullWidth title={t('common.done')} onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

function Sample() {
  const { t } = useTranslation();
  const { nuvel } = useTheme().colors;
  return (
    <View style={[styles.sample, { backgroundColor: nuvel.softPrimary }]}>
      <Ornament style={styles.cat}>
        <GuideCat pose="settings" />
      </Ornament>
      <AppText preset="bodyLarge" style={styles.words}>
        {t('settings.font.sampleText')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { maxWidth: 440 },
  choices: { gap: SPACING.sm },
  sample: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    marginTop: SPACING.xs,
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
  cat: { width: 48, aspectRatio: 16 / 17 },
  words: { flex: 1, minWidth: 0 },
});
