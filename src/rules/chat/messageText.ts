import type { ChatMessage, MessageSegment } from './messages';
import { withoutEmphasis } from './replySegments';

const DESCRIPTION = /\*([^*\n]+)\*/;

/** The parts of a text as it is shown; none where it is one plain text. */
export function getShownSegments(
  content: string,
  messageSegments?: readonly MessageSegment[],
): readonly MessageSegment[] {
  if (messageSegments?.length) return messageSegments;
  // Every second piece stood between asterisks.
  const text = withoutEmphasis(content);
  const pieces = text.split(DESCRIPTION);
  if (pieces.length === 1 && text === content) return [];
  return pieces.flatMap((piece, index) =>
    piece ? { type: index % 2 ? ('psychological' as const) : ('text' as const), content: piece } : [],
  );
}

/** Sums and lists have asterisks too. */
const OWN_DESCRIPTION = /(?<![\w*])\*(?=[^\s*])([^*\n]*[^\s*])\*(?![\w*])/;

/** The parts of what the user wrote, which stays as they wrote it but for the asterisks around a description. */
export const getOwnSegments = (content: string): readonly MessageSegment[] =>
  content
    .split(OWN_DESCRIPTION)
    .map((piece, index) => ({
      type: index % 2 ? ('psychological' as const) : ('text' as const),
      content: piece,
    }))
    .filter((segment) => segment.content);

/** Making one takes a phone longer than all the rest of a message. */
const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(locale: string): Intl.DateTimeFormat {
  const format =
    formats.get(locale) ??
    new Intl.DateTimeFormat(locale || undefined, {
      hourCycle: 'h23',
      hour: '2-digit',
      minute: '2-digit',
      numberingSystem: 'latn',
    });
  formats.set(locale, format);
  return format;
}

/** When a message was said, as hours and minutes; null while it is on its way. */
export function formatCompletedMessageTime(
  { status, timestamp }: Pick<ChatMessage, 'status' | 'timestamp'>,
  locale: string,
): string | null {
  const isTime = timestamp > 0 && !Number.isNaN(new Date(timestamp).getTime());
  return status === 'completed' && isTime ? formatOf(locale).format(timestamp) : null;
}
