import { followJobs } from '@/backend/engine/jobs';
import { look, server } from '@/backend/engine/server';
import { SAFETY_BAN } from '@/content/safetyBan';

import { signInAnew } from '../helpers/account';
import { put, stored, until } from '../helpers/backEnd';

const path = 'sessionCharacters/session_mika';
const mika = { speakerName: 'Mika', customPersonality: 'A calm baker', ageGroup: 'adult' };

/** What the model says, or null while it is away. */
let says: string | null;
let asked: { role: string; content: string }[][] = [];
let ahead = 0;

const answer = (body: object, ok = true) => ({
  ok,
  headers: new Headers({ 'content-type': 'application/json' }),
  json: async () => body,
});

beforeAll(() => {
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(globalThis, {
    location: { origin: 'http://app.example' },
    fetch: async (_address: string, request?: { body: string }) => {
      if (!request) return answer({ isThere: true });
      asked.push(JSON.parse(request.body).messages);
      return answer({ text: says }, says !== null);
    },
  });
});

const jobs = () => look(({ documents }) => documents.list('jobs'));
/** The back end takes up what is due by then. */
const wait = (milliseconds: number) => {
  ahead += milliseconds;
  followJobs();
};

beforeEach(async () => {
  const { userId } = await signInAnew();
  await server.change(({ documents }) => {
    documents.delete(path);
    documents.list('jobs').forEach((job) => documents.delete(job.path));
  });
  asked = [];
  says = '{"isAdult": true}';
  await put(`users/${userId}`, { age: '30s' });
});
const write = (settings: object = {}) =>
  put(path, { userId: 'ann', isPublic: true, settings: { ...mika, ...settings } });

test.each([
  ['{"isAdult": true}', true],
  ['Sure! ```json\n{"isAdult": false}\n```', false],
])('a model that answers %s decides', async (text, isAdult) => {
  says = text;
  await write();
  expect(stored(path).isAdult).toBeUndefined();
  await until(() => stored(path).isAdult !== undefined);
  expect(stored(path).isAdult).toBe(isAdult);
  const [system, question] = asked[0]!;
  expect(system!.content.endsWith(SAFETY_BAN)).toBe(true);
  expect(question!.content).toContain('A calm baker');

  // What doesn't describe the character is no new question.
  await write({ speakerId: 'no7', avatarImage: 'https://files.example/a.png' });
  await until(() => !jobs().length);
  expect(asked).toHaveLength(1);
});

test('plain words need no model, and none can talk them away', async () => {
  await write({ customPersonality: 'A high school student' });
  await until(() => stored(path).isAdult !== undefined);
  expect([stored(path).isAdult, asked]).toEqual([false, []]);
});

test.each([true, false])(
  'words that may be about somebody else or the past are left to the model: %s',
  async (isAdult) => {
    says = JSON.stringify({ isAdult });
    await write({ customPersonality: 'Went to school in a small town and never came back' });
    await until(() => stored(path).isAdult !== undefined);
    expect([stored(path).isAdult, asked.length]).toEqual([isAdult, 1]);
  },
);

test.each([
  ['talks nonsense', '{"isAdult": "yes"}'],
  ['is away', null],
])('while the model %s nobody is an adult, and it is asked again', async (_case, text) => {
  says = text;
  await write();
  // Its next try is scheduled.
  await until(() => asked.length && jobs().every(({ data }) => !data.holder));
  expect(stored(path).isAdult).toBeUndefined();
  says = '{"isAdult": true}';
  wait(11 * 60_000);
  await until(() => stored(path).isAdult === true);
  expect(jobs()).toEqual([]);
});
