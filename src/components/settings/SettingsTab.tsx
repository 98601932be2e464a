import { useRouter, type Href } from 'expo-router';
import {
  BellSimple,
  BookOpen,
  ChatCircle,
  Copyright,
  Cpu,
  DeviceMobile,
  Envelope,
  FileText,
  GearSix,
  Info,
  Lightning,
  Moon,
  Prohibit,
  Shield,
  ShieldCheck,
  ShieldSlash,
  SignOut,
  Smiley,
  SpeakerHigh,
  Sun,
  TextT,
  Trash,
} from 'phosphor-react-native';
import { useState } from 'react';
import { Linking } from 'react-native';

import { Row, Rows, type RowProps } from '@/components/shared/Row';
import type { LanguageCode } from '@/constants/languages';
import { updateChatSettings } from '@/domain/chat/chatSettings';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useSafeFilter } from '@/hooks/safety/useSafeFilter';
import { useHiddenReward } from '@/hooks/settings/useHiddenReward';
import { useLeaveAccount } from '@/hooks/settings/useLeaveAccount';
import { useNotificationSwitch } from '@/hooks/settings/useNotificationSwitch';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { appVersion, buildNumber } from '@/platform/buildSettings';
import { selectionFeedback } from '@/platform/haptics';
import { canNotify } from '@/platform/notifications';
import { showInfo } from '@/platform/toast';
import {
  getPrivacyPolicyUrl,
  getTermsOfServiceUrl,
  openPrivacyPolicy,
  openTermsOfService,
} from '@/services/launch/legalPages';
import { selectBlockedUserIds } from '@/state/slices/blockSlice';
import { setHapticsEnabled } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { hasDotFont, useTheme } from '@/theme';

import { AiDataSharingModal } from './AiDataSharingModal';
import { FontSelectionModal } from './FontSelectionModal';
import { ThemeSelectionModal } from './ThemeSelectionModal';

/** All settings of the app. What this device or account has no use for is left out. */
export function SettingsTab() {
  const { tapVersion, claimIfArmed } = useHiddenReward();
  return (
    <>
      <Appearance />
      <Experience onHapticsChanged={claimIfArmed} />
      {canNotify() ? <Notifications /> : null}
      <AppInformation onVersionPress={tapVersion} />
      <Account />
    </>
  );
}

/** A row that leads to another screen. */
function LinkRow({ to, ...row }: RowProps & { to: Href }) {
  const router = useRouter();
  return <Row haptic="light" {...row} onPress={() => router.push(to)} />;
}

const THEME_ICONS = { system: DeviceMobile, light: Sun, dark: Moon };

function Appearance() {
  const { t } = useTranslation();
  const { setting } = useTheme();
  const font = useAppSelector((state) => state.settings.fontType);
  const [dialog, setDialog] = useState<'theme' | 'font' | null>(null);
  const close = () => setDialog(null);
  return (
    <>
      <Rows title={t('settings.appearance')}>
        <Row
          icon={THEME_ICONS[setting]}
          title={t('settings.theme.title')}
          value={t(`settings.theme.${setting}`)}
          haptic="light"
          onPress={() => setDialog('theme')}
        />
        {hasDotFont() ? (
          <Row
            icon={TextT}
            title={t('settings.font.title')}
            value={t(`settings.font.${font}`)}
            haptic="light"
            onPress={() => setDialog('font')}
          />
        ) : null}
      </Rows>
      <ThemeSelectionModal visible={dialog === 'theme'} onClose={close} />
      <FontSelectionModal visible={dialog === 'font'} onClose={close} />
    </>
  );
}

const LANGUAGES = {
  ja: 'japanese',
  en: 'english',
  fr: 'french',
  pt: 'portuguese',
  ar: 'arabic',
  es: 'spanish',
  id: 'indonesian',
  vi: 'vietnamese',
  de: 'german',
  ko: 'korean',
  zh: 'chineseSimplified',
  'zh-TW': 'chineseTraditional',
} as const satisfies Record<LanguageCode, string>;

function Experience({ onHapticsChanged }: { onHapticsChanged: () => void }) {
  const { t, i18n } = useTranslation();
  const blocked = useAppSelector(selectBlockedUserIds).length;
  return (
    <Rows title={t('settings.experience')}>
      <Row
        isAction
        icon={ChatCircle}
        title={t('settings.aiResponseLanguage.title')}
        value={t(`settings.aiResponseLanguage.display.${LANGUAGES[i18n.language as LanguageCode]}`)}
        onPress={() =>
          showInfo(
            t('settings.aiResponseLanguage.title'),
            t('settings.aiResponseLanguage.deviceControlledMessage'),
          )
        }
      />
      <SafeFilterRow />
      <LinkRow
        icon={Prohibit}
        title={t('settings.block.title')}
        value={blocked ? t('settings.block.count', { count: blocked }) : undefined}
        to="/blocked-users"
      />
      <LinkRow icon={BookOpen} title={t('japaneseLearning.vTitle')} to="/vocabulary" />
      <HapticsSwitch onChanged={onHapticsChanged} />
      <AutoPlaySwitch />
    </Rows>
  );
}

/** Shows the filter; its own screen switches it. */
function SafeFilterRow() {
  const { t } = useTranslation();
  const { success, warning } = useTheme().colors.palette;
  const { isEnabled } = useSafeFilter();
  return (
    <LinkRow
      icon={isEnabled ? ShieldCheck : ShieldSlash}
      iconColor={isEnabled ? success.text : warning.text}
      title={t('settings.safeFilter.title')}
      value={
        isEnabled === null
          ? t('common.loading')
          : t(isEnabled ? 'settings.safeFilter.enabled' : 'settings.safeFilter.disabled')
      }
      to="/safe-filter"
    />
  );
}

/** The icon says too whether it is on. */
function SwitchRow(row: RowProps & { isOn: boolean }) {
  const { hint } = useTheme().colors.ui.text;
  return <Row {...row} iconColor={row.isOn ? undefined : hint} />;
}

function HapticsSwitch({ onChanged }: { onChanged: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.settings.hapticsEnabled);
  return (
    <SwitchRow
      icon={Lightning}
      title={t('settings.haptics')}
      isOn={isOn}
      onPress={() => {
        dispatch(setHapticsEnabled(!isOn));
        // Off as they were, the row itself gave none.
        if (!isOn) void selectionFeedback(true);
        onChanged();
      }}
    />
  );
}

function AutoPlaySwitch() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.chatSettings.settings.autoPlayAudio) ?? true;
  const [change, isBusy] = useAction(() => dispatch(updateChatSettings({ autoPlayAudio: !isOn })).unwrap(), {
    failed: 'settings.saveError.message',
  });
  return (
    <SwitchRow
      icon={SpeakerHigh}
      title={t('settings.autoPlayAudio.title')}
      isOn={isOn}
      busy={isBusy}
      onPress={change}
    />
  );
}

function Notifications() {
  const { t } = useTranslation();
  const { hint } = useTheme().colors.ui.text;
  const { isOn, press } = useNotificationSwitch();
  return (
    <Rows title={t('settings.notifications')}>
      <Row
        icon={BellSimple}
        iconColor={isOn ? undefined : hint}
        title={t('settings.pushNotifications')}
        value={t(isOn ? 'common.on' : 'common.off')}
        onPress={press}
      />
      <Row
        icon={GearSix}
        title={t('settings.notificationSettings')}
        onPress={() => void Linking.openSettings()}
      />
    </Rows>
  );
}

function AppInformation({ onVersionPress }: { onVersionPress: () => void }) {
  const { t, i18n } = useTranslation();
  const [isExplaining, setExplaining] = useState(false);
  const hasPolicy = getPrivacyPolicyUrl() !== null;
  return (
    <>
      <Rows title={t('settings.sections.info.title')}>
        <Row
          icon={Info}
          title={t('settings.sections.info.version')}
          value={`${appVersion ?? '1.0.0'} (${buildNumber})`}
          haptic="none"
          onPress={onVersionPress}
        />
        <LinkRow icon={Envelope} title={t('settings.sections.info.contact')} to="/inquiry" />
        {getTermsOfServiceUrl() ? (
          <Row
            icon={FileText}
            title={t('settings.sections.info.terms')}
            onPress={() => openTermsOfService(i18n.language)}
          />
        ) : null}
        {hasPolicy ? (
          <Row
            icon={Shield}
            title={t('settings.sections.info.privacy')}
            onPress={() => openPrivacyPolicy(i18n.language)}
          />
        ) : null}
        <Row
          icon={Cpu}
          title={t('settings.sections.info.aiDataSharing')}
          onPress={() => (hasPolicy ? openPrivacyPolicy(i18n.language) : setExplaining(true))}
        />
        <LinkRow icon={Copyright} title={t('settings.sections.info.licences')} to="/licences" />
        <LinkRow
          icon={Smiley}
          title={t('settings.sections.info.featureRequest')}
          to="/inquiry?category=featureRequest"
        />
      </Rows>
      <AiDataSharingModal visible={isExplaining} onClose={() => setExplaining(false)} />
    </>
  );
}

/** It stays when the user has left, who is told so. */
function Account() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuthState();
  const { warning } = useTheme().colors.palette;
  const [signOut, isSigningOut] = useLeaveAccount('signOut');
  const [deleteUser, isDeleting] = useLeaveAccount('delete');
  const isLeaving = isSigningOut || isDeleting;
  if (!isLoggedIn) return null;
  return (
    <Rows title={t('settings.account.title')}>
      <Row
        icon={SignOut}
        iconColor={warning.text}
        title={t('settings.account.signOut')}
        busy={isLeaving}
        onPress={signOut}
      />
      <Row
        isDestructive
        icon={Trash}
        title={t('settings.account.delete')}
        busy={isLeaving}
        onPress={deleteUser}
      />
    </Rows>
  );
}
