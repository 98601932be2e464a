import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Avatar Adegan',
  sectionDescription:
    'Pilih dari gambar adegan yang dibuat di obrolan untuk menampilkan beberapa gambar karakter ini di beranda dan halaman detailnya (hanya terlihat oleh Anda).',
  countLabel: '{{count}} / {{max}}',
  add: 'Tambah',
  remove: 'Hapus',
  limitReached: 'Anda dapat mengatur hingga {{max}} avatar adegan.',
  saveError: 'Gagal menyimpan avatar adegan.',
  imageLabel: 'Gambar adegan {{index}}',
  temporaryImageHint: 'Gambar sementara tidak dapat ditambahkan sebagai avatar adegan.',
  pickerTitle: 'Pilih Gambar Adegan',
  pickerHint: 'Ketuk untuk menambahkan atau menghapus avatar adegan.',
  emptyHint: 'Gunakan “{{action}}” di chat untuk membuat gambar adegan. Gambar akan muncul di sini.',
};
