import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Model unggulan terbaru 2026. Mampu membuat apa saja, dari anime hingga semi-realistis. Memahami prompt bahasa sehari-hari dengan baik dan andal untuk adegan banyak karakter.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Andalan klasik untuk gaya anime. Tangan dan mata digambar lebih halus. Prompt berbasis tag membuatnya mudah bagi pemula.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Gaya anime retro yang digemari di Jepang. Prompt sederhana pun menghasilkan gambar yang memikat.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Model DiT tingkat awal yang patuh pada prompt.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Varian cepat dari keluarga Davurav. Cocok untuk draf.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Tampilan matang dan alami. Mendukung karakter pria dan tag seniman.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Model khusus untuk karakter pria. Juga andal untuk latar yang penuh suasana.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Warna cerah dengan kesan visual yang kuat.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Estetika halus bergaya Korea.',
    },
  },
  aspectRatios: {
    title: 'Rasio Aspek',
    '1:1': {
      label: '1:1 (Persegi)',
      description: 'Untuk ikon dan thumbnail',
    },
    '9:16': {
      label: '9:16 (Potret)',
      description: 'Untuk chat dan ponsel potret',
    },
  },
  negativePrompt: {
    title: 'Negative Prompt',
    description:
      'Tentukan kata kunci untuk elemen yang tidak Anda inginkan. Jika dikosongkan, default akan diterapkan.',
    placeholder: 'mis. lowres, blur, bad hands, watermark',
    useDefault: 'Gunakan negative prompt default',
    defaultDescription: 'Mengurangi masalah kualitas yang umum (lowres, bad anatomy, blur, dll.)',
    custom: 'Input kustom',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Gambar berhasil dibuat',
  },
  error: {
    contentSafety: {
      message:
        'Prompt Anda terdeteksi sebagai konten yang tidak pantas. Silakan coba buat gambar dengan ungkapan lain.',
    },
    prohibitedContent: {
      message: 'Gambar tidak dapat dibuat karena melanggar kebijakan konten. Silakan gunakan prompt lain.',
    },
    generationFailed: {
      message: 'Gagal membuat gambar. Silakan sesuaikan prompt atau coba lagi sebentar lagi.',
    },
    adultsOnly: 'Gambar hanya menampilkan orang dewasa. Silakan ubah teksnya.',
    ageRule:
      'Gambar tidak pernah menampilkan orang di bawah 18 tahun tanpa pakaian, di tempat tidur, atau dalam adegan romantis. Silakan ubah teksnya.',
    insufficientPoints: {
      title: 'Kredit Tidak Cukup',
      message: 'Kredit Anda tidak cukup untuk membuat gambar ini.',
    },
    autoRecovered:
      'Terjadi kesalahan, tetapi percakapan dipulihkan secara otomatis. Silakan lanjutkan membuat gambar.',
    pointsRefunded: 'Kredit yang terpakai telah dikembalikan.',
    serviceInitFailed: 'Kesalahan inisialisasi layanan',
  },
  chat: {
    homeTitle: 'Obrolan Pembuatan Gambar',
    startNewButton: 'Mulai Obrolan Baru',
    deleteAction: 'Hapus',
    history: {
      title: 'Riwayat Obrolan',
    },
  },
  history: {
    loadError: 'Gagal memuat riwayat',
    deleteError: 'Gagal menghapus',
  },
  report: {
    reportLink: 'Laporkan gambar tidak pantas',
    confirmTitle: 'Laporkan Gambar',
    confirmMessage: 'Laporkan gambar ini sebagai konten tidak pantas?',
    reportButton: 'Laporkan',
    successTitle: 'Laporan Selesai',
    successMessage: 'Laporan Anda telah diterima. Kami akan meninjau dan mengambil tindakan yang sesuai.',
    errorTitle: 'Kesalahan Laporan',
    errorMessage: 'Gagal mengirim laporan. Tunggu sebentar, lalu coba lagi.',
  },
  errors: {
    imageSelection: 'Gagal memilih gambar. Silakan coba gambar lain.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Peningkatan Kualitas (Quality Enhancer)',
      description:
        'LoRA umum populer yang meningkatkan kualitas dan detail gambar. Tersedia untuk semua model.',
    },
    '1873646398119674444': {
      name: 'Detail Enhancer',
      description:
        'LoRA umum populer yang meningkatkan kualitas dan detail gambar. Tersedia untuk semua model.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo (Gaya Sketsa)',
      description:
        'LoRA umum populer yang meningkatkan kualitas dan detail gambar. Tersedia untuk semua model.',
    },
    '1906631732595618786': {
      name: '3D Model',
      description:
        'LoRA umum populer yang meningkatkan kualitas dan detail gambar. Tersedia untuk semua model.',
    },
    '1991205934961235887': {
      name: 'Gaya Divizo v2 (untuk Davurav.2)',
      description:
        'LoRA yang direkomendasikan untuk model dasar PRAXEL IMAGE ini. Sesuaikan kekuatannya dengan slider.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description:
        'LoRA yang direkomendasikan untuk model dasar PRAXEL IMAGE ini. Sesuaikan kekuatannya dengan slider.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description:
        'LoRA yang direkomendasikan untuk model dasar PRAXEL IMAGE ini. Sesuaikan kekuatannya dengan slider.',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description:
        'LoRA yang direkomendasikan untuk model dasar PRAXEL IMAGE ini. Sesuaikan kekuatannya dengan slider.',
    },
  },
  waitingTips: {
    title: 'Mohon tunggu',
    tips: [
      {
        category: 'Tips',
        title: 'Menulis prompt',
        body: 'Sebutkan warna rambut, gaya rambut, pakaian, dan ekspresi wajah secara spesifik agar AI membuat gambar yang mendekati bayangan Anda.',
      },
      {
        category: 'Tips',
        title: 'Selaraskan kepribadian dan penampilan',
        body: 'Padukan kepribadian ceria dengan senyuman, atau yang tenang dengan ekspresi lebih tegas — bila sifat dan penampilan selaras, karakter Anda terasa utuh.',
      },
      {
        category: 'Tips',
        title: 'Padukan suara dan usia',
        body: 'Memilih suara yang cocok dengan usia karakter yang Anda bayangkan membuat percakapan terasa jauh lebih alami.',
      },
      {
        category: 'Tips',
        title: 'Memakai gambar referensi',
        body: 'Jika sudah ada tampilan yang Anda inginkan, lampirkan gambar referensi agar komposisi dan gaya gambarnya stabil (i2i).',
      },
      {
        category: 'Tips',
        title: 'Contoh gaya',
        body: 'Gabungkan contoh gaya sebagai dasar agar Anda tidak perlu menulis prompt dari nol.',
      },
      {
        category: 'Tips',
        title: 'Buat prompt tetap ringkas',
        body: 'Tulis elemen terpenting lebih dulu agar AI memahami prioritasnya. Deskripsi yang terlalu panjang justru bisa merugikan.',
      },
      {
        category: 'KOVANI',
        title: 'Untuk apa poin dipakai',
        body: 'Kredit dipakai untuk membuat gambar, sintesis suara, dan mengirim hadiah. Kredit menipis? Gacha harian dan iklan reward bisa menambahnya.',
      },
      {
        category: 'KOVANI',
        title: 'Apa itu VOICEVOX?',
        body: 'VOICEVOX adalah mesin sintesis suara gratis yang berfokus pada bahasa Jepang. Suara karakter bergaya anime tersedia seharga 8 kredit per pemakaian.',
      },
      {
        category: 'KOVANI',
        title: 'Apa itu VELTRIS?',
        body: 'VELTRIS adalah mesin suara realistis. Mengobrollah dengan karakter Anda lewat suara yang lebih alami seperti manusia. Sama seperti VOICEVOX, 8 kredit per pemakaian.',
      },
      {
        category: 'KOVANI',
        title: 'Tentang keintiman',
        body: 'Makin sering mengobrol dan bertukar hadiah, keintiman bertambah dan sikap karakter Anda perlahan berubah.',
      },
      {
        category: 'KOVANI',
        title: 'Kirim hadiah',
        body: 'Hadiah sangat meningkatkan keintiman. Jangan lewatkan juga hadiah edisi musiman.',
      },
    ],
  },
};
