import { CheckCircle, Feather, FilmSlate, Info } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { getAvailableAIModels, resolveChatModel, type ChatModel } from '@/rules/chat/models';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const ICONS = { gemini: Feather, qwen: FilmSlate };

interface ModelSelectionSectionProps {
  /** What this chat may be. It decides which styles are offered. */
  verdict: ContentVerdict;
  currentModel: ChatModel;
  onSelect: (model: ChatModel) => void;
}

/** The choice between the styles in which characters chat. */
export function ModelSelectionSection({ verdict, currentModel, onSelect }: ModelSelectionSectionProps) {
  const { t } = useTranslation();
  const { palette, ui, nuvel } = useTheme().colors;
  const selected = resolveChatModel(currentModel, verdict);
  return (
    <View style={styles.section}>
      <View role="radiogroup" aria-label={t('chat.modelSelection.title')} style={styles.section}>
        {getAvailableAIModels(verdict).map((model) => {
          const isSelected = model === selected;
          const Icon = ICONS[model];
          return (
            <PressableScale
              key={model}
              role="radio"
              aria-checked={isSelected}
              haptic="selection"
              scaleTo={PRESS_SCALE.subtle}
              onPress={() => onSelect(model)}
              style={[
                styles.card,
                {
                  backgroundColor: isSelected ? palette.primary.light : ui.background.card,
                  borderColor: isSelected ? palette.primary.main : ui.border,
                },
              ]}
            >
              <View
                style={[
                  styles.icon,
                  { backgroundColor: isSelected ? ui.background.card : nuvel.softPrimary },
                ]}
              >
                <Icon size={IconSizes.sm} color={palette.primary.text} />
              </View>
              <View style={styles.texts}>
                <AppText preset="bodyMediumBold">{t(`chat.modelSelection.models.${model}.title`)}</AppText>
                {model === 'qwen' && (
                  <View style={styles.badges}>
                    {(['recommended', 'adultBadge'] as const).map((badge) => (
                      <AppText
                        key={badge}
                        preset="captionBold"
                        style={[
                          styles.badge,
                          { backgroundColor: palette.secondary.main, color: palette.secondary.contrast },
                        ]}
                      >
                        {t(`chat.modelSelection.models.qwen.${badge}`)}
                      </AppText>
                    ))}
                  </View>
                )}
                <AppText preset="bodySmall" color="secondary">
                  {t(`chat.modelSelection.models.${model}.description`)}
                </AppText>
              </View>
              {isSelected ? (
                <CheckCircle size={22} weight="fill" color={palette.primary.main} />
              ) : (
                <View style={[styles.unchecked, { borderColor: ui.text.disabled }]} />
              )}
            </PressableScale>
          );
        })}
      </View>
      <View style={styles.notice}>
        <Info size={14} color={ui.text.secondary} />
        <AppText preset="caption" color="secondary" style={styles.texts}>
          {t('chat.modelSelection.notice')}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.md,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.xl,
  },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  texts: { flex: 1, gap: SPACING.xs },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
  badge: { paddingHorizontal: SPACING.sm, paddingVertical: SPACING.xxs, borderRadius: BORDER_RADIUS.pill },
  unchecked: { width: 20, height: 20, margin: 1, borderWidth: 1.5, borderRadius: BORDER_RADIUS.pill },
  notice: { flexDirection: 'row', gap: SPACING.xs },
});
