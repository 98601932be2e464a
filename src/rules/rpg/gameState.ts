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
}

/** How an adventure is set up with its character; whatever is left out begins as usual. */
export type RPGInitialState = Partial<Omit<RPGGameState, 'player'>> & { player?: Partial<RPGPlayer> };

/** A roll of the dice that the game master asks for. */
export interface RPGCheck {
  /** One of the player's custom stats. */
  stat: string;
  label: string;
  difficulty: number;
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
