import type { TextStyle } from 'react-native';

// Phones look for missing letters by themselves, in the weight of the font that lacks them.

export const withFallbackFonts = (family: string): string => family;

export const fallbackWeight = (_weight: 'regular' | 'medium' | 'bold'): Pick<TextStyle, 'fontWeight'> => ({});
