/** Published audio dramas, as the app knows them. Times are in epoch milliseconds. */
export interface VoiceDrama {
  dramaId: string;
  /** What it is spoken in. Those without one are offered to everybody. */
  language?: string;
  title: string;
  subtitle?: string;
  englishTitle: string;
  description: string;
  genre: string;
  estimatedDurationMinutes: number;
  coverImageUrl?: string;
  characters: VoiceDramaCharacter[];
  totalScenes: number;
  totalCost: number;
  status: 'published' | 'archived' | 'draft';
  publishedAt?: number;
  createdAt: number;
  updatedAt: number;
}

export interface VoiceDramaCharacter {
  id: string;
  name: string;
  fullName: string;
  description: string;
}

export interface VoiceDramaScene {
  sceneId: string;
  /** Names the scene in unlocks, progress and addresses, and to the user. */
  sceneKey: string;
  sceneNumber: number;
  title: string;
  location: string;
  timeOfDay: string;
  /** In points; 0 is free. */
  cost: number;
  imageUrl?: string;
  durationSeconds: number;
  lines: VoiceDramaLine[];
}

export interface VoiceDramaLine {
  /** Its place in the scene. */
  order: number;
  lineId: string;
  speakerId: string;
  speakerName: string;
  text: string;
  emotion?: string;
  audioUrl?: string;
  /** Somebody lets the others wait for it so long, in milliseconds. */
  pause?: number;
  type: 'dialogue' | 'monologue' | 'letter';
}

export interface VoiceDramaProgress {
  dramaId: string;
  unlockedSceneKeys: string[];
  completedSceneKeys: string[];
  lastWatchedSceneKey?: string;
  lastWatchedLineOrder?: number;
  totalSpentPoints: number;
  updatedAt: number;
}

export interface VoiceDramaDetail {
  drama: VoiceDrama;
  scenes: VoiceDramaScene[];
  progress: VoiceDramaProgress;
}
