import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Tonton iklan dan dapatkan kredit',
    description: 'Tonton iklan reward untuk mendapatkan kredit.',
    reward: 'Dapatkan {{amount}} kredit',
    duration: 'Iklan video 15-30 detik',
    dailyLimit: 'Sisa {{remaining}} kali (maksimal {{max}} kali minggu ini)',
    maxPoints: 'Dapatkan hingga {{points}} kredit per minggu',
    watch: 'Tonton Iklan',
    processing: 'Memproses...',
    loadingAd: 'Memuat iklan...',
    preparingAd: 'Menyiapkan iklan...',
    adLoaded: 'Siap',
    errors: {
      showFailed: 'Gagal menampilkan iklan',
      unexpectedError: 'Terjadi kesalahan tak terduga saat menampilkan iklan.',
      processingError: 'Terjadi kesalahan saat memproses.',
    },
  },
};
