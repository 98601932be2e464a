import type { Person } from '../../painter/painter.mjs';

/** Everybody who lives in the app, by their language and their place in it: the names of their pictures. */
export const LOOKS: Record<string, object>;

export function personOf(name: string): Person;
