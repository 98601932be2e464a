/* Models write more than the answer; all that nobody is to see of it is taken away here. */

const TURN = String.raw`<[|｜][^<>\n]{1,40}[|｜]>|<(?:start|end)_of_turn>|<\/?s>|<[be]os>`;
const BEFORE_ANSWER = new RegExp(String.raw`^\s*(?:(?:${TURN})\s*(?:(?:assistant|model)\s)?\s*)+`);
const AFTER_ANSWER = new RegExp(String.raw`(?:${TURN})[\s\S]*`);

const SENTENCES = /^[\s\S]*(?:[.!?…؟][\p{Pe}\p{Pf}"'*]*(?=\s)|[。！？][\p{Pe}\p{Pf}"*]*)/u;

/** The answer without thoughts, and without the signs that part turns. One that broke off ends with its last sentence. */
export function readAnswer(written: string, isBrokenOff = false): string {
  const answer = written
    .replace(/<think(?:ing)?>[\s\S]*?<\/think(?:ing)?>/gi, '')
    // Some servers leave out where the thoughts begin, and a limit of length where they end.
    .replace(/^[\s\S]*<\/think(?:ing)?>/i, '')
    .replace(/<think(?:ing)?>[\s\S]*$/i, '')
    .replace(BEFORE_ANSWER, '')
    .replace(AFTER_ANSWER, '')
    .trim();
  return (isBrokenOff && SENTENCES.exec(answer)?.[0]) || answer;
}

/** What the instructions call the user, in all their languages. */
const USER =
  'user|human|utilisateur|usuario|usuário|المستخدم|pengguna|người dùng|nutzer|ユーザー|사용자|用户|使用者'.split(
    '|',
  );

/** A name before the words, as scripts have it. A star that begins an action stays. */
function labelOf(names: readonly string[], flags = '') {
  const known = names
    .filter((name) => name.trim())
    .map((name) => name.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  const name = String.raw`[ \t*_"“「【[(]*(?:${known.join('|') || '(?!)'})[ \t*_"”」】\])]*`;
  return new RegExp(String.raw`^${name}[:：](?:\*\*|__|[*_](?=\s))?[ \t]*`, `iu${flags}`);
}

/** What a character says, of an answer that may go on with what the user would say next. */
export function readReply(answer: string, speaker: string, user = ''): string {
  const lines = answer.trim().split('\n');
  const start = lines.findIndex((line) => !labelOf(USER).test(line));
  const end = lines.findIndex((line, index) => index > start && labelOf([...USER, user]).test(line));
  return lines
    .slice(start < 0 ? lines.length : start, end < 0 ? undefined : end)
    .join('\n')
    .replace(labelOf([speaker, ...speaker.split(/[\s・·]+/), 'assistant', 'ai']), '')
    .replace(labelOf([speaker], 'gm'), '')
    .trim();
}
