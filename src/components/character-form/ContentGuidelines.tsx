import { Warning } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { getTermsOfServiceUrl, openTermsOfService } from '@/services/launch/legalPages';
import { IconSizes, SPACING, useTheme } from '@/theme';

/** What holds for characters that others meet. */
export function ContentGuidelines() {
  const { t, i18n } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <Card>
      <View style={styles.guidelines}>
        <Warning size={IconSizes.sm} color={palette.warning.main} />
        <AppText preset="bodySmall" color="secondary" style={styles.rest}>
          {t('character.wizard.step5.contentGuidelines')}
        </AppText>
      </View>
      {getTermsOfServiceUrl(i18n.language) ? (
        <IconTextButton
          variant="ghost"
          size="compact"
          title={t('common.links.terms')}
          onPress={() => openTermsOfService(i18n.language)}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  guidelines: { flexDirection: 'row', gap: SPACING.sm },
  rest: { flex: 1 },
});
