// Letters that a font lacks, and text shown before it has loaded, would otherwise turn out thin and in serifs.

export const withFallbackFonts = (family: string) => `${family}, system-ui, sans-serif`;

export const fallbackWeight = (weight: 'regular' | 'medium' | 'bold') => ({
  fontWeight: { regular: '400', medium: '500', bold: '700' }[weight],
});
