/** A browser paints without a page of its own for it. */
export const PaintingPage = (): null => null;
