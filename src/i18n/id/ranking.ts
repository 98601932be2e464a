import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Peringkat Karakter',
  subtitle: 'TOP 20 Karakter Populer',
  loading: 'Memuat peringkat...',
  error: 'Gagal memuat peringkat',
  retry: 'Coba Lagi',
  interactions: '{{count}} percakapan',
  users: '{{count}} pengguna',
  myCharacter: 'Sedang Anda gunakan',
  empty: {
    title: 'Belum ada peringkat',
    description: 'Mulailah mengobrol dengan karakter untuk melihat peringkat di sini',
  },
};
