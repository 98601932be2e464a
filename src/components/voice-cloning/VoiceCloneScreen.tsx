import { useRouter } from 'expo-router';
import { Check, FolderSimple, Globe, LockSimple, WarningCircle } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { Choices } from '@/components/shared/Choices';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { PressableScale } from '@/components/shared/PressableScale';
import { Row, Rows } from '@/components/shared/Row';
import { Screen } from '@/components/shared/Screen';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { RequiredBadge } from '@/components/shared/SectionWrapper';
import { TextField } from '@/components/shared/TextField';
import { useAccount } from '@/hooks/account/useAccount';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { useCreateVoiceClone } from '@/hooks/voice-cloning/useCreateVoiceClone';
import { useCanSpeak } from '@/hooks/voices/useAudible';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { SoundFile } from '@/platform/soundPicker';
import { LONGEST_VOICE_NAME, MOST_VOICE_CLONES } from '@/rules/voices/voiceClone';
import { selectMayBeMinor } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { AboutVoices } from './AboutVoices';
import { VoiceUploadSection } from './VoiceUploadSection';

const GENDERS = ['female', 'male', 'other'] as const;
const LONGEST_CREATOR_NAME = 20;

/** Where a recording becomes a voice for characters. */
export function VoiceCloneScreen() {
  const { t, i18n } = useTranslation();
  const account = useAccount();
  const router = useRouter();
  const isProfileRead = useAppSelector(({ auth }) => !!auth.profile);
  const mayBeMinor = useAppSelector(selectMayBeMinor);
  const isSilent = useCanSpeak(i18n.language) === false;
  return (
    <Screen>
      {!account || !isProfileRead ? (
        <ScreenLoadingView />
      ) : mayBeMinor ? (
        <Notice message={t('voiceCloning.create.adultsOnly')} />
      ) : isSilent ? (
        <Notice
          guide="voice"
          message={t('voiceCloning.notYet')}
          action={t('voiceCloning.management.title')}
          onAction={() => router.push('/voice-clone/management')}
        />
      ) : (
        // Nobody finds the recording of the last account.
        <VoiceForm key={account.userId} />
      )}
    </Screen>
  );
}

function VoiceForm() {
  const { t } = useTranslation();
  const router = useRouter();
  const theme = useTheme();
  const { palette } = theme.colors;
  const { create, isCreating, cost, canPay, count, isCountUnavailable, isFull, points } =
    useCreateVoiceClone();
  const [sound, setSound] = useState<SoundFile | null>(null);
  const [name, setName] = useState('');
  const [gender, setGender] = useState<(typeof GENDERS)[number]>('other');
  const [isPublic, setPublic] = useState(false);
  const [creatorName, setCreatorName] = useState('');
  const [isOwnAdultVoice, setOwnAdultVoice] = useState(false);
  const [isExplained, setExplained] = useState(false);
  const onLaidOut = useLocalTabFlow(count !== undefined || isCountUnavailable);
  const canCreate = sound && name.trim() && isOwnAdultVoice && canPay && !isFull;
  const Shown = isPublic ? Globe : LockSimple;

  return (
    <View onLayout={onLaidOut} style={styles.form}>
      <View style={styles.introduction}>
        <AppText preset="bodyLargeBold" style={styles.centred}>
          {t('voiceCloning.heroSubtitle')}
        </AppText>
        <AppText preset="bodySmall" color="secondary" style={styles.centred}>
          {t('voiceCloning.onlyHeight')}
        </AppText>
        <PressableScale onPress={() => setExplained(true)} style={styles.link}>
          <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
            {t('voiceCloning.learnMore')}
          </AppText>
        </PressableScale>
      </View>
      <VoiceUploadSection selected={sound} onAudioSelected={setSound} disabled={isCreating} />
      <Card>
        <View style={styles.field}>
          <View style={styles.line}>
            <AppText preset="bodySmallBold">{t('voiceCloning.create.nameLabel')}</AppText>
            <RequiredBadge />
          </View>
          <TextField
            accessibilityLabel={t('voiceCloning.create.nameLabel')}
            label={t('voiceCloning.create.namePlaceholder')}
            maxLength={LONGEST_VOICE_NAME}
            editable={!isCreating}
            value={name}
            onChangeText={setName}
          />
        </View>
        <View style={styles.field}>
          <AppText preset="bodySmallBold">{t('character.gender.title')}</AppText>
          <Choices
            look="tiles"
            label={t('character.gender.title')}
            choices={GENDERS.map((value) => ({ value, label: t(`character.gender.${value}`) }))}
            value={gender}
            onChange={setGender}
            disabled={isCreating}
          />
        </View>
      </Card>
      <Rows>
        <Row
          icon={Shown}
          title={t('voiceCloning.create.publicToggleTitle')}
          caption={t('voiceCloning.create.publicToggleDescription')}
          isOn={isPublic}
          disabled={isCreating}
          onPress={() => {
            // What was agreed to were other words.
            if (!isPublic) setOwnAdultVoice(false);
            setPublic(!isPublic);
          }}
        />
        {isPublic ? (
          <View style={styles.creator}>
            <TextField
              label={t('voiceCloning.create.creatorNameLabel')}
              placeholder={t('voiceCloning.create.creatorNamePlaceholder')}
              maxLength={LONGEST_CREATOR_NAME}
              editable={!isCreating}
              value={creatorName}
              onChangeText={setCreatorName}
            />
          </View>
        ) : null}
        <Row
          control="checkbox"
          title={t(isPublic ? 'voiceCloning.create.ownVoiceShared' : 'voiceCloning.create.ownVoice')}
          isOn={isOwnAdultVoice}
          disabled={isCreating}
          onPress={() => setOwnAdultVoice(!isOwnAdultVoice)}
        />
      </Rows>
      <Storage shown={isCountUnavailable ? '—' : formatNumber(count ?? 0)} isFull={isFull} />
      <AppText
        preset="bodySmall"
        style={[styles.centred, { color: canPay ? undefined : palette.error.text }]}
      >
        {`${t('points.pointsBalance')}: ${formatNumber(points)}`}
      </AppText>
      {canPay ? null : (
        <IconTextButton
          fullWidth
          variant="outline"
          title={t('points.getMore')}
          onPress={() => router.push('/points')}
        />
      )}
      <IconTextButton
        fullWidth
        size="large"
        title={
          isCreating
            ? t('voiceCloning.upload.uploading')
            : `${t('voiceCloning.create.button')} (${t('voiceCloning.cost', { cost })})`
        }
        leftIcon={
          <Check
            size={IconSizes.lg}
            weight="bold"
            color={getButtonContentColor(theme, 'primary', !canCreate)}
          />
        }
        loading={isCreating}
        disabled={!canCreate}
        onPress={() => sound && create({ sound, name, gender, isPublic, creatorName, isOwnAdultVoice })}
      />
      <AboutVoices visible={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}

/** How many of the places for voices are taken, and the way to them. */
function Storage({ shown, isFull }: { shown: string; isFull: boolean }) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette, ui } = useTheme().colors;
  return (
    <View>
      <View style={styles.storage}>
        <View style={styles.line}>
          <FolderSimple size={IconSizes.md} color={ui.text.secondary} />
          <AppText>{`${t('voiceCloning.storageLimit.title')} ${shown}/${formatNumber(MOST_VOICE_CLONES)}`}</AppText>
        </View>
        <PressableScale
          accessibilityRole="link"
          onPress={() => router.push('/voice-clone/management')}
          style={styles.link}
        >
          <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
            {t('voiceCloning.management.title')}
          </AppText>
        </PressableScale>
      </View>
      {isFull ? (
        <View role="alert" style={[styles.line, styles.warning, { borderColor: palette.error.text }]}>
          <WarningCircle size={IconSizes.md} color={palette.error.text} style={styles.icon} />
          <AppText preset="bodySmall" style={[styles.shrinking, { color: palette.error.text }]}>
            {t('voiceCloning.storageLimitReached')}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: SPACING.md, width: '100%', maxWidth: 440, alignSelf: 'center' },
  introduction: { alignItems: 'center', gap: SPACING.sm },
  centred: { textAlign: 'center' },
  link: { justifyContent: 'center', minHeight: MIN_TOUCH_SIZE, paddingHorizontal: SPACING.sm },
  field: { gap: SPACING.xs },
  creator: { padding: SPACING.md },
  storage: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  warning: { padding: SPACING.sm, borderWidth: 1, borderRadius: BORDER_RADIUS.sm },
  icon: { flexShrink: 0 },
  shrinking: { flexShrink: 1 },
});
