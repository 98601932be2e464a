import { Globe, LockSimple, PencilSimple, Trash, User } from 'phosphor-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { HapticSwitch } from '@/components/shared/HapticSwitch';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { TextField } from '@/components/shared/TextField';
import { getDeleteVoiceCloneUseCase } from '@/domain/voice-cloning/deleteVoiceClone';
import { useAccount } from '@/hooks/account/useAccount';
import { useAction } from '@/hooks/shared/useAction';
import { VOICE_CLONES_KEY } from '@/hooks/voice-cloning/useUserVoiceClones';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { LONGEST_VOICE_NAME, type UserVoiceClone } from '@/rules/voices/voiceClone';
import type { AccountScope } from '@/services/account/accountScope';
import { nameInWords } from '@/services/voice-cloning/refusals';
import { updateVoiceCloneName, updateVoiceCloneVisibility } from '@/services/voice-cloning/userVoiceClones';
import { selectMayBeMinor } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { Fact, useVoiceState, VoiceFacts } from './VoiceFacts';
import { VoicePreview, type useVoicePlayer } from './VoicePreview';

interface VoiceCloneItemProps {
  voice: UserVoiceClone;
  player: ReturnType<typeof useVoicePlayer>;
  /** One voice is renamed at a time. */
  isRenamed: boolean;
  rename: (isBegun: boolean) => void;
}

/** One of the user's voices, with what can be done with it. */
export function VoiceCloneItem({ voice, player, isRenamed, rename }: VoiceCloneItemProps) {
  const { name, status } = voice;
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const state = useVoiceState(voice);
  const mayShare = !useAppSelector(selectMayBeMinor);
  const account = useAccount();
  const [remove, isRemoving] = useAction((owner) => getDeleteVoiceCloneUseCase().execute(owner, voice), {
    refresh: [VOICE_CLONES_KEY],
    failed: 'voiceCloning.management.deleteError',
    succeeded: ['common.success.title', 'voiceCloning.management.deleteSuccess'],
    done() {
      if (player.currentAudioUrl === voice.previewAudioUrl) player.stopAudio();
    },
  });

  async function confirmRemoval() {
    const names = account ? await getDeleteVoiceCloneUseCase().findNames(account, voice) : [];
    const isAgreed = await askToConfirm({
      title: t('common.confirm'),
      message: [
        t('voiceCloning.management.deleteConfirm'),
        ...(names.length ? [t('voiceCloning.management.deleteReplaces', { names: names.join(' · ') })] : []),
      ].join('\n\n'),
      confirm: t('common.delete'),
      isDestructive: true,
    });
    if (isAgreed) await remove();
  }

  const gender = ['female', 'male'].includes(voice.gender) ? (voice.gender as 'female' | 'male') : 'other';
  return (
    <Card style={styles.item}>
      {isRenamed ? (
        <NewName voice={voice} onEnd={() => rename(false)} />
      ) : (
        <View style={styles.line}>
          <View style={styles.grown}>
            <AppText heading preset="headingSmall">
              {name}
            </AppText>
            <View style={styles.state}>
              <View style={[styles.dot, { backgroundColor: state.color }]} />
              <AppText preset="bodySmall" style={{ color: state.color }}>
                {state.text}
              </AppText>
            </View>
          </View>
          <PressableScale
            accessibilityLabel={`${name}: ${t('common.edit')}`}
            onPress={() => rename(true)}
            style={styles.icon}
          >
            <PencilSimple size={IconSizes.md} color={ui.text.secondary} />
          </PressableScale>
          <PressableScale
            accessibilityLabel={`${name}: ${t('common.delete')}`}
            accessibilityState={{ busy: isRemoving, disabled: isRemoving }}
            disabled={isRemoving}
            onPress={() => void confirmRemoval()}
            style={styles.icon}
          >
            {isRemoving ? (
              <ActivityIndicator size="small" color={ui.text.secondary} />
            ) : (
              <Trash size={IconSizes.md} color={ui.text.secondary} />
            )}
          </PressableScale>
        </View>
      )}
      {status === 'OK' && mayShare ? <Sharing voice={voice} /> : null}
      <VoiceFacts voice={voice}>
        <Fact icon={User} label={t('character.gender.title')}>
          {t(`character.gender.${gender}`)}
        </Fact>
      </VoiceFacts>
      <VoicePreview voice={voice} player={player} />
    </Card>
  );
}

function NewName({ voice: { id, name }, onEnd }: { voice: UserVoiceClone; onEnd: () => void }) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState(name);
  const rename = (account: AccountScope) =>
    updateVoiceCloneName(account, id, typed.trim()).catch((error) => {
      throw nameInWords(error);
    });
  const [save, isSaving] = useAction(rename, {
    refresh: [VOICE_CLONES_KEY],
    failed: 'voiceCloning.management.nameUpdateError',
    succeeded: ['common.success.title', 'voiceCloning.management.nameUpdated'],
    done: onEnd,
  });
  const submit = () => (typed.trim() && typed.length <= LONGEST_VOICE_NAME ? save() : undefined);
  return (
    <View style={styles.item}>
      <TextField
        autoFocus
        label={t('voiceCloning.create.nameLabel')}
        maxLength={LONGEST_VOICE_NAME}
        returnKeyType="done"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={submit}
      />
      <View style={styles.line}>
        <IconTextButton
          size="compact"
          variant="ghost"
          title={t('common.cancel')}
          accessibilityLabel={`${name}: ${t('common.cancel')}`}
          onPress={onEnd}
          style={styles.grown}
        />
        <IconTextButton
          size="compact"
          title={t('common.save')}
          accessibilityLabel={`${name}: ${t('common.save')}`}
          loading={isSaving}
          disabled={!typed.trim()}
          onPress={submit}
          style={styles.grown}
        />
      </View>
    </View>
  );
}

/** Whether others may use the voice. */
function Sharing({ voice: { id, isPublic } }: { voice: UserVoiceClone }) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const [share, isSharing] = useAction(
    (account, isShared: boolean) => updateVoiceCloneVisibility(account, id, isShared),
    {
      refresh: [VOICE_CLONES_KEY],
      failed: 'voiceCloning.management.visibilityError',
      succeeded: ['common.success.title', 'voiceCloning.management.visibilityUpdated'],
    },
  );
  const Shown = isPublic ? Globe : LockSimple;
  const label = t(isPublic ? 'voiceCloning.management.isPublic' : 'voiceCloning.management.isPrivate');
  return (
    <View style={styles.line}>
      <Shown size={IconSizes.md} color={ui.text.secondary} />
      <AppText style={styles.grown}>{label}</AppText>
      <HapticSwitch
        accessibilityLabel={t('voiceCloning.create.publicToggleTitle')}
        value={isPublic}
        disabled={isSharing}
        onValueChange={share}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: SPACING.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  grown: { flex: 1 },
  state: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  dot: { width: 8, height: 8, borderRadius: 4 },
  icon: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
