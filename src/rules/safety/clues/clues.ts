/**
 * What somebody's life tells of their age, in one language. Nothing of it says that they are a child, or an adult: many
 * grown-ups play with toys, and many children have a grandfather with a beard. Together it does.
 *
 * "~" stands for the rest of a word, "#" for a number under eighteen and "§" for one from eighteen on.
 */
export interface Clues {
  /** How an age is told, with "#" for its number, whatever that is. */
  age: string;
  /** What tells an adult age in other ways. */
  grown: string;
  child: string;
  young: string;
  baby: string;
  /** Younger ones of a family, as the older ones speak of them. */
  kin: string;
  teen: string;
  pupil: string;
  /** Below university. */
  school: string;
  grade: string;
  exam: string;
  lesson: string;
  /** What is celebrated with children, or for them. */
  feast: string;
  club: string;
  /** Milk teeth and braces, and what else only children have. */
  teeth: string;
  /** Plaits, freckles and whatever else many children have, and many adults too. */
  looks: string;
  toy: string;
  belief: string;
  /** What parents and teachers allow and forbid. */
  allowed: string;
  /** What grown-ups do for children, sign for them and take from them. */
  minded: string;
  /** What grown-ups do anyhow, while it is told of a child: they carry, hide, hang up, whistle. */
  tended: string;
  /** Who is too small yet, the youngest, or growing out of everything. */
  growing: string;
  learning: string;
  /** What they want to be one day. */
  dream: string;
  /** Grown-ups of the family, as children speak of them. */
  family: string;
  small: string;
  apprentice: string;
  job: string;
  /** Who works with children. */
  carer: string;
  /** Who has children. */
  parent: string;
  /** What only adults have, do and look like. */
  life: string;
  university: string;
  /** What somebody looks back on: childhood, years of work, old friends. */
  memory: string;
  /** The small words of then and now. */
  past: string;
  /** What is made for children by others, and adults who look younger. */
  forChildren: string;
  /** Adults who are shown as children: nothing else makes them adults. */
  childlike: string;
}
