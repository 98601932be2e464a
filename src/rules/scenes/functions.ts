/** The codes of refusals that the user is told in words of their own. */
export const PRICE_CHANGED = 'PRICE_CHANGED';
/** Nothing here can make a film. */
export const NO_FILMS = 'NO_FILMS';

/** The reply that a picture or film belongs to. */
interface OfReply {
  messageId: string;
  /** The stored record that holds it. */
  interactionKey?: string;
  sessionId?: string;
  /** The price that the user was shown. The back end charges its own, and refuses when this one is lower. */
  pointsCost: number;
}

export interface SceneImageRequest extends OfReply {
  prompt: string;
  /** The picture of the character that the scene is drawn from. */
  baseImageUrl: string;
  basePrompt?: string;
}

export interface SceneVideoRequest extends OfReply {
  sceneImageUrl: string;
  /** That of the picture; empty when it isn't known. */
  prompt: string;
  resolution: '480p' | '720p';
  /** Seconds. */
  duration: 5 | 8;
  /** One of `SCENE_VIDEO_MOTION_PRESETS`. */
  motionPreset: string;
  motionNote: string;
}

export interface SceneFunctions {
  /** Asked again for the same reply, it gives the same task and charges nothing more. */
  onCallCreateSceneImageTask(request: SceneImageRequest): { taskId: string };
  onCallCreateSceneVideoTask(request: SceneVideoRequest): null;
}
