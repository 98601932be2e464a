import { CaretRight, Heart, Moon, Play, Sun } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GuideCat, type GuideCatPose } from '@/assets/art/GuideCat';
import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor, type ButtonSize, type ButtonVariant } from '@/components/shared/buttonTokens';
import { DialogBody } from '@/components/shared/DialogBody';
import { createTailStyle, RTLFlip } from '@/components/shared/direction';
import { HapticSwitch } from '@/components/shared/HapticSwitch';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { LoadingDotsAnimation } from '@/components/shared/LoadingDotsAnimation';
import { LoadingOverlay } from '@/components/shared/LoadingOverlay';
import { NoPoints } from '@/components/shared/NoPoints';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { SearchInputBar } from '@/components/shared/SearchInputBar';
import { useCountUp } from '@/hooks/ui/useCountUp';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { AnimatedView } from '@/platform/animated';
import { askToConfirm, showDialog } from '@/platform/dialog';
import { showError, showInfo, showSuccess, showWarning } from '@/platform/toast';
import {
  BORDER_RADIUS,
  enterFromBelow,
  IconSizes,
  SPACING,
  TYPOGRAPHY_PRESETS,
  useTheme,
  useThemedStyles,
  type Theme,
  type TypographyPreset,
} from '@/theme';

import { ScreenParts } from './ScreenParts';
import { Section } from './Section';

export const CHOICES = {
  theme: ['light', 'dark'],
  font: ['normal', 'dot'],
  language: ['en', 'ja', 'ko', 'ar'],
} as const;

export type Choices = { [K in keyof typeof CHOICES]: (typeof CHOICES)[K][number] };

const POSES: GuideCatPose[] = [
  'welcome',
  'create',
  'voice',
  'chat',
  'settings',
  'listen',
  'album',
  'safety',
  'empty',
];
const VARIANTS: ButtonVariant[] = ['primary', 'secondary', 'outline', 'ghost', 'success', 'warning'];
const SIZES: ButtonSize[] = ['compact', 'medium', 'large'];

/** Whoever looks at it takes their time. */
const LASTING = { visibilityTime: 60_000 };

type Overlay = 'sheet' | 'list' | 'dialog' | 'panel' | 'points' | null;

export function Controls({ choices, onChoose }: { choices: Choices; onChoose: (next: Choices) => void }) {
  const theme = useTheme();
  const { colors } = theme;
  const styles = useThemedStyles(createStyles);
  const { t } = useTranslation();
  const [query, setQuery] = useState('');
  const [on, setOn] = useState(true);
  const [points, setPoints] = useState(1200);
  const [overlay, setOverlay] = useState<Overlay>(null);
  const close = () => setOverlay(null);
  const counted = useCountUp(points);

  return (
    <>
      <Screen title="KOVANI" header={false} contentStyle={styles.page}>
        <AppText heading preset="headingLarge">
          KOVANI
        </AppText>
        {(Object.keys(CHOICES) as (keyof Choices)[]).map((name) => (
          <View key={name} style={styles.row}>
            {CHOICES[name].map((choice) => (
              <IconTextButton
                key={choice}
                title={choice}
                size="compact"
                variant={choices[name] === choice ? 'primary' : 'outline'}
                leftIcon={
                  name !== 'theme' ? undefined : choice === 'dark' ? (
                    <Moon
                      size={18}
                      color={getButtonContentColor(theme, choices.theme === 'dark' ? 'primary' : 'outline')}
                    />
                  ) : (
                    <Sun
                      size={18}
                      color={getButtonContentColor(theme, choices.theme === 'light' ? 'primary' : 'outline')}
                    />
                  )
                }
                onPress={() => onChoose({ ...choices, [name]: choice })}
                style={styles.choice}
              />
            ))}
          </View>
        ))}

        <Section title="Overlays">
          <IconTextButton
            title="Confirmation"
            variant="outline"
            onPress={async () => {
              const agrees = await askToConfirm({
                title: t('settings.alerts.account.signOut.title'),
                message: t('settings.alerts.account.signOut.confirmation'),
                isDestructive: true,
              });
              if (agrees) showSuccess(t('common.complete'), undefined, LASTING);
            }}
          />
          <IconTextButton
            title="Menu, then a notice"
            variant="outline"
            onPress={() => {
              showDialog(
                t('chat.messageActions'),
                '',
                [
                  { text: t('common.edit') },
                  { text: t('common.change') },
                  { text: t('common.delete'), style: 'destructive' },
                  { text: t('common.cancel'), style: 'cancel' },
                ],
                { cancelable: true },
              );
              showDialog(t('common.error.title'), t('common.error.networkTimeout'));
            }}
          />
          <View style={styles.row}>
            {[showSuccess, showError, showWarning, showInfo].map((show, index) => (
              <IconTextButton
                key={index}
                size="compact"
                variant="secondary"
                title={['Success', 'Error', 'Warning', 'Info'][index]!}
                onPress={() =>
                  show(t('points.insufficient.title'), index % 2 ? t('common.tryAgain') : undefined)
                }
                style={styles.choice}
              />
            ))}
          </View>
          {/* As tall as the screen's middle: what a long press opens comes under the finger. */}
          <PressableScale
            accessibilityLabel="Hold for a question"
            style={[styles.card, styles.held]}
            onLongPress={() =>
              void askToConfirm({ title: t('common.confirm') }).then(
                (agrees) => agrees && showSuccess(t('common.complete')),
              )
            }
          >
            <Text style={styles.text}>Hold for a question</Text>
          </PressableScale>
          <PressableScale
            accessibilityLabel="Hold for a sheet"
            style={[styles.card, styles.held]}
            onLongPress={() => setOverlay('sheet')}
          >
            <Text style={styles.text}>Hold for a sheet</Text>
          </PressableScale>
          <IconTextButton title="Sheet" variant="outline" onPress={() => setOverlay('sheet')} />
          <IconTextButton title="List sheet" variant="outline" onPress={() => setOverlay('list')} />
          <IconTextButton title="Dialog body" variant="outline" onPress={() => setOverlay('dialog')} />
          <IconTextButton title="Panel" variant="outline" onPress={() => setOverlay('panel')} />
          <IconTextButton title="No points" variant="outline" onPress={() => setOverlay('points')} />
        </Section>

        <Section title="Buttons">
          {VARIANTS.map((variant) => (
            <IconTextButton
              key={variant}
              title={variant}
              variant={variant}
              fullWidth
              leftIcon={<Heart size={IconSizes.md} color={getButtonContentColor(theme, variant)} />}
              onPress={() => showInfo(variant)}
            />
          ))}
          <View style={styles.row}>
            {SIZES.map((size) => (
              <IconTextButton
                key={size}
                title={size}
                size={size}
                onPress={() => showInfo(size)}
                style={styles.choice}
              />
            ))}
          </View>
          <View style={styles.row}>
            <IconTextButton title="Disabled" disabled onPress={() => {}} style={styles.choice} />
            <IconTextButton title="Loading" loading onPress={() => {}} style={styles.choice} />
          </View>
        </Section>

        <Section title="Input">
          <View style={styles.row}>
            <SearchInputBar value={query} onChangeText={setQuery} onClear={() => setQuery('')} />
          </View>
          <View style={[styles.row, styles.spread]}>
            <Text style={styles.text}>{t('common.apply')}</Text>
            <HapticSwitch accessibilityLabel={t('common.apply')} value={on} onValueChange={setOn} />
          </View>
          <PressableScale
            style={[styles.card, styles.row, styles.spread]}
            haptic="selection"
            onPress={() => showInfo('→')}
          >
            <Text style={styles.text}>{t('common.next')}</Text>
            <RTLFlip>
              <CaretRight size={IconSizes.md} color={colors.ui.text.secondary} />
            </RTLFlip>
          </PressableScale>
          <View style={[styles.row, styles.centred]}>
            {[16, 28, 44].map((size) => (
              <PressableScale
                key={size}
                accessibilityLabel={`Play ${size}`}
                style={[styles.round, { width: size, height: size }]}
                onPress={() => showInfo(`${size}`)}
              >
                <Play size={size / 2} weight="fill" color={colors.palette.primary.contrast} />
              </PressableScale>
            ))}
          </View>
        </Section>

        <ScreenParts />

        <Section title="Points">
          <PressableScale
            style={[styles.card, styles.row, styles.centred]}
            onPress={() => setPoints(points + 350)}
          >
            <PointsIcon size={32} />
            <Text style={styles.amount}>{formatNumber(counted)}</Text>
          </PressableScale>
          <View style={[styles.row, styles.centred]}>
            {[16, 24, 48, 96].map((size) => (
              <PointsIcon key={size} size={size} />
            ))}
          </View>
          <View aria-hidden style={styles.picture}>
            <NoPoints />
          </View>
        </Section>

        <Section title="Guide">
          <View style={styles.guides}>
            {POSES.map((pose) => (
              <View key={pose} style={styles.guide}>
                <GuideCat pose={pose} />
              </View>
            ))}
          </View>
        </Section>

        <Section title="Waiting">
          <View style={[styles.row, styles.centred]}>
            <LoadingDotsAnimation size={56} />
            <LoadingDotsAnimation size={120} />
          </View>
          <View style={styles.area}>
            <ScreenLoadingView message={t('common.processing')} />
          </View>
          <View style={styles.area}>
            <Text style={styles.text}>{t('points.insufficient.description')}</Text>
            <LoadingOverlay />
          </View>
        </Section>

        <Section title="Speech">
          {(['start', 'end'] as const).map((side) => (
            <AnimatedView key={side} entering={enterFromBelow()} style={[styles.bubble, styles[side]]}>
              <View style={createTailStyle(side, colors.ui.background.paper)} />
              <Text style={styles.text}>{t('common.loading')}</Text>
            </AnimatedView>
          ))}
        </Section>

        <Section title="Text">
          {(Object.keys(TYPOGRAPHY_PRESETS) as TypographyPreset[]).slice(2).map((preset) => (
            <Text
              key={preset}
              numberOfLines={2}
              style={[theme.typography.preset[preset], { color: colors.ui.text.primary }]}
            >
              {preset} · {t('common.selected')} 0123
            </Text>
          ))}
        </Section>

        <Section title="Colours">
          <Swatches value={colors} />
        </Section>
      </Screen>

      <AppBottomSheet
        isVisible={overlay === 'sheet'}
        onClose={close}
        title={t('home.search.filter.title')}
        subtitle={t('common.tryAgain')}
        footerComponent={<IconTextButton title={t('common.close')} onPress={close} fullWidth />}
      >
        {VARIANTS.map((variant) => (
          <IconTextButton key={variant} title={variant} variant={variant} onPress={() => showInfo(variant)} />
        ))}
      </AppBottomSheet>
      <AppBottomSheet
        isVisible={overlay === 'list'}
        onClose={close}
        title={t('common.selected')}
        subtitle={t('common.tryAgain')}
        closeButtonText={t('common.cancel')}
        enableDynamicSizing={false}
        flatListProps={{
          data: Object.keys(TYPOGRAPHY_PRESETS),
          keyExtractor: (name) => name,
          renderItem: ({ item }) => <Text style={styles.text}>{item}</Text>,
        }}
      />
      <AppModal visible={overlay === 'dialog'} onRequestClose={close}>
        <DialogBody
          placement="center"
          title={t('common.confirm')}
          onClose={close}
          footer={
            <IconTextButton
              title={t('common.ok')}
              onPress={() => showDialog(t('common.confirm'))}
              style={styles.footer}
            />
          }
        >
          <Text style={styles.text}>{t('points.insufficient.description')}</Text>
          <IconTextButton
            title="Save and close"
            onPress={() => {
              close();
              showSuccess(t('common.complete'));
            }}
          />
          <IconTextButton
            title="Toast"
            variant="secondary"
            onPress={() => showError(t('common.error.title'), undefined, LASTING)}
          />
        </DialogBody>
      </AppModal>
      <AppModal visible={overlay === 'panel'} onRequestClose={close}>
        <DialogBody
          title={t('home.search.filter.title')}
          subtitle={t('common.tryAgain')}
          onBack={() => showInfo(t('common.back'))}
          onClose={close}
        >
          <Text style={styles.text}>{t('points.insufficient.description')}</Text>
          <IconTextButton title={t('common.ok')} onPress={close} />
        </DialogBody>
      </AppModal>
      <NoPointsModal
        visible={overlay === 'points'}
        requiredPoints={120}
        onClose={close}
        onNavigateToPoints={() => showInfo(t('common.points'))}
      />
    </>
  );
}

function Swatches({ value, name = '' }: { value: object | string; name?: string }) {
  const styles = useThemedStyles(createStyles);
  if (typeof value === 'string') {
    return (
      <View style={styles.swatch}>
        <View style={[styles.colour, { backgroundColor: value }]} />
        <Text style={styles.note}>{name}</Text>
      </View>
    );
  }
  return Object.entries(value).map(([key, inner]) => (
    <Swatches key={key} value={inner} name={name ? `${name}.${key}` : key} />
  ));
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    page: { gap: SPACING.sm },
    row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
    spread: { justifyContent: 'space-between' },
    centred: { justifyContent: 'center', gap: SPACING.lg },
    choice: { flex: 1 },
    text: { ...typography.preset.bodyMedium, color: colors.ui.text.primary },
    note: { ...typography.preset.micro, color: colors.ui.text.secondary },
    amount: { ...typography.preset.headingLarge, color: colors.ui.text.primary },
    card: {
      padding: SPACING.md,
      borderRadius: BORDER_RADIUS.xl,
      backgroundColor: colors.ui.background.card,
    },
    held: { minHeight: 400 },
    round: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS.pill,
      backgroundColor: colors.palette.primary.main,
    },
    guides: { flexDirection: 'row', flexWrap: 'wrap' },
    guide: { width: '50%', aspectRatio: 16 / 17, padding: SPACING.sm },
    picture: { width: 249, height: 149, alignSelf: 'center' },
    area: { height: 240, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
    bubble: {
      padding: SPACING.md,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.paper,
    },
    start: { alignSelf: 'flex-start', marginStart: SPACING.md },
    end: { alignSelf: 'flex-end', marginEnd: SPACING.md },
    footer: { margin: SPACING.lg, marginTop: 0 },
    swatch: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
    colour: {
      width: 64,
      height: 20,
      borderRadius: BORDER_RADIUS.xs,
      borderWidth: 1,
      borderColor: colors.ui.border,
    },
  });
