import { useRouter } from 'expo-router';
import { ThumbsDown, ThumbsUp } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { hasSupport } from '@/services/inquiry/supportHub';
import { IconSizes, SPACING, useTheme } from '@/theme';

interface SatisfactionSurveyModalProps {
  isVisible: boolean;
  onSatisfied: () => void;
  /** Closed without a yes. */
  onDismiss: () => void;
}

/** Asks how the user likes the app. Who doesn't can say what is amiss, where somebody reads it. */
export function SatisfactionSurveyModal({ isVisible, onSatisfied, onDismiss }: SatisfactionSurveyModalProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const router = useRouter();
  const [isUnhappy, setUnhappy] = useState(false);
  const then = (tell: () => void) => () => {
    setUnhappy(false);
    tell();
  };
  const dismiss = then(onDismiss);
  return (
    <AppModal visible={isVisible} onRequestClose={dismiss}>
      <DialogBody placement="center" onClose={dismiss} bodyStyle={styles.body}>
        <AppText heading preset="headingMedium" style={styles.centred}>
          {t(isUnhappy ? 'satisfactionSurvey.feedbackTitle' : 'satisfactionSurvey.title')}
        </AppText>
        <AppText color="secondary" style={styles.centred}>
          {t(isUnhappy ? 'satisfactionSurvey.feedbackSubtitle' : 'satisfactionSurvey.description')}
        </AppText>
        {isUnhappy ? (
          <IconTextButton
            fullWidth
            title={t('satisfactionSurvey.feedbackButton')}
            onPress={then(() => {
              onDismiss();
              router.push('/inquiry?category=feedback');
            })}
          />
        ) : (
          <View style={styles.answers}>
            <IconTextButton
              variant="outline"
              title={t('satisfactionSurvey.no')}
              leftIcon={<ThumbsDown size={IconSizes.md} color={getButtonContentColor(theme, 'outline')} />}
              onPress={hasSupport() ? () => setUnhappy(true) : dismiss}
              style={styles.answer}
            />
            <IconTextButton
              title={t('satisfactionSurvey.yes')}
              leftIcon={<ThumbsUp size={IconSizes.md} color={getButtonContentColor(theme, 'primary')} />}
              onPress={then(onSatisfied)}
              style={styles.answer}
            />
          </View>
        )}
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  body: { width: '92%' },
  centred: { textAlign: 'center' },
  // Side by side where they have the room.
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  answer: { flexGrow: 1 },
});
