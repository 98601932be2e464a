import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Bahasa Prancis',
  },
  title: 'Selamat datang di KOVANI!',
  profile: {
    nameDescription: 'Beri tahu kami nama panggilan Anda dalam percakapan dengan AI',
    genderDescription: 'Pilih jenis kelamin Anda (opsional)',
    ageDescription: 'Pilih kelompok usia Anda (opsional)',
    hobbiesDescription: 'Ceritakan hobi dan minat Anda',
    saveError: 'Gagal menyimpan profil',
    skipAll: 'Lewati semua',
  },
  profileHint: {
    name: 'Isi nama Anda agar karakter bisa memanggil Anda dengan nama itu',
    gender: 'Makin lengkap profil Anda, makin alami percakapan dengan karakter',
    age: 'Usia Anda membantu karakter memilih topik yang Anda sukai',
    hobbies: 'Isi hobi Anda agar karakter bisa membahas hal yang Anda sukai',
  },
  font: {
    description: 'Pilih font yang digunakan di aplikasi',
    instructions: 'Pilih gaya font yang Anda sukai. Anda dapat mengubahnya nanti di pengaturan.',
  },
  trial: {
    remaining: 'Tersisa {{count}}',
    free: '{{count}} pesan pertama Anda gratis.',
    over: 'Itulah percakapan pertama Anda, dengan {{count}} pesan. Percakapan ini tersimpan di “Obrolan” dan bisa Anda lanjutkan di sana.',
  },
  trialSelection: {
    title: 'Mau bicara dengan siapa?',
    subtitle: 'Kami memilih 3 karakter untukmu',
    recommendBadge: 'Rekomendasi',
    listenVoice: 'Dengar suara',
    pauseVoice: 'Jeda',
    swipeHint: 'Geser ke kiri atau kanan untuk berganti',
    startButton: 'Ngobrol dengan {{name}}',
  },
  voicePreview: {
    title: 'Dengarkan Suara Mereka',
    subtitle: 'Geser dan ketuk untuk mendengar suara mereka',
  },
  tutorial: {
    slide1: {
      title: 'Ingin berbincang dengan siapa hari ini?',
      description:
        'Dari obrolan sehari-hari hingga petualangan cerita. Nikmati percakapan sesuai ritme Anda bersama karakter AI yang cocok untuk Anda.',
    },
    slide2: {
      title: 'Lebih dekat lewat suara',
      description:
        'Nikmati percakapan lewat suara, bukan hanya teks. Dengarkan dulu para karakter dan temukan suara yang Anda sukai.',
    },
    slide3: {
      title: 'Wujudkan imajinasi Anda',
      description:
        'Simpan adegan dari percakapan Anda sebagai gambar. Kumpulkan kenangan bersama karakter di album Anda sendiri.',
    },
    slide4: {
      title: 'Pilih cara Anda berbincang',
      description:
        'Obrolan santai, percakapan bergaya novel, atau petualangan RPG. Pilih mode yang sesuai dengan suasana hati dan minat Anda.',
    },
    slide5: {
      title: 'Pengalaman yang cocok untuk Anda',
      description: 'Atur nama panggilan dan minat Anda agar percakapan terasa lebih alami.',
    },
    start: 'Mulai',
  },
};
