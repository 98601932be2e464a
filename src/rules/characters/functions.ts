/** What the user has said of a character to be, each in their own words or as the id of an option. */
export interface CharacterAnswers {
  gender?: string;
  conversationMode?: string;
  name?: string;
  appearance?: string;
  personality?: string;
  relationship?: string;
  ageGroup?: string;
  occupation?: string;
  personalityType?: string;
  tone?: string;
  /** Of an adventure. */
  rpgGenre?: string;
  storySetting?: string;
}

export interface JsonAnswerRequest {
  system_instruction: string;
  message: string;
  language: string;
  /** Whoever asks again with the same id gets the same answer, and pays once. */
  request_id?: string;
  /** What the message says in prose, for whoever reads no prose. */
  answers?: CharacterAnswers;
}

/** Asked over HTTP. */
export interface CharacterHttpFunctions {
  /** Has an AI model answer with text that holds one JSON object. */
  qwen_generate_json(request: JsonAnswerRequest): {
    success: boolean;
    data: { text: string };
  };
}

export interface OpeningAudioFunctions {
  /** Gives the opening line its sound; with `force` also where it has one. */
  onCallGenerateOpeningDialogueAudio(request: { sessionId: string; force?: boolean }): null;
}

/** For administrators. */
export interface ModerationFunctions {
  onCallAdminModerateSessionCharacter(request: { sessionId: string; action: 'delete' | 'unpublish' }): null;
}
