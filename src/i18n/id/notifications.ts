import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Izinkan notifikasi',
  description: 'Nyalakan notifikasi agar tidak ketinggalan kabar!',
  later: 'Atur nanti',
  allow: 'Izinkan',
  tester: {
    title: 'Penguji Notifikasi',
  },
  defaultTitle: 'Notifikasi',
  benefits: [
    {
      icon: '🔔',
      text: 'Jangan lewatkan kampanye dan bonus terbatas',
    },
    {
      icon: '💬',
      text: 'Terima pesan dari karakter secara tepat waktu',
    },
  ],
  pointReward: {
    claimed: '{{amount}} kredit telah diterima!',
    error: 'Gagal menerima kredit',
  },
};
