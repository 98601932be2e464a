import { useState } from 'react';

import { RemoteConfigService } from '@/services/api/remoteConfig';

function readSnapshot() {
  const config = RemoteConfigService.getInstance();
  return {
    generationCost: config.getImageGenerationPointsCost(),
    sceneImageGenerationCost: config.getSceneImageGenerationPointsCost(),
    sceneImageMinInteractions: config.getSceneImageMinInteractions(),
    expressionModeMinInteractions: config.getExpressionModeMinInteractions(),
    voiceClonePointsCost: config.getVoiceClonePointsCost(),
    voiceSynthesisPointsCost: config.getVoiceSynthesisPointsCost(),
    getSceneVideoCost: config.getSceneVideoCost,
  };
}

/** Prices and thresholds as they were when the component came up: they don't change under the user's finger. */
export function useRemoteConfig() {
  return useState(readSnapshot)[0];
}
