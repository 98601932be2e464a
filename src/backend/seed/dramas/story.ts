import type { VoiceDramaLine } from '@/rules/dramas/drama';

import type { DRAMAS, DramaName } from './dramas';

export interface Scene {
  title: string;
  location: string;
  timeOfDay: string;
  /**
   * One line of the script for each line that is heard: who speaks, how (in a word or two that listeners read), and
   * what. Somebody `thinks` what nobody else hears, `reads` a letter aloud, and `waits` long before they speak.
   *
   *     keeper (dryly): The last ferry left an hour ago.
   *     guest thinks (uneasy): She knows my name.
   *     guest reads (softly): Dear Jonah, …
   *     keeper waits (very quietly): Yes.
   */
  script: string;
}

interface Person {
  /** As the others call them; it stands beside each of their lines. */
  name: string;
  fullName: string;
  /** One sentence, with their age. */
  description: string;
}

/** A story in one language. Who is in it, their voices and the pictures are the same in all of them. */
export interface Story<Role extends string = string> {
  title: string;
  subtitle: string;
  description: string;
  genre: string;
  cast: Record<Role, Person>;
  scenes: [Scene, Scene, Scene, Scene];
}

export type Stories = {
  [Name in DramaName]: Story<keyof (typeof DRAMAS)[Name]['cast'] & string>;
};

export interface ScriptLine {
  speaker: string;
  type: VoiceDramaLine['type'];
  pause?: number;
  emotion: string;
  text: string;
}

const WAYS = {
  thinks: { type: 'monologue' },
  reads: { type: 'letter' },
  waits: { type: 'dialogue', pause: 2200 },
} as const;

export const readScript = (script: string): ScriptLine[] =>
  script
    .trim()
    .split(/\s*\n\s*/)
    .map((line) => {
      const [, speaker, way, emotion, text] =
        /^(\w+)(?: (thinks|reads|waits))? \((.+?)\): (.+)$/.exec(line) ?? [];
      if (!speaker) throw new Error(`Not a line of a script: ${line}`);
      return {
        speaker,
        ...(way ? WAYS[way as keyof typeof WAYS] : { type: 'dialogue' }),
        emotion: emotion!,
        text: text!,
      };
    });
