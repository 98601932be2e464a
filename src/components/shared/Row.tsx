import { CaretDown, CaretRight, CaretUp, CheckCircle, CheckSquare, type Icon } from 'phosphor-react-native';
import { Children, Fragment, useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { AppText } from './AppText';
import { RTLFlip } from './direction';
import { HapticSwitch } from './HapticSwitch';
import { PressableScale, type PressHaptic } from './PressableScale';

export interface RowProps {
  icon?: Icon;
  iconColor?: string;
  /** In place of an icon. */
  picture?: ReactNode;
  title: string;
  /** Short words beside the title. */
  badges?: readonly string[];
  caption?: string;
  /** Further content below the texts, without controls of its own. */
  children?: ReactNode;
  /** What it is set to; it takes the place of the arrow. */
  value?: string;
  /** Makes the whole row a switch, or the `control` that is named. */
  isOn?: boolean;
  control?: 'switch' | 'checkbox' | 'radio';
  /** For a row that unfolds what follows it: whether that is to be seen. */
  isExpanded?: boolean;
  isDestructive?: boolean;
  /** It does something at once and leads nowhere, so it has no arrow. */
  isAction?: boolean;
  onPress?: () => unknown;
  disabled?: boolean;
  busy?: boolean;
  haptic?: PressHaptic;
  /** A button of its own, beside the row. */
  aside?: ReactNode;
  tabIndex?: 0 | -1;
  testID?: string;
}

/** One line of a list of settings, actions or choices. */
export function Row({
  icon: RowIcon,
  iconColor,
  picture,
  title,
  badges = [],
  caption,
  children,
  value,
  isOn,
  control = isOn === undefined ? undefined : 'switch',
  isExpanded,
  isDestructive = false,
  isAction = false,
  onPress,
  disabled = false,
  busy = false,
  haptic = 'selection',
  aside,
  tabIndex,
  testID,
}: RowProps) {
  const { palette, ui } = useTheme().colors;
  const color = disabled ? ui.text.disabled : isDestructive ? palette.error.text : ui.text.primary;
  const captionId = useId();
  // The caption follows as a description: phones take its text, browsers its place.
  const spoken = caption &&
    !children && {
      'aria-label': [title, ...badges, value].filter(Boolean).join(', '),
      accessibilityHint: caption,
      'aria-describedby': captionId,
    };
  const Unfold = isExpanded ? CaretUp : CaretDown;
  const row = (
    <PressableScale
      {...spoken}
      testID={testID}
      role={control}
      aria-checked={isOn}
      aria-expanded={isExpanded}
      aria-busy={busy}
      disabled={disabled}
      tabIndex={tabIndex}
      haptic={haptic}
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress && (() => void (busy || onPress()))}
      style={styles.row}
    >
      {picture ??
        (RowIcon ? (
          <View style={[styles.tile, { backgroundColor: ui.background.subtle }]}>
            <RowIcon
              size={IconSizes.md}
              color={iconColor ?? (isDestructive ? color : palette.primary.text)}
            />
          </View>
        ) : null)}
      <View style={styles.texts}>
        <View style={[styles.title, value && !control ? styles.apart : undefined]}>
          <AppText preset="bodyLargeMedium" style={[styles.text, { color }]}>
            {title}
          </AppText>
          {badges.map((badge) => (
            <Badge key={badge} text={badge} />
          ))}
          {value && !control ? (
            <AppText color="secondary" style={styles.text}>
              {value}
            </AppText>
          ) : null}
        </View>
        {caption ? (
          <AppText id={captionId} preset="bodySmall" color="secondary">
            {caption}
          </AppText>
        ) : null}
        {children}
      </View>
      {control === 'switch' ? (
        <Picture>
          <HapticSwitch value={isOn} disabled={disabled} />
        </Picture>
      ) : control ? (
        <Mark isOn={isOn} isOneOfMany={control === 'checkbox'} />
      ) : value ? null : isExpanded !== undefined ? (
        <Unfold size={IconSizes.md} color={ui.text.secondary} />
      ) : onPress && !isAction ? (
        <RTLFlip>
          <CaretRight size={IconSizes.md} color={isDestructive ? color : ui.text.secondary} />
        </RTLFlip>
      ) : null}
    </PressableScale>
  );
  return aside ? (
    <View style={styles.line}>
      <View style={styles.rest}>{row}</View>
      {aside}
    </View>
  ) : (
    row
  );
}

function Badge({ text }: { text: string }) {
  const { secondary } = useTheme().colors.palette;
  return (
    <AppText
      preset="captionBold"
      style={[styles.badge, { backgroundColor: secondary.main, color: secondary.contrast }]}
    >
      {text}
    </AppText>
  );
}

/** The row is the control, so what shows its state is none. */
function Picture({ children }: { children: ReactNode }) {
  // The first is for phones, the second for browsers.
  const unreachable = { 'aria-hidden': true, inert: true };
  return (
    <View {...unreachable} style={styles.picture}>
      {children}
    </View>
  );
}

function Mark({ isOn = false, isOneOfMany }: { isOn?: boolean; isOneOfMany: boolean }) {
  const { palette, ui } = useTheme().colors;
  const Chosen = isOneOfMany ? CheckSquare : CheckCircle;
  return isOn ? (
    <Chosen size={IconSizes.lg} weight="fill" color={palette.primary.main} />
  ) : (
    <View style={[styles.open, isOneOfMany && styles.box, { borderColor: ui.text.secondary }]} />
  );
}

interface RowsProps {
  title?: string;
  /** The lines between them begin after an icon, or with the texts where there is none. */
  hasIcons?: boolean;
  children: ReactNode;
}

/** Rows that belong together, on one card below their title. */
export function Rows({ title, hasIcons = true, children }: RowsProps) {
  const { ui } = useTheme().colors;
  return (
    <View style={styles.section}>
      {title ? (
        <AppText heading color="secondary">
          {title}
        </AppText>
      ) : null}
      <View style={[styles.card, { backgroundColor: ui.background.card }]}>
        {Children.toArray(children).map((row, index) => (
          <Fragment key={index}>
            {index ? (
              <View
                style={[
                  styles.divider,
                  { marginStart: hasIcons ? SPACING.xxl : SPACING.md, backgroundColor: ui.divider },
                ]}
              />
            ) : null}
            {row}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    // The card around it would cut the focus ring off.
    outlineOffset: -3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  tile: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.xs,
  },
  texts: { flex: 1, gap: SPACING.xxs },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  // Where the title leaves too little room, the value stands below it.
  apart: { justifyContent: 'space-between', columnGap: 12 },
  // Browsers would let long words stand out.
  text: { minWidth: 0 },
  badge: {
    paddingHorizontal: SPACING.sm,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
  picture: { pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', paddingEnd: SPACING.sm },
  rest: { flex: 1 },
  open: { width: 20, height: 20, margin: 2, borderWidth: 1.5, borderRadius: 10 },
  box: { borderRadius: 4 },
  section: { gap: SPACING.sm },
  card: { borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  divider: { height: StyleSheet.hairlineWidth },
});
