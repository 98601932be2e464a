import { useRouter } from 'expo-router';
import {
  CaretDown,
  CaretLeft,
  Image as PictureIcon,
  Info,
  MusicNotes,
  SpeakerHigh,
  SpeakerSlash,
} from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { LiquidGlassSurface } from '@/components/shared/LiquidGlassSurface';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { getIntimacyLevelName } from '@/rules/relationship/levelTexts';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';
import { headerTitleTextStyle } from '@/theme/navigation';

import { RoundButton } from './RoundButton';

const NARROW = 360;

/** An action that is missing has no button. */
interface ImmersiveChatHeaderProps {
  characterName: string;
  /** As far as this user may see it. */
  intimacyLevel?: number;
  currentModelLabel?: string;
  /** The kind of conversation decides on the model. */
  isModelLocked?: boolean;
  isTrial?: boolean;
  trialRemainingCount?: number;
  enableVoiceSynthesis?: boolean;
  /** Points. */
  voiceCostPerMessage: number;
  isBgmPlaying?: boolean;
  isGeneratingMedia?: boolean;
  /** One screen back otherwise. */
  onBack?: () => void;
  onOpenHeaderSheet?: () => void;
  onToggleVoiceSynthesis?: () => void;
  onOpenBgmSheet?: () => void;
  onOpenMediaSheet?: () => void;
  onCharacterInfoPress?: () => void;
}

/** Whom the user talks to, over the picture of the chat. */
export function ImmersiveChatHeader({
  characterName,
  intimacyLevel,
  currentModelLabel,
  isModelLocked = false,
  isTrial = false,
  trialRemainingCount,
  enableVoiceSynthesis = true,
  voiceCostPerMessage,
  isBgmPlaying = false,
  isGeneratingMedia = false,
  onBack,
  onOpenHeaderSheet,
  onToggleVoiceSynthesis,
  onOpenBgmSheet,
  onOpenMediaSheet,
  onCharacterInfoPress,
}: ImmersiveChatHeaderProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const theme = useTheme();
  const { palette, ui, nuvel } = theme.colors;
  const { top } = useSafeAreaInsets();

  const openSheet = isTrial ? undefined : onOpenHeaderSheet;
  const model = isTrial ? undefined : currentModelLabel;
  const level = intimacyLevel === undefined ? undefined : getIntimacyLevelName(intimacyLevel, t);
  const subtitle = [level, model].filter(Boolean).join(' · ');
  // The touch areas stay as large.
  const button = useFrameSize().width < NARROW && styles.smaller;
  const SpeakerIcon = enableVoiceSynthesis ? SpeakerHigh : SpeakerSlash;

  return (
    <View style={[styles.place, { paddingTop: top + SPACING.xs }]}>
      <LiquidGlassSurface fallbackColor={ui.background.default} style={styles.bar}>
        <RoundButton
          accessibilityLabel={t('common.back')}
          color={ui.background.paper}
          style={button}
          onPress={() => (onBack ? onBack() : router.back())}
        >
          <RTLFlip>
            <CaretLeft size={IconSizes.md} weight="bold" color={ui.text.primary} />
          </RTLFlip>
        </RoundButton>
        <View accessibilityRole="header" style={styles.title}>
          <PressableScale
            accessibilityRole="button"
            accessibilityLabel={[characterName, t('chat.intimacy.title'), currentModelLabel]
              .filter(Boolean)
              .join(', ')}
            accessibilityState={{ disabled: !openSheet }}
            disabled={!openSheet}
            onPress={openSheet && (() => openSheet())}
            style={styles.name}
          >
            <AppText
              numberOfLines={1}
              style={[headerTitleTextStyle(theme), button && theme.typography.preset.bodyLargeBold]}
            >
              {characterName}
            </AppText>
            {subtitle ? (
              <View style={styles.subtitle}>
                <AppText preset="micro" color="secondary" numberOfLines={1} style={styles.shrinks}>
                  {subtitle}
                </AppText>
                {model && openSheet && !isModelLocked ? (
                  <CaretDown size={11} weight="bold" color={ui.text.secondary} style={styles.caret} />
                ) : null}
              </View>
            ) : null}
          </PressableScale>
        </View>
        {isTrial ? (
          trialRemainingCount === undefined ? null : (
            <AppText
              preset="badge"
              style={[styles.badge, { backgroundColor: nuvel.softPrimary, color: palette.primary.text }]}
            >
              {t('onboarding.trial.remaining', { count: trialRemainingCount })}
            </AppText>
          )
        ) : (
          <View style={styles.actions}>
            {onToggleVoiceSynthesis ? (
              <RoundButton
                accessibilityRole="switch"
                accessibilityState={{ checked: enableVoiceSynthesis }}
                accessibilityLabel={t(
                  enableVoiceSynthesis
                    ? 'chat.voiceToggle.accessibilityOn'
                    : 'chat.voiceToggle.accessibilityOff',
                  { cost: voiceCostPerMessage },
                )}
                color={ui.background.paper}
                style={button}
                onPress={() => onToggleVoiceSynthesis()}
              >
                <SpeakerIcon
                  size={IconSizes.sm}
                  color={ui.text[enableVoiceSynthesis ? 'secondary' : 'hint']}
                />
              </RoundButton>
            ) : null}
            {onOpenBgmSheet ? (
              <RoundButton
                accessibilityLabel={t(
                  isBgmPlaying ? 'chat.bgm.accessibilityPlaying' : 'chat.bgm.accessibilityOpen',
                )}
                color={ui.background.paper}
                style={button}
                onPress={() => onOpenBgmSheet()}
              >
                <MusicNotes
                  size={IconSizes.sm}
                  weight={isBgmPlaying ? 'fill' : 'regular'}
                  color={isBgmPlaying ? palette.primary.main : ui.text.hint}
                />
              </RoundButton>
            ) : null}
            {onOpenMediaSheet ? (
              <RoundButton
                accessibilityLabel={t('chat.mediaAction.title')}
                accessibilityState={{ busy: isGeneratingMedia }}
                color={isGeneratingMedia ? nuvel.lavender : ui.background.paper}
                style={button}
                onPress={() => onOpenMediaSheet()}
              >
                {isGeneratingMedia ? (
                  <ActivityIndicator size={18} color={ui.text.primary} />
                ) : (
                  <PictureIcon size={IconSizes.sm} color={ui.text.primary} />
                )}
              </RoundButton>
            ) : null}
            {onCharacterInfoPress ? (
              <RoundButton
                accessibilityLabel={t('character.detail.title')}
                color={ui.background.paper}
                style={button}
                onPress={() => onCharacterInfoPress()}
              >
                <Info size={IconSizes.sm} color={ui.text.primary} />
              </RoundButton>
            ) : null}
          </View>
        )}
      </LiquidGlassSurface>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACING.sm, paddingBottom: SPACING.xs },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  title: { flex: 1, minWidth: 0 },
  name: { minHeight: 44, justifyContent: 'center' },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs },
  shrinks: { flexShrink: 1 },
  caret: { flexShrink: 0 },
  smaller: { width: 36, height: 36 },
  badge: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    marginEnd: SPACING.xs,
    borderRadius: BORDER_RADIUS.md,
    overflow: 'hidden',
  },
  actions: { flexDirection: 'row', gap: SPACING.xs },
});
