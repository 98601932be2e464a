export const SPACING = { xxs: 2, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 48 } as const;

export const BORDER_RADIUS = {
  xs: 8,
  sm: 12,
  md: 16,
  lg: 18,
  xl: 20,
  xxl: 24,
  xxxl: 28,
  pill: 999,
} as const;

export const IconSizes = { xs: 16, sm: 18, md: 20, lg: 24, xl: 32 } as const;

/** Nothing that can be tapped is smaller than this. */
export const MIN_TOUCH_SIZE = 44;
