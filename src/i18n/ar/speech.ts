import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'جارٍ التسجيل... تحدث الآن',
    recordingCountdown: 'جارٍ التسجيل... {{seconds}} ثانية متبقية',
    complete: 'تم التعرف!',
    notAvailable: 'التعرف على الصوت غير متاح',
    notAvailableHint:
      'التعرف على الصوت غير متاح. فعّل «تمكين الإدخال الصوتي» من الإعدادات → عام → لوحة المفاتيح، وإذا كان مقيّدًا فتحقق من «المحتوى والخصوصية» في «وقت الشاشة».',
    microphoneRequired: 'يلزم السماح باستخدام الميكروفون',
    usageUpdateFailed: 'فشل تحديث بيانات الاستخدام.',
    noSpeechDetected: 'لم يتم التقاط أي كلام',
    recognitionFailed: 'فشل التعرف على الصوت',
    stopFailed: 'فشل إيقاف التعرف على الصوت',
    processing: '🎵 جارٍ التعرف على الصوت...',
  },
};
