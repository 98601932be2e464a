import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Loaded } from '@/components/shared/Loaded';
import { Screen } from '@/components/shared/Screen';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useUserVoiceClones } from '@/hooks/voice-cloning/useUserVoiceClones';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { MOST_VOICE_CLONES } from '@/rules/voices/voiceClone';
import { SPACING, useTheme } from '@/theme';

import { VoiceCloneItem } from './VoiceCloneItem';
import { useVoicePlayer } from './VoicePreview';

const DOTS = 10;

/** The user's voices: heard, renamed, shared and deleted. */
export function VoiceCloneManagementScreen() {
  const voices = useUserVoiceClones();
  const player = useVoicePlayer();
  const { palette } = useTheme().colors;
  const paddingBottom = useBottomInset();
  const [isPulled, setPulled] = useState(false);
  const [renamed, setRenamed] = useState<string | null>(null);

  async function refresh() {
    setPulled(true);
    await voices.refetch();
    setPulled(false);
  }

  return (
    <Screen scrolls={false}>
      <Loaded from={voices}>
        {(found) => (
          <FlatList
            data={found}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <VoiceCloneItem
                voice={item}
                player={player}
                isRenamed={item.id === renamed}
                rename={(isBegun) => setRenamed(isBegun ? item.id : null)}
              />
            )}
            ListHeaderComponent={<Head count={found.length} />}
            ListEmptyComponent={Empty}
            ListFooterComponent={HowToUse}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            refreshControl={
              <RefreshControl
                refreshing={isPulled}
                onRefresh={refresh}
                tintColor={palette.primary.main}
                colors={[palette.primary.main]}
              />
            }
            contentContainerStyle={[styles.list, { paddingBottom }]}
          />
        )}
      </Loaded>
    </Screen>
  );
}

function Head({ count }: { count: number }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const filled = Math.ceil((count * DOTS) / MOST_VOICE_CLONES);
  return (
    <View style={styles.part}>
      <AppText>{t('voiceCloning.management.descriptionShort')}</AppText>
      <AppText preset="bodySmall" color="secondary">
        {t('voiceCloning.management.expirationHint')}
      </AppText>
      <Card style={styles.part}>
        <View style={styles.quota}>
          <AppText preset="bodyMediumBold">{t('voiceCloning.storageLimit.title')}</AppText>
          <AppText preset="bodyMediumBold">{`${formatNumber(count)} / ${formatNumber(MOST_VOICE_CLONES)}`}</AppText>
        </View>
        <View aria-hidden style={styles.dots}>
          {Array.from({ length: DOTS }, (_, index) => (
            <View
              key={index}
              style={[styles.dot, { backgroundColor: index < filled ? palette.primary.main : ui.border }]}
            />
          ))}
        </View>
      </Card>
    </View>
  );
}

function Empty() {
  const { t } = useTranslation();
  const router = useRouter();
  const [first, ...others] = t('voiceCloning.descriptionLong').split('\n\n');
  return (
    <Card style={styles.empty}>
      <View style={styles.cat}>
        <GuideCat pose="empty" />
      </View>
      <AppText heading preset="headingMedium" style={styles.centred}>
        {t('voiceCloning.management.empty')}
      </AppText>
      <AppText color="secondary" style={styles.centred}>
        {first}
      </AppText>
      <IconTextButton
        title={t('voiceCloning.management.createNew')}
        onPress={() => router.push('/voice-clone')}
      />
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {others.join('\n\n')}
      </AppText>
    </Card>
  );
}

function HowToUse() {
  const { t } = useTranslation();
  const steps = ['step1', 'step2', 'step3'] as const;
  return (
    <Card style={styles.part}>
      <AppText heading preset="bodyMediumBold">
        {t('voiceCloning.management.howToUseTitle')}
      </AppText>
      {steps.map((step, index) => (
        <AppText key={step} preset="bodySmall" color="secondary">
          {`${formatNumber(index + 1)}. ${t(`voiceCloning.management.${step}`)}`}
        </AppText>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACING.md, padding: SPACING.md },
  part: { gap: SPACING.sm },
  quota: { flexDirection: 'row', justifyContent: 'space-between' },
  dots: { flexDirection: 'row', gap: SPACING.xs },
  dot: { flex: 1, height: 8, borderRadius: 4 },
  empty: { alignItems: 'center' },
  cat: { width: 104, height: 110 },
  centred: { textAlign: 'center' },
});
