import { CheckSquare, FileText, ShieldCheck, Square } from 'phosphor-react-native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { getScrim } from '@/components/shared/overlayParts';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation, type TextKey } from '@/i18n';
import { isRightToLeft } from '@/platform/direction';
import { showDialog } from '@/platform/dialog';
import type { AiListener, AiListeners } from '@/rules/launch/functions';
import type { DueConsent } from '@/services/launch/aiConsent';
import {
  getPrivacyPolicyUrl,
  getTermsOfServiceUrl,
  openPrivacyPolicy,
  openTermsOfService,
} from '@/services/launch/legalPages';
import {
  BORDER_RADIUS,
  IconSizes,
  MIN_TOUCH_SIZE,
  SPACING,
  useTheme,
  useThemedStyles,
  type Theme,
} from '@/theme';

/** Below it every line counts. */
const SMALL_HEIGHT = 640;

interface AgreementProps {
  updateInfo: DueConsent;
  /** Who has said that they are under 18 isn't asked to state the opposite. */
  asksAge: boolean;
  onContinue: () => void;
}

interface PrivacyPolicyUpdateModalProps extends Omit<AgreementProps, 'updateInfo'> {
  isVisible: boolean;
  updateInfo: DueConsent | null;
}

/** Says who gets what the user gives to the AI features. The only way on is to agree. */
export function PrivacyPolicyUpdateModal({ isVisible, updateInfo, ...props }: PrivacyPolicyUpdateModalProps) {
  if (!updateInfo) return null;
  return (
    <AppModal visible={isVisible}>
      <Agreement {...props} updateInfo={updateInfo} />
    </AppModal>
  );
}

interface Box {
  label: TextKey;
  open?: (language: string) => void;
}

/** Nobody agrees to what they can't read. */
function getBoxes(asksAge: boolean, isHosted: boolean): Box[] {
  const texts = 'settings.privacyPolicyUpdate' as const;
  const privacy = isHosted
    ? (`${texts}.checkboxPrivacy` as const)
    : (`${texts}.checkboxPrivacyAlone` as const);
  return [
    ...(getTermsOfServiceUrl()
      ? [{ label: `${texts}.checkboxTerms` as const, open: openTermsOfService }]
      : []),
    ...(getPrivacyPolicyUrl() ? [{ label: privacy, open: openPrivacyPolicy }] : []),
    ...(asksAge ? [{ label: 'common.safeFilter.ageConfirmation' as const }] : []),
  ];
}

function Agreement({ updateInfo: { listeners }, asksAge, onContinue }: AgreementProps) {
  const { t, i18n } = useTranslation();
  const { palette } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  const { height } = useFrameSize();
  const boxes = getBoxes(asksAge, listeners.isHosted);
  const [ticked, setTicked] = useState<readonly TextKey[]>([]);
  const isAllTicked = ticked.length === boxes.length;

  const asksTerms = getTermsOfServiceUrl() !== null;
  const reason = asksTerms ? (asksAge ? 'AlertMessage' : 'Terms') : asksAge ? 'Age' : 'Data';
  const need = t(`settings.privacyPolicyUpdate.decline${reason}`);

  return (
    <View tabIndex={-1} style={styles.scrim}>
      <View style={styles.card}>
        <ScrollView alwaysBounceVertical={false} style={styles.texts} contentContainerStyle={styles.content}>
          {height < SMALL_HEIGHT ? null : (
            <View style={styles.badge}>
              <ShieldCheck size={IconSizes.xl} color={palette.primary.text} />
            </View>
          )}
          <AppText heading preset="headingMedium" style={styles.centered}>
            {t('settings.privacyPolicyUpdate.title')}
          </AppText>
          <AiDataSharing listeners={listeners} />
        </ScrollView>
        <ScrollView
          alwaysBounceVertical={false}
          style={styles.answers}
          contentContainerStyle={styles.content}
        >
          {boxes.length ? (
            <View style={styles.boxes}>
              {boxes.length > 1 ? (
                <View style={styles.all}>
                  <TickBox
                    label={t('settings.privacyPolicyUpdate.checkAll')}
                    isTicked={isAllTicked}
                    onPress={() => setTicked(isAllTicked ? [] : boxes.map(({ label }) => label))}
                  />
                </View>
              ) : null}
              {boxes.map(({ label, open }) => (
                <TickBox
                  key={label}
                  label={t(label)}
                  isTicked={ticked.includes(label)}
                  onPress={() =>
                    setTicked(
                      ticked.includes(label) ? ticked.filter((other) => other !== label) : [...ticked, label],
                    )
                  }
                  onOpen={open && (() => open(i18n.language))}
                />
              ))}
            </View>
          ) : null}
          {/* Nobody has to decline to learn what that means. */}
          <AppText preset="bodySmall" color="secondary" style={styles.centered}>
            {need}
          </AppText>
          <View style={styles.buttons}>
            <IconTextButton
              fullWidth
              title={t('settings.privacyPolicyUpdate.agreeAndStart')}
              disabled={!isAllTicked}
              onPress={onContinue}
            />
            <IconTextButton
              fullWidth
              size="compact"
              variant="ghost"
              title={t('settings.privacyPolicyUpdate.decline')}
              onPress={() => showDialog(t('settings.privacyPolicyUpdate.declineAlertTitle'), need)}
            />
          </View>
        </ScrollView>
      </View>
    </View>
  );
}

/** Who gets what the user gives to the AI features. */
export const AiDataSharing = ({ listeners }: { listeners: AiListeners }) =>
  listeners.isHosted ? <HostedServices /> : <OwnModels {...listeners} />;

/** The outside services that the makers of the app work with. */
function HostedServices() {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <AppText style={styles.centered}>{t('settings.privacyPolicyUpdate.body')}</AppText>
      <List
        title={t('settings.privacyPolicyUpdate.dataTitle')}
        items={t('settings.privacyPolicyUpdate.dataItems', { returnObjects: true })}
      />
      <List
        title={t('settings.privacyPolicyUpdate.recipientsTitle')}
        items={t('settings.privacyPolicyUpdate.recipientsItems', { returnObjects: true })}
      />
      <AppText preset="bodySmall" color="secondary" style={styles.list}>
        {t('settings.privacyPolicyUpdate.purpose')}
      </AppText>
    </>
  );
}

const MODELS = ['chat', 'speech', 'pictures'] as const;

/** The models that somebody has named for this app; without any, nothing leaves the device. */
function OwnModels(listeners: Extract<AiListeners, { isHosted: false }>) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const nameOf = ({ model, host }: AiListener) => ({
    model: model ?? t('settings.privacyPolicyUpdate.ownAi.someModel'),
    place: host ?? t('settings.privacyPolicyUpdate.ownAi.thisComputer'),
  });
  const models = MODELS.flatMap((use) => {
    const listener = listeners[use];
    return listener ? t(`settings.privacyPolicyUpdate.ownAi.${use}`, nameOf(listener)) : [];
  });
  return (
    <>
      <AppText style={styles.centered}>
        {t(`settings.privacyPolicyUpdate.ownAi.${models.length ? 'models' : 'companion'}`)}
      </AppText>
      {models.length ? <List items={models} /> : null}
      <AppText preset="bodySmall" color="secondary" style={styles.centered}>
        {models.length ? `${t('settings.privacyPolicyUpdate.ownAi.rest')} ` : null}
        {t('settings.privacyPolicyUpdate.ownAi.services')}
      </AppText>
    </>
  );
}

/** An item may begin with a name in Latin letters, which doesn't make it run from left to right. */
function List({ title, items }: { title?: string; items: readonly string[] }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.list}>
      {title ? <AppText preset="bodySmallBold">{title}</AppText> : null}
      {items.map((item) => (
        <View key={item} style={styles.item}>
          <View style={styles.bullet} />
          <AppText preset="bodySmall" style={styles.rest}>
            {isRightToLeft() ? `\u200F${item}` : item}
          </AppText>
        </View>
      ))}
    </View>
  );
}

interface TickBoxProps {
  label: string;
  isTicked: boolean;
  onPress: () => void;
  /** Opens what the box speaks of. */
  onOpen?: () => void;
}

function TickBox({ label, isTicked, onPress, onOpen }: TickBoxProps) {
  const { palette, ui } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  const Icon = isTicked ? CheckSquare : Square;
  return (
    <View style={styles.row}>
      <PressableScale
        role="checkbox"
        aria-checked={isTicked}
        haptic="selection"
        onPress={onPress}
        style={[styles.row, styles.rest]}
      >
        <Icon
          size={22}
          color={isTicked ? palette.primary.text : ui.text.secondary}
          weight={isTicked ? 'fill' : 'regular'}
        />
        <AppText preset="bodySmall" style={styles.rest}>
          {label}
        </AppText>
      </PressableScale>
      {onOpen ? (
        <PressableScale role="link" aria-label={label} onPress={onOpen} style={styles.link}>
          <FileText size={IconSizes.sm} color={palette.primary.text} />
        </PressableScale>
      ) : null}
    </View>
  );
}

const createStyles = (theme: Theme) => {
  const { colors } = theme;
  return StyleSheet.create({
    // The browser's focus lands here first; a ring around a box would ask for a tick.
    scrim: {
      flex: 1,
      outlineWidth: 0,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SPACING.md,
      backgroundColor: getScrim(theme),
    },
    card: {
      width: '100%',
      maxWidth: 600,
      maxHeight: '92%',
      borderRadius: BORDER_RADIUS.xxl,
      backgroundColor: colors.ui.background.paper,
    },
    // What is to be answered stays in sight while the texts scroll; only very large type makes it scroll, too.
    texts: { flexGrow: 0, flexShrink: 1000, minHeight: 120 },
    answers: { flexGrow: 0, flexShrink: 1 },
    content: {
      alignItems: 'center',
      gap: SPACING.md,
      paddingHorizontal: SPACING.lg,
      paddingVertical: SPACING.md,
    },
    badge: {
      width: 64,
      height: 64,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS.xxxl,
      backgroundColor: colors.nuvel.softPrimary,
    },
    centered: { textAlign: 'center' },
    list: { alignSelf: 'stretch', gap: SPACING.xs },
    item: { flexDirection: 'row', gap: SPACING.sm },
    bullet: {
      width: 5,
      height: 5,
      marginTop: 7,
      borderRadius: 3,
      backgroundColor: colors.palette.primary.main,
    },
    boxes: {
      alignSelf: 'stretch',
      paddingHorizontal: SPACING.sm,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.default,
    },
    all: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.ui.border },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      minHeight: MIN_TOUCH_SIZE,
      paddingVertical: SPACING.xxs,
    },
    // A long word in large type is parted rather than cut.
    rest: { flex: 1, minWidth: 0 },
    link: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
    buttons: { alignSelf: 'stretch', gap: SPACING.xs },
  });
};
