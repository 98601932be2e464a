export const speech = {
  recognition: {
    recordingInProgress: 'Recording... Please speak',
    recordingCountdown: 'Recording... {{seconds}}s left',
    complete: 'Recognition complete!',
    notAvailable: 'Speech recognition is not available',
    notAvailableHint:
      'Speech recognition is not available. Go to Settings → General → Keyboard and turn on "Enable Dictation". If restricted, check Screen Time → Content & Privacy Restrictions.',
    microphoneRequired: 'Microphone access is required',
    usageUpdateFailed: 'Failed to update usage.',
    noSpeechDetected: 'No speech detected',
    recognitionFailed: 'Speech recognition failed',
    stopFailed: 'Failed to stop speech recognition',
    processing: '🎵 Processing speech...',
  },
};
