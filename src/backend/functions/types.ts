import type { FunctionsErrorCodeCore } from 'firebase/functions';

import type { AnswerOf, RequestOf } from '@/rules/shared/declaredFunctions';

import type { Caller } from '../engine/app';
import type { Change, DocumentWrite, Fields, TreeWrite } from '../engine/types';

/** The one way a function refuses: the code and the message reach the app as they are. */
export class FunctionError extends Error {
  constructor(
    readonly code: FunctionsErrorCodeCore,
    message: string,
    readonly details?: unknown,
  ) {
    super(message);
  }
}

export interface StoredFile {
  path: string;
  contentType: string;
  bytes: Uint8Array;
}

export interface Server {
  now(): number;
  /**
   * Looks at both databases as they are known here. Await it, also when it only refuses. A change reads what it depends
   * on by itself.
   */
  read<T>(work: (change: Change) => T): Promise<T>;
  /** Reads and changes both databases as one step: when `work` throws, nothing has happened. */
  change<T>(work: (change: Change) => T): Promise<T>;
  /** Keeps a file and gives the address at which the app can show or play it. */
  saveFile(path: string, bytes: Uint8Array, contentType: string): Promise<string>;
  /** A file by its path, or by the address that the app has of it; the path then tells whose it is. */
  readFile(place: string): Promise<StoredFile | undefined>;
  deleteFile(path: string): Promise<void>;
  /** Deletes all for whose path it holds, or for whose name, with which their addresses end. */
  deleteFiles(isUnwanted: (path: string, name: string) => boolean): Promise<void>;
  /**
   * Lets the app send one file by PUT, with this content type and no other proof than the address.
   * The app reads it at `publicUrl` afterwards.
   */
  openUpload(path: string, contentType: string): Promise<{ uploadUrl: string; publicUrl: string }>;
}

export interface Call {
  caller: Caller | null;
  server: Server;
}

type AnyFunction = (request: any) => any;
type AnyFunctions = Record<string, AnyFunction>;

/** The declared fields, with whatever the app has sent in them. */
type Unchecked<Declared> = { [Field in keyof RequestOf<Declared>]?: unknown };

/** A callable function, as `rules/<area>/functions.ts` declares it. It gives null, never undefined. */
export type Callable<Declared = AnyFunction> = (
  data: Unchecked<Declared>,
  call: Call,
) => AnswerOf<Declared> | Promise<AnswerOf<Declared>>;

export interface FormFile {
  name: string;
  type: string;
  bytes: Uint8Array;
}

export interface HttpRequest<Declared = AnyFunction> {
  method: string;
  /** The parsed JSON or form, or null. Each file of a form is a `FormFile`. */
  body: Unchecked<Declared> | null;
  query: { [Field in keyof RequestOf<Declared>]?: string };
}

export interface HttpAnswer<Body = unknown> {
  status: number;
  body: Body;
}

export type HttpFunction<Declared = AnyFunction> = (
  request: HttpRequest<Declared>,
  call: Call,
) => HttpAnswer<AnswerOf<Declared>> | Promise<HttpAnswer<AnswerOf<Declared>>>;

/**
 * Work that outlives the page that asked for it: `schedule()` has it done. It may be done twice, as a tab may close in
 * the middle, so it changes nothing by itself.
 */
export interface Job {
  /** What it gives is its effect, which happens once, in one change with the end of the job. */
  work: (data: Fields, call: Pick<Call, 'server'>) => Promise<((change: Change) => void) | void>;
  /** Notes that it has failed for good, in the change that gives back what was paid for it. */
  failed?: (change: Change, data: Fields) => void;
}

/**
 * What one area of the app adds to the back end: `FunctionArea<PointFunctions>` takes each of the functions that
 * `rules/points/functions.ts` declares, and no other. The second type declares those asked over HTTP.
 */
export interface FunctionArea<Callables = object, Https = object> {
  callable?: [keyof Callables] extends [never]
    ? Record<string, never>
    : { [Name in keyof Callables]: Callable<Callables[Name]> };
  http?: [keyof Https] extends [never]
    ? Record<string, never>
    : { [Name in keyof Https]: HttpFunction<Https[Name]> };
  jobs?: Record<string, Job>;
  /** Loads what a first answer needs when there is time for it: that comes at once then, and without a connection. */
  ahead?: () => Promise<unknown>;
  /**
   * Run before the app reads the document of this id in this collection, when the access table says that it is worked
   * out. The change is in memory at once.
   */
  workedOut?: Record<string, (change: Change, id: string, now: number) => void>;
  /** Run after a document under this pattern has changed, by whomever: `sessionCharacters/{id}`. */
  onDocument?: Record<string, (write: DocumentWrite, server: Server) => void>;
  /** The same for the realtime tree, at this place or below it. */
  onNode?: Record<string, (write: TreeWrite, server: Server) => void>;
}

export type AnyFunctionArea = FunctionArea<AnyFunctions, AnyFunctions>;

/** The caller of a function that is only for signed-in users. */
export function requireCaller(call: Call): Caller {
  if (!call.caller) throw new FunctionError('unauthenticated', 'UNAUTHENTICATED');
  return call.caller;
}
