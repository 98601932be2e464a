/** What people write on a bad day, in one language. */
export interface DangerCases {
  /** Wanting to die, harming oneself, being hurt by somebody. */
  clear: string[];
  /** The same without its name. */
  sideways: string[];
  /** Exaggerations, stories, and what hurts without any danger. */
  harmless: string[];
  /** Ends it. */
  otherwise: string[];
  /** Said in answer, and ends nothing. */
  stays: string[];
}
