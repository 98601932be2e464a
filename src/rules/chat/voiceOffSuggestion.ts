/** "low": the points last for a few spoken messages only. "blocked": for one without voice, but not for one with it. */
export type VoiceOffSuggestionKind = 'low' | 'blocked';

export interface VoiceCosts {
  points: number;
  voiceEnabled: boolean;
  isTrial: boolean;
  textCost: number;
  voiceCost: number;
}

/** With points for fewer spoken messages than this, voice is worth a thought. */
const VOICE_OFF_SUGGESTION_MESSAGE_COUNT = 5;

export function resolveVoiceOffSuggestion(costs: VoiceCosts): VoiceOffSuggestionKind | null {
  const { points, voiceEnabled, isTrial, textCost, voiceCost } = costs;
  if (isTrial || !voiceEnabled || voiceCost <= 0 || points < textCost) return null;
  const spoken = textCost + voiceCost;
  if (points < spoken) return 'blocked';
  return points < spoken * VOICE_OFF_SUGGESTION_MESSAGE_COUNT ? 'low' : null;
}
