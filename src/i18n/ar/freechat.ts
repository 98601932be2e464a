import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'محادثة حرة',
    subtitle: 'استمتع بمحادثات حرة مع الذكاء الاصطناعي',
    startNewButton: 'بدء محادثة جديدة',
    voiceEngineSelection: 'اختر محرك الصوت',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'جديد',
    pointCost: 'الرسالة {{messageCost}} نقطة + الصوت {{voiceCost}} نقطة = {{totalCost}} نقطة/رسالة',
    voiceOffCost: 'عند إيقاف الصوت: {{cost}} نقطة/رسالة',
  },
};
