import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Mode Rodi',
  subtitle: 'Waktu spesial yang membuat Anda makin dekat dengan karakter',
  suppressToday: 'Jangan tampilkan lagi hari ini',
  activation: {
    triggered: 'Mode Rodi\nsiap dimulai!',
    confirm: 'Mulai Mode Rodi',
    autoEnd: 'Otomatis kembali ke mode normal setelah {{minutes}} menit',
  },
  levels: {
    title: 'Di level mana Anda ingin menikmati?',
    level1: {
      name: 'Ringan',
      description: 'Percakapan dewasa yang ringan. Ekspresi yang sedikit lebih berani.',
      sample: '“Boleh aku sedikit manja sama kamu hari ini?”',
    },
    level2: {
      name: 'Standar',
      description: 'Percakapan dewasa yang lebih dalam. Topik dan ekspresi yang lebih matang.',
      sample: '“Aku ingin dengar suaramu dari dekat.”',
    },
    level3: {
      name: 'Mendalam',
      description: 'Level paling mendalam untuk percakapan dan ekspresi dewasa.',
      sample: '“Malam ini, aku ingin kamu hanya untukku.”',
    },
  },
  status: {
    active: 'Aktif',
    remaining: 'Waktu tersisa',
    level: 'Level',
    activeTitle: 'Mode Rodi aktif',
    remainingShort: 'Sisa {{time}}',
    endsSoon: 'Segera berakhir',
  },
  time: {
    format: '{{minutes}} menit {{seconds}} detik',
  },
  errors: {
    notEligible: 'Anda belum dapat menggunakan Mode Rodi',
    alreadyActive: 'Mode Rodi sudah aktif',
  },
  actions: {
    changeLevel: 'Ubah level',
    endMode: 'Akhiri mode',
  },
  exitConfirm: {
    title: 'Akhiri Mode Rodi',
    message: 'Akhiri Mode Rodi?',
    exit: 'Akhiri',
  },
  benefits: {
    title: 'Yang bisa Anda nikmati di Mode Rodi',
    sweet: {
      title: 'Kata-kata manis yang bikin berdebar',
      description: 'Karakter lebih terbuka dengan kata-kata jujur yang lebih akrab dari biasanya',
    },
    topics: {
      title: 'Topik romantis & dewasa',
      description: 'Karakter mau membahas topik yang biasanya dihindari',
    },
    timed: {
      title: 'Mode spesial selama {{minutes}} menit',
      description: 'Saat waktu habis, obrolan otomatis kembali normal',
    },
  },
};
