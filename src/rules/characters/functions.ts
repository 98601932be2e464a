/** Asked over HTTP. */
export interface CharacterHttpFunctions {
  /** Has an AI model answer with text that holds one JSON object. */
  qwen_generate_json(request: { system_instruction: string; message: string; language: string }): {
    success: boolean;
    data: { text: string };
  };
}
