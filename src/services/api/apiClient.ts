import { functionsBaseUrl, functionsFetch } from '@/platform/firebase/http';
import type { AnswerOf, Asked } from '@/rules/shared/declaredFunctions';

import { ApiError } from './ApiError';

export const HTTP_ERROR_FALLBACK_PREFIX = 'Request failed:';

export interface ApiClientOptions {
  getToken?: () => Promise<string | null | undefined>;
  headers?: Record<string, string>;
  /** Throws when the account that started the request is no longer the current one. */
  assertCurrent?: () => void;
}

type RequestOptions = Omit<RequestInit, 'headers'> & { headers?: Record<string, string> };

type Ask<Functions> = <Name extends keyof Functions & string>(
  name: Name,
  ...asked: Asked<Functions[Name], RequestOptions>
) => Promise<AnswerOf<Functions[Name]>>;

/** What is asked for goes into the query of `get` and `delete`, and into the body of `post`. */
export interface ApiClient<Functions> {
  get: Ask<Functions>;
  post: Ask<Functions>;
  delete: Ask<Functions>;
}

/** Where the back end's HTTP functions are. */
export const getCloudFunctionsBaseUrl = functionsBaseUrl;

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The failure that an answer outside 200 to 299 tells of, in the back end's own words when it has some. */
export async function parseHttpError(response: Response): Promise<ApiError> {
  const { status } = response;
  const fallback = `${HTTP_ERROR_FALLBACK_PREFIX} ${status} ${response.statusText}`;
  const body = await response.text().catch(() => '');
  if (!body) return new ApiError(fallback, status);
  let parsed;
  try {
    parsed = JSON.parse(body);
  } catch {
    return new ApiError(body, status);
  }
  return new ApiError(
    text(parsed?.message) ?? text(parsed?.error) ?? fallback,
    status,
    text(parsed?.code) ?? text(parsed?.error_code),
  );
}

/** The server gave no message of its own. */
export function isHttpErrorFallback(error: ApiError): boolean {
  return error.message.startsWith(HTTP_ERROR_FALLBACK_PREFIX);
}

function withQuery(path: string, query: object | null | undefined): string {
  const fields = Object.entries(query ?? {}).filter(([, value]) => value !== undefined);
  if (!fields.length) return path;
  return `${path}?${fields.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`).join('&')}`;
}

/** `createApiClient<CharacterHttpFunctions>(…)` asks what `rules/characters/functions.ts` declares. */
export function createApiClient<Functions = object>(
  baseUrl: string,
  { getToken, headers: defaultHeaders, assertCurrent = () => {} }: ApiClientOptions = {},
): ApiClient<Functions> {
  async function request<T>(path: string, options: RequestOptions): Promise<T> {
    assertCurrent();
    const url = path.startsWith('http') ? path : `${baseUrl.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
    const headers: Record<string, string> = { ...defaultHeaders };
    // The token opens the user's account: no other host may see it.
    if (getToken && new URL(url).origin === new URL(baseUrl).origin) {
      const token = await getToken();
      assertCurrent();
      if (token) headers.Authorization = `Bearer ${token}`;
    }
    try {
      const response = await functionsFetch(url, { ...options, headers: { ...headers, ...options.headers } });
      assertCurrent();
      if (!response.ok) {
        const error = await parseHttpError(response);
        assertCurrent();
        throw error;
      }
      const isJson = response.headers.get('content-type')?.includes('application/json');
      const body = await (isJson ? response.json() : response.text());
      assertCurrent();
      return body as T;
    } catch (error) {
      if (error instanceof ApiError || (error as Error | undefined)?.name === 'AbortError') throw error;
      throw new ApiError(error instanceof Error ? error.message : 'Network error', 0, 'NETWORK_ERROR');
    }
  }

  const inQuery = (method: string) => (path: string, query?: object | null, options?: RequestOptions) =>
    request(withQuery(path, query), { ...options, method });

  return {
    get: inQuery('GET'),
    delete: inQuery('DELETE'),
    post: (path: string, body?: unknown, options?: RequestOptions) =>
      request(path, {
        ...options,
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...options?.headers },
        body: body === undefined ? undefined : JSON.stringify(body),
      }),
  } as ApiClient<Functions>;
}
