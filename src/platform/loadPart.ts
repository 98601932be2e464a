/** A part of the app on its way. The bundler also says at once when it is there already. */
export type Loading<Part> = Promise<Part> & { _result?: Part | Promise<Part> };

/** Loads a part of the app. A phone has all of them at hand. */
export const loadPart = <Part>(load: () => Promise<Part>): Loading<Part> => load();

/** An effect: has parts there before somebody asks for them. */
export const prepareParts = (
  _parts: () => (() => Promise<unknown>)[],
  _afterMs?: number,
): (() => void) | void => {};

/** When the first page of a first visit can be used. A phone has nothing more to load for it. */
export const afterFirstPage = async (): Promise<void> => {};
