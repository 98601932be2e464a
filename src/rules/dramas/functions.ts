export interface DramaFunctions {
  onCallVoiceDramaUnlockScene(request: { dramaId: string; sceneKey: string }): {
    /** All of this drama. */
    unlockedSceneKeys: string[];
    /** 0 when the scene was open already. */
    pointsCost: number;
  };
}
