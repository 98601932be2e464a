import type { FunctionsErrorCodeCore } from 'firebase/functions';

import type { Caller } from '../engine/app';
import type { Change, DocumentWrite, TreeWrite } from '../engine/types';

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

export interface Server {
  now(): number;
  /** Looks at both databases as they are known here. A change reads what it depends on by itself. */
  read<T>(work: (change: Change) => T): T;
  /** Reads and changes both databases as one step: when `work` throws, nothing has happened. */
  change<T>(work: (change: Change) => T): Promise<T>;
  /** Keeps a file and gives the address at which the app can show or play it. */
  saveFile(path: string, bytes: Uint8Array, contentType: string): Promise<string>;
  deleteFile(path: string): Promise<void>;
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

/** A callable function: takes what the app sent, unchecked, and gives the result (null, never undefined). */
export type Callable = (data: Record<string, unknown>, call: Call) => unknown;

export interface HttpRequest {
  method: string;
  /** The parsed JSON or form, or null. Files of a form are blobs. */
  body: unknown;
  query: Record<string, string>;
}

export interface HttpAnswer {
  status: number;
  body: unknown;
}

export type HttpFunction = (request: HttpRequest, call: Call) => HttpAnswer | Promise<HttpAnswer>;

/** What one area of the app adds to the back end. */
export interface FunctionArea {
  callable?: Record<string, Callable>;
  http?: Record<string, HttpFunction>;
  /** Run after a document under this pattern has changed, by whomever: `sessionCharacters/{id}`. */
  onDocument?: Record<string, (write: DocumentWrite, server: Server) => void>;
  /** The same for the realtime tree, at this place or below it. */
  onNode?: Record<string, (write: TreeWrite, server: Server) => void>;
}

/** The caller of a function that is only for signed-in users. */
export function requireCaller(call: Call): Caller {
  if (!call.caller) throw new FunctionError('unauthenticated', 'UNAUTHENTICATED');
  return call.caller;
}
