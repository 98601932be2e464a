/** What one language adds to the common form of the instructions and requests of the character generator. */
export interface CharacterTexts {
  /** Between the names of a list. */
  separator: string;
  role: string;
  headings: { rules: string; creativity: string; output: string; notes: string };
  names: {
    title: string;
    points: string[];
    female: NameList;
    male: NameList;
    neutral: { title: string; lines: string[][] };
  };
  personality: {
    title: string;
    points: string[];
    elements: PersonalityElement[];
    examplesTitle: string;
    examples: string[];
  };
  avatar: { title: string; points: string[] };
  creativity: string[];
  output: string[];
  notes: string[];
  /** The last note: every character is an adult. */
  adultNote: string;
  opening: {
    title: string;
    realConversation: string[];
    novelStyle: string[];
    rpg: string[];
    japaneseLearning: string[];
  };
  request: RequestTexts;
}

interface NameList {
  title: string;
  /** By style, in the order in which they are listed. */
  styles: Record<string, string[]>;
}

/** Its heading with a letter, the explanations, and an example. */
type PersonalityElement = [heading: string, ...points: string[]];

/** The user message. `{{gender}}` is the wanted gender, `{{mode}}` the label of the mode. */
export interface RequestTexts {
  ask: string;
  requirements: string;
  wish: string;
  wishFirst: string;
  gender: string;
  name: string;
  personality: string;
  personalityFromWish: string;
  /** What every personality holds. */
  elements: string[];
  opening: string;
  avatar: string;
  modes: { realConversation: string; novelStyle: string; rpg: string; japaneseLearning: string };
  vision: {
    profile: string;
    ageGroup: string;
    occupation: string;
    personalityType: string;
    speechTone: string;
    appearance: string;
    personality: string;
    relationship: string;
    supplement: string;
    greetingFormat: string;
  };
}
