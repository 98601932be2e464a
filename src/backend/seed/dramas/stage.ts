import { dramaArt } from '@/assets/dramas';
import type { LanguageCode } from '@/constants/languages';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import type { VoiceDrama, VoiceDramaLine, VoiceDramaScene } from '@/rules/dramas/drama';
import { silenceBefore } from '@/rules/dramas/scenes';
import { charactersASecond } from '@/rules/voices/deviceVoice';
import { spokenAddress } from '@/rules/voices/spokenAddress';

import { DRAMAS, type DramaName, type Voice } from './dramas';
import { readScript, type Stories, type Story } from './story';

/** The first scene is free. */
const COST = 30;

/** How somebody sounds who thinks, or reads a letter aloud. */
const MANNERS = {
  dialogue: { pitch: 1, pace: 1 },
  monologue: { pitch: 0.97, pace: 0.94 },
  letter: { pitch: 1, pace: 0.9 },
};

const round = (value: number) => Math.round(value * 100) / 100;

/** One drama as it is stored, with its scenes. */
function stage(name: DramaName, story: Story, language: LanguageCode) {
  const cast: Record<string, Voice> = DRAMAS[name].cast;
  const art = dramaArt[name];

  const scenes = story.scenes.map(({ script, ...scene }, index): VoiceDramaScene => {
    const sceneKey = String(index + 1);
    let durationSeconds = 0;
    const lines: VoiceDramaLine[] = [];
    readScript(script).forEach(({ speaker, type, pause, emotion, text }, order) => {
      const { gender, ...tone } = cast[speaker]!;
      const manner = MANNERS[type];
      const pace = round(tone.pace * manner.pace);
      const line: VoiceDramaLine = {
        order: order + 1,
        lineId: `${sceneKey}-${order + 1}`,
        speakerId: speaker,
        speakerName: story.cast[speaker]!.name,
        text,
        emotion,
        audioUrl: spokenAddress({ language, gender, pitch: round(tone.pitch * manner.pitch), pace, text }),
        ...(pause && { pause }),
        type,
      };
      durationSeconds += text.length / (charactersASecond(language) * pace);
      durationSeconds += silenceBefore(line, lines.at(-1)) / 1000;
      lines.push(line);
    });
    return {
      ...scene,
      sceneId: `scene-${sceneKey}`,
      sceneKey,
      sceneNumber: index + 1,
      cost: index ? COST : 0,
      imageUrl: shippedPictureAddress(art.scenes[index]!),
      durationSeconds: Math.round(durationSeconds),
      lines,
    };
  });

  const seconds = scenes.reduce((sum, { durationSeconds }) => sum + durationSeconds, 0);
  const drama: Omit<VoiceDrama, 'dramaId' | 'publishedAt' | 'createdAt' | 'updatedAt'> = {
    language,
    title: story.title,
    subtitle: story.subtitle,
    englishTitle: DRAMAS[name].englishTitle,
    description: story.description,
    genre: story.genre,
    estimatedDurationMinutes: Math.round(seconds / 60),
    coverImageUrl: shippedPictureAddress(art.cover),
    characters: Object.keys(cast).map((id) => ({ id, ...story.cast[id]! })),
    totalScenes: scenes.length,
    totalCost: scenes.reduce((sum, { cost }) => sum + cost, 0),
    status: 'published',
  };
  return { drama, scenes };
}

/** All of them, in the order in which they are offered. */
export const stageAll = (stories: Stories, language: LanguageCode) =>
  (Object.keys(DRAMAS) as DramaName[]).map((name) => ({
    dramaId: `${name}-${language}`,
    ...stage(name, stories[name], language),
  }));
