import type { Speaker } from '@/rules/characters/speaker';

/** What a speaker sounds like, in this language where there is such a sample. */
export function resolvePreviewAudioUrl(
  speaker: Pick<Speaker, 'previewAudioUrl' | 'previewAudioUrls'> | null | undefined,
  language?: string,
): string | undefined {
  const samples = speaker?.previewAudioUrls ?? {};
  const base = language?.split('-')[0]!.toLowerCase();
  return (language && (samples[language] || samples[base!])) || speaker?.previewAudioUrl;
}
