import { useLocalSearchParams, useRouter } from 'expo-router';
import { CheckCircle, Clock, Headphones, ListBullets, WarningCircle } from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Screen } from '@/components/shared/Screen';
import { MAX_VOICE_CLONE_POLLS, useVoiceCloneStatus } from '@/hooks/voice-cloning/useVoiceCloneStatus';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { Fact, useVoiceState, VoiceFacts } from './VoiceFacts';
import { useVoicePlayer, VoicePreview } from './VoicePreview';

/** Follows a new voice until it can be heard. */
export function VoiceCloneStatusScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const { voiceId } = useLocalSearchParams<{ voiceId?: string }>();
  const { primary } = useTheme().colors.ui.text;
  const player = useVoicePlayer();
  return (
    <Screen from={useVoiceCloneStatus(voiceId)}>
      {({ voice, checks }) => (
        <>
          <Hero voice={voice} />
          <Card>
            {voice.status === 'DEPLOYING' ? <Waiting checks={checks} /> : null}
            <VoicePreview voice={voice} player={player} />
            <VoiceFacts voice={voice}>
              <Fact icon={Headphones} label={t('voiceCloning.create.nameLabel')}>
                {voice.name}
              </Fact>
            </VoiceFacts>
          </Card>
          <IconTextButton
            fullWidth
            variant="secondary"
            title={t('voiceCloning.management.title')}
            leftIcon={<ListBullets size={IconSizes.md} color={primary} />}
            onPress={() => router.push('/voice-clone/management')}
          />
          <IconTextButton
            fullWidth
            variant="ghost"
            title={t('common.close')}
            onPress={() => (router.canGoBack() ? router.back() : router.replace('/voice-clone'))}
          />
        </>
      )}
    </Screen>
  );
}

function Hero({ voice }: { voice: UserVoiceClone }) {
  const { t } = useTranslation();
  const { text, color } = useVoiceState(voice);
  const [StateIcon, title, subtitle] =
    voice.status === 'OK'
      ? [CheckCircle, t('voiceCloning.status.completed'), t('voiceCloning.status.completedMessage')]
      : voice.status === 'DEPLOYING'
        ? [Clock, t('voiceCloning.status.processing'), t('voiceCloning.status.processingMessage')]
        : [WarningCircle, text, t('voiceCloning.status.unavailableMessage')];
  return (
    <View style={styles.hero}>
      <View style={styles.cat}>
        <GuideCat pose="voice" />
      </View>
      <AppText heading preset="headingLarge" style={styles.centred}>
        {voice.name}
      </AppText>
      <View accessibilityLiveRegion="polite" style={styles.state}>
        <StateIcon size={IconSizes.lg} weight="fill" color={color} />
        <AppText preset="headingSmall" style={[styles.shrinking, { color }]}>
          {title}
        </AppText>
      </View>
      <AppText color="secondary" style={styles.centred}>
        {subtitle}
      </AppText>
    </View>
  );
}

function Waiting({ checks }: { checks: number }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const count = `${formatNumber(checks)}/${formatNumber(MAX_VOICE_CLONE_POLLS)}`;
  return (
    <View style={styles.state}>
      <ActivityIndicator color={palette.primary.main} />
      <AppText preset="bodySmall" color="secondary" style={styles.shrinking}>
        {t('voiceCloning.status.waitingMessage')}
        {checks ? ` (${count}${t('voiceCloning.status.checking')})` : ''}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: SPACING.sm },
  cat: { width: 104, height: 110 },
  centred: { textAlign: 'center' },
  state: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  shrinking: { flexShrink: 1 },
});
