import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Kirimkan pertanyaan atau saran Anda tentang layanan ini.',
  heroTitle: 'Hubungi kami kapan saja',
  title: 'Kontak',
  description:
    'Sampaikan pertanyaan, laporan masalah, atau usulan fitur Anda. Agar kami bisa membantu lebih cepat, informasi akun Anda disertakan secara otomatis.',
  categoryLabel: 'Kategori',
  submit: 'Kirim',
  category: {
    inquiry: 'Pertanyaan',
    bug: 'Laporan Masalah',
    report: 'Laporkan Konten Tidak Pantas',
    featureRequest: 'Usulan Fitur',
    billing: 'Pembelian & Poin',
    feedback: 'Masukan',
    other: 'Lainnya',
  },
  email: {
    label: 'Email untuk balasan (opsional)',
    placeholder: 'contoh@contoh.com',
    hint: 'Isi hanya jika kamu ingin dibalas',
  },
  message: {
    label: 'Pesan',
    placeholder: 'Jelaskan detailnya',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Terkirim',
    description: 'Terima kasih telah menghubungi kami. Pesanmu telah dikirim ke tim kami.',
    close: 'Tutup',
    replyTitle: 'Balasan dari Dukungan KOVANI',
    ticket: 'Nomor tiket',
    humanNote: 'Tim kami akan menghubungi Anda kembali melalui email.',
  },
  error: {
    submit: 'Gagal mengirim. Coba lagi nanti.',
  },
  noSupport: {
    title: 'Tidak ada yang membaca pesan di sini',
    message: 'KOVANI ini disiapkan tanpa tim dukungan, jadi pesan Anda tidak akan sampai ke siapa pun.',
  },
};
