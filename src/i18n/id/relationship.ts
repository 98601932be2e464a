import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: 'Orang asing',
    acquaintance: 'Kenalan',
    friend: 'Teman',
    closeFriend: 'Sahabat',
    bestFriend: 'Sahabat Terdekat',
    soulmate: 'Belahan Jiwa',
    unknown: 'Tidak diketahui',
  },
  axis: {
    trust: 'Kepercayaan',
    affection: 'Kasih sayang',
    passion: 'Gairah',
    friendship: 'Persahabatan',
    comfort: 'Kenyamanan',
    fun: 'Keseruan',
  },
  axisAll: 'Semua sumbu',
  axesSection: {
    title: 'Sumbu keintiman',
    description: 'Sesuaikan nama lima sumbu grafik radar dengan karakter (maks. 12 karakter)',
    reset: 'Kembalikan ke sumbu bawaan',
  },
  sheet: {
    nowLabel: 'Hubungan kalian saat ini',
    nextLabel: 'Di level {{level}}',
    maxLabel: 'Kalian sudah mencapai ikatan terdekat',
    howTitle: 'Cara menaikkan keakraban',
    howMessage: 'Mengobrol',
    howMessageValue: '+1 (maks. 20 per hari)',
    howLogin: 'Login harian',
    howLoginValue: '+1',
    howStreak: 'Rentetan login',
    howStreakValue: '+2 sampai 20',
    howGift: 'Kirim hadiah',
    howGiftValue: 'Berbeda tiap hadiah',
    breakdownTitle: 'Rincian keakraban',
    breakdownNote:
      'Setiap tindakan menumbuhkan satu dari lima sumbu. Jumlah semuanya adalah keakraban kalian.',
    styleTitle: 'Gaya percakapan',
    hint: {
      stranger: 'Sopan dan menjaga jarak. Menanggapi Anda dengan serius dan bertanya untuk mengenal Anda.',
      acquaintance: 'Lebih santai. Ingat hal yang Anda suka dan sesekali meledek Anda dengan ramah.',
      friend: 'Hangat dan terbuka. Suka membuka topik duluan dan senang mendengar kabar Anda.',
      closeFriend:
        'Obrolan jadi lebih pribadi. Kalian berbagi kekhawatiran, rencana, dan lelucon khas kalian.',
      bestFriend:
        'Ikatan istimewa yang dibangun atas kepercayaan mendalam. Perasaan diungkapkan dengan terbuka.',
      soulmate: 'Kalian saling memahami tanpa banyak kata.',
    },
  },
};
