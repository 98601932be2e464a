/* What a function of the back end takes and gives, by its declaration in an area's `functions.ts`. */

export type RequestOf<Declared> = Declared extends (request: infer Request) => unknown ? Request : never;

export type AnswerOf<Declared> = Declared extends (...request: never[]) => infer Answer ? Answer : never;

/** What follows the function's name in a call; one that asks for nothing is called by its name alone. */
export type Asked<Declared, Options> = Declared extends () => unknown
  ? [data?: null, options?: Options]
  : [data: RequestOf<Declared>, options?: Options];
