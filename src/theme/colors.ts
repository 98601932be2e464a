/** Every colour but `ui.notification` is "#RRGGBB", so that callers can append two digits of alpha. */
const light = {
  nuvel: {
    lavender: '#E7E3FF',
    blue: '#D8EBFF',
    apricot: '#FFDEC8',
    softPrimary: '#E2E8FF',
  },
  brand: {
    sakura: {
      background: '#F6F2EE',
      wordmark: '#1A1816',
      petal: '#FCB1BF',
      sun: '#F1C450',
    },
  },
  palette: {
    primary: {
      light: '#E2E8FF',
      main: '#556CE0',
      dark: '#4154BF',
      contrast: '#FFFFFF',
      text: '#3F55C8',
    },
    secondary: {
      light: '#FFF0E6',
      main: '#FFDEC8',
      dark: '#EFBFA1',
      contrast: '#12265B',
      text: '#94501D',
    },
    accent: {
      light: '#F1EFFF',
      main: '#E7E3FF',
      contrast: '#12265B',
      text: '#5B4BC4',
    },
    success: {
      main: '#90C8A8',
      dark: '#78B090',
      contrast: '#145234',
      text: '#2E7550',
    },
    error: {
      main: '#E8A0A0',
      dark: '#C07A7A',
      contrast: '#5A2020',
      text: '#B23B3B',
      strong: '#C8374A',
    },
    warning: {
      main: '#FFD4A0',
      dark: '#D4A870',
      contrast: '#5A3A1A',
      text: '#8A5A12',
    },
    info: {
      main: '#A9D3FF',
      dark: '#7BB3E0',
      contrast: '#1A3A5A',
      text: '#2D6A9F',
    },
  },
  ui: {
    background: {
      default: '#EDF5FF',
      paper: '#FFFFFF',
      card: '#FFFFFF',
      cardAlt: '#E7E3FF',
      disabled: '#DCE2EF',
      dark: '#12265B',
      subtle: '#E2E8FF',
    },
    text: {
      primary: '#12265B',
      secondary: '#516694',
      disabled: '#65759A',
      hint: '#65759A',
      inverse: '#12265B',
      onDark: '#FFFFFF',
    },
    border: '#D5E0F3',
    divider: '#D5E0F3',
    notification: 'rgba(240, 200, 80, 0.15)',
  },
  features: {
    premium: {
      main: '#FFDEC8',
      light: '#E7E3FF',
    },
    points: {
      background: '#E7E3FF',
      border: '#FFDEC8',
      text: '#12265B',
    },
    streak: {
      beginner: '#6B7280',
      regular: '#3B82F6',
      advanced: '#8B5CF6',
      master: '#F59E0B',
      legend: '#EF4444',
    },
    rarity: {
      common: {
        bg: '#E2E8FF',
        border: '#D5CFC7',
        text: '#516694',
      },
      uncommon: {
        bg: '#A0D0B8',
        border: '#78B090',
        text: '#24513E',
      },
      rare: {
        bg: '#CCE5FF',
        border: '#7BB3E0',
        text: '#34648A',
      },
      epic: {
        bg: '#E8D5F0',
        border: '#A87BC0',
        text: '#6A4A80',
      },
      legendary: {
        bg: '#FFF0E6',
        border: '#EFBFA1',
        text: '#7A5D10',
      },
      seasonal: {
        bg: '#F1EFFF',
        border: '#D9899A',
        text: '#9A5A6A',
      },
    },
    ranking: {
      gold: '#FFDEC8',
      silver: '#C0C0C0',
      bronze: '#CD7F32',
    },
    expression: {
      level1: '#E7E3FF',
      level2: '#E89AB0',
      level3: '#D08098',
    },
  },
  navigation: {
    headerBar: {
      background: '#EDF5FF',
      foreground: '#12265B',
      foregroundMuted: '#516694',
      surfaceSubtle: '#E2E8FF',
      border: '#D5E0F3',
    },
  },
};

type Palette<T> = { readonly [K in keyof T]: T[K] extends string ? string : Palette<T[K]> };

export type ThemeColors = Palette<typeof light>;

const dark: ThemeColors = {
  nuvel: {
    lavender: '#2B2756',
    blue: '#17284A',
    apricot: '#45302A',
    softPrimary: '#24305E',
  },
  brand: {
    sakura: {
      background: '#0E1530',
      wordmark: '#FFFFFF',
      petal: '#FCB1BF',
      sun: '#F1C450',
    },
  },
  palette: {
    primary: {
      light: '#24305E',
      main: '#8EA0FF',
      dark: '#A9B7FF',
      contrast: '#0B1230',
      text: '#A9B7FF',
    },
    secondary: {
      light: '#45302A',
      main: '#F2B48C',
      dark: '#FFCBA8',
      contrast: '#0B1230',
      text: '#F2B48C',
    },
    accent: {
      light: '#2B2756',
      main: '#B9AEFF',
      contrast: '#0B1230',
      text: '#B9AEFF',
    },
    success: {
      main: '#7FCFA0',
      dark: '#9FE0B8',
      contrast: '#0B1230',
      text: '#8FDCAE',
    },
    error: {
      main: '#F09A9A',
      dark: '#FFB4B4',
      contrast: '#0B1230',
      text: '#FF9E9E',
      strong: '#C8374A',
    },
    warning: {
      main: '#F5C27A',
      dark: '#FFD9A0',
      contrast: '#0B1230',
      text: '#F5C27A',
    },
    info: {
      main: '#8CC4FF',
      dark: '#B5DAFF',
      contrast: '#0B1230',
      text: '#9CCBFF',
    },
  },
  ui: {
    background: {
      default: '#0E1530',
      paper: '#151E3E',
      card: '#1B2547',
      cardAlt: '#2B2756',
      disabled: '#2C3760',
      dark: '#060A1A',
      subtle: '#24305E',
    },
    text: {
      primary: '#EEF2FF',
      secondary: '#AAB6D9',
      disabled: '#8E9BC2',
      hint: '#9AA7CE',
      inverse: '#0B1230',
      onDark: '#FFFFFF',
    },
    border: '#33407A',
    divider: '#26325C',
    notification: 'rgba(240, 200, 80, 0.1)',
  },
  features: {
    premium: {
      main: '#F2B48C',
      light: '#2B2756',
    },
    points: {
      background: '#2B2756',
      border: '#F2B48C',
      text: '#EEF2FF',
    },
    streak: {
      beginner: '#9CA3AF',
      regular: '#60A5FA',
      advanced: '#A78BFA',
      master: '#FBBF24',
      legend: '#F87171',
    },
    rarity: {
      common: {
        bg: '#24305E',
        border: '#33407A',
        text: '#AAB6D9',
      },
      uncommon: {
        bg: '#17322E',
        border: '#488870',
        text: '#8FDCAE',
      },
      rare: {
        bg: '#17284A',
        border: '#5A8AB0',
        text: '#9CCBFF',
      },
      epic: {
        bg: '#2A2048',
        border: '#8A6AA0',
        text: '#C9B0E0',
      },
      legendary: {
        bg: '#33291E',
        border: '#A08030',
        text: '#E0C070',
      },
      seasonal: {
        bg: '#33203A',
        border: '#B07080',
        text: '#E8A8B8',
      },
    },
    ranking: {
      gold: '#F2B48C',
      silver: '#B8C0D8',
      bronze: '#C8905A',
    },
    expression: {
      level1: '#B9AEFF',
      level2: '#E89AB0',
      level3: '#D08098',
    },
  },
  navigation: {
    headerBar: {
      background: '#0E1530',
      foreground: '#EEF2FF',
      foregroundMuted: '#AAB6D9',
      surfaceSubtle: '#24305E',
      border: '#33407A',
    },
  },
};

export function getColors(mode?: string): ThemeColors {
  return mode === 'dark' ? dark : light;
}
