/** A model outside the app that gets what the user gives to an AI feature. */
export interface AiListener {
  /** Its own name, where that is known. */
  model?: string;
  /** The address's host; missing when the model runs on this computer. */
  host?: string;
}

export type AiListeners =
  /** The services that the consent's own texts name. */
  | { isHosted: true }
  /** What is missing stays on this device. */
  | {
      isHosted: false;
      chat?: AiListener;
      speech?: AiListener;
      pictures?: AiListener;
      /** A language model will be there soon. */
      isModelExpected?: boolean;
    };

export interface LaunchFunctions {
  onCallReadAiListeners(): AiListeners;
  /** The user has agreed to them, or needn't. Until then they get nothing. */
  onCallAgreeToAiListeners(listeners: AiListeners): null;
}
