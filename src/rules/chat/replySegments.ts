import type { MessageSegment } from './messages';

const BETWEEN_ASTERISKS = /\*([^*]+)\*/g;
const IN_PARENTHESES = /[(（]([^()（）]+)[)）]/g;

/** Emphasis is part of what is said, not a description. */
export const withoutEmphasis = (text: string): string => text.replace(/\*\*([^*]+)\*\*/g, '$1');

interface Description {
  start: number;
  end: number;
  words: string;
}

const find = (content: string, marks: RegExp): Description[] =>
  [...content.matchAll(marks)].map(({ index, 0: whole, 1: words }) => ({
    start: index,
    end: index + whole.length,
    words: words!,
  }));

function findDescriptions(content: string): Description[] {
  const gestures = find(content, BETWEEN_ASTERISKS);
  const isInGesture = ({ start }: Description) =>
    gestures.some((gesture) => start >= gesture.start && start < gesture.end);
  const asides = find(content, IN_PARENTHESES).filter((aside) => !isInGesture(aside));
  return [...gestures, ...asides].sort((a, b) => a.start - b.start);
}

/** Parts what a reply says from what it describes (*smiles*, （照れながら）), and gives what of it is spoken. */
export function parseMessageWithPsychologicalDescriptions<Content extends string | null | undefined>(
  reply: Content,
): { segments: MessageSegment[]; voiceText: Content | string } {
  if (!reply?.trim()) {
    return { segments: [{ type: 'text', content: reply as string }], voiceText: reply };
  }
  const content = withoutEmphasis(reply);
  const segments: MessageSegment[] = [];
  const addText = (text: string) => text && segments.push({ type: 'text', content: text });
  let end = 0;
  for (const description of findDescriptions(content)) {
    if (description.end <= end) continue;
    const before = content.slice(end, Math.max(end, description.start));
    addText(end ? before : before.trimStart());
    segments.push({ type: 'psychological', content: description.words });
    end = description.end;
  }
  addText(content.slice(end).trimEnd());

  const spoken = segments.filter(({ type }) => type === 'text').map((segment) => segment.content);
  return { segments, voiceText: spoken.join('').trim() };
}

/** The parts of a reply that is shown in parts; a plain text needs none. */
export function toMessageSegments(content: string): MessageSegment[] | undefined {
  const { segments } = parseMessageWithPsychologicalDescriptions(content);
  return segments.length > 1 || segments[0]?.type === 'psychological' ? segments : undefined;
}
