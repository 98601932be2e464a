/** What a link that opened the app carries. It comes from outside. */
export interface DeepLink {
  deepLinkStatus?: string;
  data?: Record<string, unknown> | null;
}

/** Whoever made the link wrote the id, and it becomes part of an address. */
const PLAIN_ID = /^[\w-]+$/;

/** The screen to which a link from outside leads, if any. */
export function deepLinkTarget({ deepLinkStatus, data }: DeepLink) {
  if (deepLinkStatus === 'NOT_FOUND') return null;
  const { content_type: type, content_id: id } = data ?? {};
  if (type === 'chat' && typeof id === 'string' && PLAIN_ID.test(id)) {
    return { pathname: '/chat/[id]', params: { id } } as const;
  }
  if (type === 'points') return { pathname: '/points', params: {} } as const;
  if (type === 'profile') return { pathname: '/profile', params: {} } as const;
  return null;
}

/** Where somebody wants to go who opens the app at this address; null when it is for the app itself. */
export function sharedAddress(address: string): string | null {
  const [path = '', query] = address.split('?');
  if (/^\/(character|chat)\/./.test(path)) return address;
  const target = deepLinkTarget({ data: Object.fromEntries(new URLSearchParams(query)) });
  if (!target) return null;
  const { pathname, params } = target;
  return pathname === '/chat/[id]' ? `/chat/${params.id}` : pathname;
}
