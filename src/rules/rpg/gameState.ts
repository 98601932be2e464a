export interface RPGPlayer {
  hp: number;
  maxHp: number;
  level: number;
  experience: number;
  experienceToNext: number;
  /** The genre's own numbers, by name. */
  customStats: Record<string, number>;
}

export interface RPGPartyMember {
  id: string;
  name: string;
  hp: number;
  maxHp: number;
  customStats: Record<string, number>;
}

export interface RPGItem {
  id: string;
  name: string;
  quantity: number;
  type: 'consumable' | 'equipment' | 'key';
}

export interface RPGEvent {
  id: string;
  type: string;
  description: string;
  timestamp: number;
}

export interface RPGGoal {
  id: string;
  title: string;
  description?: string;
  type: 'main' | 'sub';
  status: 'pending' | 'in_progress' | 'completed' | 'failed';
  /** 0 to 100. */
  progress: number;
}

/** What the built-in game master remembers, so that nothing is told twice. */
export interface RPGStory {
  /** Whose quest is being played. */
  genre: string;
  /** Where a story of the user's own takes place. */
  realm?: string;
  /** Where it began. */
  home?: { name: string; description: string; type?: string };
  /** No two games have their scenes and lines in the same order. */
  seed?: number;
  /** How many stories came before it in this game. */
  sequel?: number;
  /** What the player faces: the name of a scene; none between two stories. */
  scene?: string;
  /** The scenes that were told, with blanks between them. */
  told: string;
  /** Scenes since the story began. */
  step: number;
  /** How many of the quest's places were reached. */
  places: number;
  /** Rolls that have failed. */
  misses?: number;
}

/** Where the adventure of one chat stands. The back end writes it after every turn. */
export interface RPGGameState {
  player: RPGPlayer;
  party?: RPGPartyMember[];
  items?: RPGItem[];
  location?: { name: string; description: string; type?: string };
  events?: RPGEvent[];
  goals?: { mainGoal: RPGGoal; subGoals: RPGGoal[] };
  rpgGenre?: string;
  rpgCustomDirection?: string;
  story?: RPGStory;
}

/** How an adventure is set up with its character; whatever is left out begins as usual. */
export type RPGInitialState = Partial<Omit<RPGGameState, 'player'>> & {
  player?: Partial<RPGPlayer>;
  /** What the opening line leaves to the player. */
  choices?: string[];
  /** Where it leads. */
  ahead?: NonNullable<RPGGameState['location']>[];
  /** What its character says where others have only the game master's words. */
  lines?: Partial<Record<OwnLine, string[]>>;
};

/** Before the dice are thrown, and when the story is won or lost. */
export type OwnLine = 'dares' | 'won' | 'lost';

/** A roll of the dice that the game master asks for. */
export interface RPGCheck {
  /** One of the player's custom stats. */
  stat: string;
  label: string;
  difficulty: number;
  /** What a failure costs, in the game master's words. */
  stake?: string;
}

export interface RPGTurn {
  narration: string;
  characterDialogue: string;
  gameState?: RPGGameState;
  choices?: string[];
  pendingCheck?: RPGCheck;
  /** "playing", "cleared" or "gameover"; anything else counts as the first. */
  status?: string;
}
