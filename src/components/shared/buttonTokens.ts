import { BORDER_RADIUS, IconSizes, SPACING, type Theme, type TypographyPreset } from '@/theme';

export type ButtonVariant = 'primary' | 'secondary' | 'outline' | 'ghost' | 'success' | 'warning';
export type ButtonSize = 'compact' | 'medium' | 'large';

interface SizeTokens {
  minHeight: number;
  paddingHorizontal: number;
  paddingVertical: number;
  gap: number;
  iconSize: number;
  /** Round ends, and none that cut into several lines. */
  borderRadius: number;
  textPreset: TypographyPreset;
}

/** Also for screens that draw buttons of their own. */
export const buttonSizeTokens: Record<ButtonSize, SizeTokens> = {
  compact: {
    minHeight: 44,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    gap: SPACING.xs,
    iconSize: IconSizes.sm,
    borderRadius: BORDER_RADIUS.xxxl,
    textPreset: 'buttonCompact',
  },
  medium: {
    minHeight: 52,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    gap: SPACING.sm,
    iconSize: IconSizes.md,
    borderRadius: BORDER_RADIUS.xxxl,
    textPreset: 'button',
  },
  large: {
    minHeight: 52,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.md,
    gap: SPACING.sm,
    iconSize: IconSizes.lg,
    borderRadius: BORDER_RADIUS.xxxl,
    textPreset: 'button',
  },
};

export function getButtonColors({ colors }: Theme, variant: ButtonVariant = 'primary', disabled = false) {
  const { palette, ui, nuvel } = colors;
  if (disabled)
    return { background: ui.background.disabled, border: 'transparent', content: ui.text.disabled };
  const [background, content] = {
    primary: [palette.primary.main, palette.primary.contrast],
    secondary: [nuvel.lavender, ui.text.primary],
    outline: [ui.background.card, ui.text.primary],
    ghost: ['transparent', ui.text.primary],
    success: [palette.success.main, palette.success.contrast],
    warning: [palette.warning.dark, palette.warning.contrast],
  }[variant] as [string, string];
  return { background, border: variant === 'outline' ? ui.border : 'transparent', content };
}

/** Colour of the icons that a screen hands to an `IconTextButton`; their size is in `buttonSizeTokens`. */
export function getButtonContentColor(theme: Theme, variant?: ButtonVariant, disabled?: boolean): string {
  return getButtonColors(theme, variant, disabled).content;
}
