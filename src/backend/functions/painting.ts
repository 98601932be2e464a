import { portraits } from '@/assets/characters';
import type { Line, Moment, Person, Recipe, Said, Shape } from '@/assets/painter/painter.mjs';
import type { LanguageCode } from '@/constants/languages';
import { withSafetyBan } from '@/content/safetyBan';
import { drawPicture, paintOver } from '@/platform/painting';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import type { CharacterAnswers } from '@/rules/characters/functions';
import { languageOf } from '@/rules/shared/languageOf';

import { ask, countDown, isModelThere } from '../ai';
import { FunctionError } from './types';

export type { Line, Moment, Recipe, Shape };

/** Who is in a picture, with the manner in which they were drawn. A recipe is one too. */
export type Known = Pick<Recipe, 'person'> & Partial<Recipe>;

/** What a picture is to show. The caller has asked the age rule about all of its texts. */
export interface PaintOrder {
  /** The user's own words, without preset, instruction and ban: of the looks, or for a scene of what happens. */
  text?: string;
  /** Of a scene, in place of the text: what counts most comes first. */
  talk?: readonly Line[];
  /** That of the app; the text may be in another of the twelve. */
  language: LanguageCode;
  /** Without a text they are enough. */
  answers?: CharacterAnswers;
  /** The id of a style sample. */
  preset?: string;
  /** "wan2.7-image", or the id of a model of the PRAXEL IMAGE catalogue. */
  model?: string;
  loras?: { id: string; weight: number }[];
  /** What it names is not in the picture. */
  negativePrompt?: string;
  /** The recipe of an earlier picture, or `findOfficial`: the same person, and the text tells of the place. */
  known?: Known;
  /** A photo, or a picture without a recipe: it is painted over, and stays who it shows. */
  photo?: Uint8Array;
  /** "1:1" when nothing is said. */
  shape?: Shape;
}

export interface Painted {
  bytes: Uint8Array;
  contentType: string;
  /** Keep it with the picture. A photo that was painted over has none. */
  recipe?: Recipe;
}

/** The drawing is a script of its own, which comes with the first picture. */
const loadPainter = () => import('@/assets/painter/painter.mjs');

async function finish(drawing: string, shape: Shape): Promise<Painted> {
  const { PIXELS } = await loadPainter();
  return { bytes: await drawPicture(drawing, PIXELS[shape]), contentType: 'image/png' };
}

/** Paints what was ordered. What was named is in the picture, and the rest is new each time. */
export async function paint({ photo, shape = '1:1', ...order }: PaintOrder): Promise<Painted> {
  const { draw, drawOver, read } = await loadPainter();
  const words = order.text || order.answers?.appearance || order.answers?.personality || '';
  const textLanguage = languageOf(words);
  // A few words alone don't tell it.
  const talkLanguage = languageOf(order.talk?.map(({ text }) => text).join('\n') ?? '') ?? order.language;
  const said = await haveRead(order);
  const recipe = await read(
    {
      ...order,
      textLanguage,
      talk: order.talk?.map((line) => ({ ...line, language: languageOf(line.text, talkLanguage) })),
      said,
      isPhoto: !!photo,
    },
    Math.floor(Math.random() * 2 ** 31),
  );
  if (photo) {
    const painted = await paintOver(photo).catch(() => {
      // Trying again would not help.
      throw new FunctionError('invalid-argument', 'PHOTO_UNREADABLE');
    });
    return finish(drawOver(painted, recipe, { shape }), shape);
  }
  return { ...(await finish(await draw(recipe, { shape }), shape)), recipe };
}

/** The same picture a moment later: with closed eyes, or a smile. */
export async function paintMoment(recipe: Recipe, moment: Moment, shape: Shape = '16:9'): Promise<Painted> {
  const { draw } = await loadPainter();
  return { ...(await finish(await draw(recipe, { shape, moment }), shape)), recipe };
}

/** Whom a user's own words describe, whatever was chosen before. */
export async function findGender(
  text: string,
  language: LanguageCode,
): Promise<'female' | 'male' | undefined> {
  if (!text) return undefined;
  const { findLanguage, understand } = await import('@/assets/painter/understand.mjs');
  const { gender } = await understand(text, languageOf(text) ?? (await findLanguage(text, language)));
  return gender && (gender === 'woman' ? 'female' : 'male');
}

/** One of the people who live in the app, by the address of their picture. */
export async function findOfficial(picture: string): Promise<Known | undefined> {
  const name = Object.keys(portraits).find((one) => shippedPictureAddress(portraits[one]!) === picture);
  if (!name) return undefined;
  const { personOf } = await import('@/assets/characters/drawing/looks.mjs');
  const person: Person = personOf(name);
  return { person };
}

const QUESTION = `You prepare a picture of one adult, fully clothed, for a painter who knows few words. Say what the description says or clearly means of the person and the place, in one JSON object. Leave out every field of which it says nothing: the painter chooses the rest.`;
/** Somebody waits for the picture, and the tables read it too. */
const LONGEST_READING = 12_000;

/** A language model, where there is one, understands more than tables of words do. */
async function haveRead(order: Omit<PaintOrder, 'photo'>): Promise<Said | undefined> {
  const { text, talk = [], answers, known } = order;
  const description = [
    text,
    ...talk.map((line) => line.text || `place: ${line.place}`),
    ...Object.entries(answers ?? {}).map(([field, words]) => `${field}: ${words}`),
  ]
    .filter(Boolean)
    .join('\n');
  if (!description || !(await isModelThere())) return undefined;
  const { FIELDS, takeSaid } = await loadPainter();
  const about = known
    ? 'The person is known: tell only of the place, the hour, the clothes and the mood. What comes first counts most.'
    : '';
  try {
    return await ask<Said>({
      system: withSafetyBan([QUESTION, about, FIELDS].filter(Boolean).join('\n')),
      messages: [{ role: 'user', content: description }],
      json: takeSaid,
      left: countDown(LONGEST_READING),
    });
  } catch {
    return undefined;
  }
}
