/** A font file and the characters it holds, as CSS's `unicode-range`. */
export type FontSlice = [file: number, characters: string];
