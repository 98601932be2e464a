import type { LanguageCode } from '@/constants/languages';
import type { SpeechCharacteristics } from '@/rules/chat/chatSettings';
import type { RPGGameState, RPGInitialState } from '@/rules/rpg/gameState';

import type { Turn } from '..';
import type { Setting } from '../gamemaster/realms';
import type { Life } from './life';

/** Who speaks, by what is stored of the character. */
export interface Role {
  name: string;
  gender?: string;
  personality: string;
  /** The id of an option, or the user's own words. */
  occupation: string;
  tags: string[];
  openingLine: string;
  speech?: Partial<SpeechCharacteristics>;
}

interface Conversation {
  role: Role;
  /** The last message is the user's, which is to be answered. */
  messages: Turn[];
}

export interface TalkScene extends Conversation {
  kind: 'talk';
  language: LanguageCode;
  /** With descriptions between the words. */
  isTold: boolean;
  /** The user's, in the milliseconds of the epoch. */
  now: number;
  sentPicture?: boolean;
  /** What the user has just given to the character, by its name. */
  gift?: string;
  /** As the user's profile has it. */
  userName?: string;
  /** How close the two are: 0 (stranger) to 5. */
  level?: number;
  /** What was said on earlier days: what the user has told then is still known. */
  older?: Turn[];
  /** What the character can tell of itself, where it isn't one of the makers'. */
  life?: Life;
}

export interface AdventureScene extends Conversation {
  kind: 'adventure';
  language: LanguageCode;
  state: RPGGameState | undefined;
  romance: boolean;
  /** As the character was set up. */
  setUp?: RPGInitialState;
  /** What the player has met in other adventures, as a story keeps it. */
  seen?: string;
  /** What can be done first. */
  firstChoices?: string[];
  /** Of a new story that somebody has written themselves. */
  setting?: Setting;
  /** In the milliseconds of the epoch. */
  now: number;
  /** Says no names of the user's own. */
  isPlain?: boolean;
}

export interface LessonScene extends Conversation {
  kind: 'lesson';
  level: string;
  /** Of the explanations. */
  language: Exclude<LanguageCode, 'ja'>;
  /** What the opening line says, in that language. */
  openingMeans?: string;
  /** Says nothing again that the learner has said. */
  isPlain?: boolean;
}

export type Scene = TalkScene | AdventureScene | LessonScene;
