/** Models that have read many scripts write the speaker's name before what is said. */
export function withoutName(reply: string, speakers: string[]): string {
  const found = /^[\s*_"“「【[(]*([^\n:：]{1,60}?)[\s*_"”」】\])]*[:：][\s*_]*(?=\S)/.exec(reply);
  const written = found?.[1]!.trim().toLowerCase();
  const names = speakers.flatMap((name) => [name, ...name.split(/[\s・·]+/)]).concat('assistant', 'ai');
  const isName = !!written && names.some((name) => name.toLowerCase() === written);
  return (isName ? reply.slice(found![0].length) : reply).trim();
}
