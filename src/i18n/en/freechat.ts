export const freechat = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Free Chat',
    subtitle: 'Enjoy free conversations with AI',
    startNewButton: 'Start New Chat',
    voiceEngineSelection: 'Select Voice Engine',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEW',
    pointCost:
      'Message {{messageCost}} credits + voice {{voiceCost}} credits = {{totalCost}} credits/message',
    voiceOffCost: 'Voice off: {{cost}} credits/message',
  },
};
