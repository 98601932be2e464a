/** One ranking of everybody who may be shown on Home, as the back end makes it anew about every minute. */
export interface HomeCandidateGeneration {
  id: string;
  builtAt: number;
  /** Its pages are refused from then on. */
  expiresAt: number;
  revision: string;
}
