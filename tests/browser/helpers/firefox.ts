import type { Browser, BrowserContext, Page, Request } from '@playwright/test';

/** Tests that Playwright can't do in Firefox, by their names, with the reason. */
export const BEYOND_FIREFOX: Record<string, string> = {
  'a card follows the finger and snaps, one at a time': 'Its finger scrolls nothing there.',
  'the views are turned, and nothing beyond the first one': 'Its finger scrolls nothing there.',
  'a phone can put it on its Home screen, with its icon': 'Only Chromium tells how it reads a manifest.',
  'on a full disk chats and the account can be deleted, which makes room':
    'Only in Chromium a test sets how much room a page has.',
  'when the storage is emptied, the app begins anew':
    'Only in Chromium a test empties it under an open page.',
};

export const isFirefox = (browser: Browser | null): boolean => browser?.browserType().name() === 'firefox';

/** Playwright sets the colours of every new page. The Firefox of long support doesn't know that command yet. */
export function allowUnknownCommands(browser: Browser): void {
  const session = behind(browser)._browserSession;
  const send = session.send.bind(session);
  session.send = (name: string, parameters: object) =>
    send(name, parameters).catch((error: Error) => {
      if (!error.message.includes('unknown command')) throw error;
      return {};
    });
}

/** What Playwright holds behind one of its objects. */
const behind = (shown: Browser | Page) => (shown as any)._connection.toImpl(shown);

type Touch = { type: 'pointerMove'; x: number; y: number } | { type: 'pointerDown' | 'pointerUp'; button: 0 };

/** Moves a finger over the page. */
export function touch(page: Page, actions: Touch[]): Promise<unknown> {
  const session = behind(page).delegate._session;
  const finger = { type: 'pointer', id: 'finger', parameters: { pointerType: 'touch' }, actions };
  return session.send('input.performActions', { context: session.sessionId, actions: [finger] });
}

/** Does what Playwright leaves out for a page in Firefox. */
export function mendPage(page: Page): void {
  const { touchscreen, delegate } = behind(page);
  touchscreen._raw.tap = (_progress: unknown, x: number, y: number) =>
    touch(page, [
      { type: 'pointerMove', x: Math.round(x), y: Math.round(y) },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ]);
  const session = delegate._session;
  const emit = session.emit.bind(session);
  // It passes over downloads without a name.
  session.emit = (event: string, about: { url: string }) =>
    emit(event, event.startsWith('browsingContext.download') ? { download: about.url, ...about } : about);
}

const BODY = 'x-body';

/** What a page sends. */
export function bodyOf(request: Request): string {
  return request.postData() ?? decodeURIComponent(request.headers()[BODY] ?? '');
}

/** Does in the page what Playwright can't do in Firefox from outside. */
export const helpFromInside = (context: BrowserContext): Promise<unknown> =>
  context.addInitScript((header) => {
    // Playwright sets the value of a field, which React takes for its own doing. This enters the text as a user does.
    Object.defineProperty(window, '__pw_bidiInsertText', {
      get: () => (text: string) => void document.execCommand('insertText', false, text),
      set() {},
    });
    // It doesn't see the body of a request.
    const { fetch } = window;
    window.fetch = (address, options) => {
      if (typeof options?.body !== 'string') return fetch(address, options);
      const headers = new Headers(options.headers);
      headers.set(header, encodeURIComponent(options.body));
      return fetch(address, { ...options, headers });
    };
  }, BODY);

/** A font that was on its way when the page was left: Firefox calls it an error. */
export const isBrokenOff = (message: string): boolean =>
  message.startsWith('downloadable font: download failed') && message.includes('status=2152398850');
