export interface Person {
  name: string;
  gender: 'female' | 'male';
  ageGroup: 'college' | 'adult' | 'senior';
  occupation: string;
  /** What somebody does and how it came about. Neither this nor the manner tells a gender, so they can be combined anew. */
  life: string;
  /** How somebody is with people. */
  manner: string;
  opening: string;
  /** Words by which users name their hobbies. */
  tags: string[];
  /** What the picture shows, without gender. */
  look: string;
  mode?: 'novel-style';
  /** In Japanese: where the way of speaking is not the usual one. */
  speech?: Record<string, string>;
}

export interface Townsfolk {
  people: Person[];
  /** How a description of a picture begins. */
  adult: { female: string; male: string; other: string };
  /** Before and after a spoken line. */
  quotes: string[];
  /** Opening lines that suit any life. */
  greetings: string[];
  /** What happens beside an opening line, in parentheses. */
  scenes: string[];
  /** The opening line of an adventure; `{{name}}` speaks in it. */
  adventure: string;
  quest: {
    /** Something to use up, something else to use up, and a key. */
    items: string[];
    place: { name: string; description: string };
    story: string;
    /** The main one first. */
    goals: { title: string; description: string }[];
  };
}
