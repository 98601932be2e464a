import type { en } from './en';

type Same<T> = T extends string ? string : { [K in keyof T]: Same<T[K]> };

/** The shape that every language's table has: the English one's. */
export type Texts = Same<typeof en>;
