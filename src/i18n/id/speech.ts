import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'Merekam... Silakan bicara',
    recordingCountdown: 'Merekam... {{seconds}} detik lagi',
    complete: 'Pengenalan selesai!',
    notAvailable: 'Pengenalan suara tidak tersedia',
    notAvailableHint:
      'Pengenalan suara tidak tersedia. Nyalakan Pengaturan → Umum → Keyboard → "Aktifkan Dikte". Jika dibatasi, periksa juga "Konten & Privasi" di "Waktu Layar".',
    microphoneRequired: 'Izin akses mikrofon diperlukan',
    usageUpdateFailed: 'Gagal memperbarui data pemakaian.',
    noSpeechDetected: 'Suara tidak terdeteksi',
    recognitionFailed: 'Pengenalan suara gagal',
    stopFailed: 'Gagal menghentikan pengenalan suara',
    processing: '🎵 Mengenali suara...',
  },
};
