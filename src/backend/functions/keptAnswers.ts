import type { Change } from '../engine/types';

/** Nobody asks again for older ones. */
const KEPT = {
  /** To messages, by their ids. */
  answers: 10,
  /** By what paid for them in advance. */
  turns: 10,
  voices: 30,
  /** Of new characters, by the ids of their requests. */
  profiles: 10,
};

interface KeptAnswer {
  id: string;
  text: string;
}

/** What was paid for and answered, for whoever asks again: on a bad connection, or after a change of account. */
export function keptAnswers({ documents }: Change, uid: string, kind: keyof typeof KEPT) {
  const place = `users/${uid}/pointRecords/${kind}`;
  const answers = (documents.get(place)?.answers ?? []) as KeptAnswer[];
  return {
    find<Answer extends object>(id: string): Answer | undefined {
      const text = answers.find((answer) => answer.id === id)?.text;
      return text === undefined ? undefined : JSON.parse(text);
    },
    add: (id: string, answer: object) =>
      documents.set(place, {
        answers: [...answers, { id, text: JSON.stringify(answer) }].slice(-KEPT[kind]),
      }),
  };
}
