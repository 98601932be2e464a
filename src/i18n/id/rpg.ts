import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Narasi',
  gm: {
    label: 'Game Master',
  },
  scene: {
    label: 'Adegan baru',
  },
  choices: {
    look: 'Lihat sekeliling dulu',
    go: 'Langsung berangkat',
    title: 'Apa yang akan kamu lakukan?',
    a11yHint: 'Ketuk untuk mengirim tindakan ini',
  },
  dice: {
    title: 'Uji kemampuan',
    target: 'Target {{difficulty}}',
    roll: 'Lempar dadu',
    first: 'Lempar dadu dulu',
    rolling: 'Melempar…',
    success: 'Berhasil',
    failure: 'Gagal',
    critSuccess: 'Sukses kritis!',
    critFailure: 'Gagal kritis…',
    message:
      '[Uji] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} vs target {{difficulty}} → {{outcome}}',
    a11yRoll: 'Lempar dadu untuk {{label}}',
  },
  feedback: {
    levelUp: 'Naik level! Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: 'Mendapat {{name}} ×{{quantity}}',
    itemLost: 'Kehilangan {{name}} ×{{quantity}}',
    location: 'Pindah ke {{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: 'Tujuan',
    openDetail: 'Buka detail petualangan',
  },
  detail: {
    title: 'Catatan petualangan',
    goals: 'Tujuan',
    mainGoal: 'Tujuan utama',
    subGoals: 'Tujuan sampingan',
    log: 'Peristiwa',
    noLog: 'Belum ada catatan',
    status: 'Status',
    itemType: {
      key: 'Item kunci',
      equipment: 'Perlengkapan',
      consumable: 'Barang habis pakai',
    },
    eventType: {
      combat: 'Pertempuran',
      exploration: 'Eksplorasi',
      dialogue: 'Dialog',
    },
  },
  ending: {
    cleared: {
      title: 'Petualangan selesai!',
      message: 'Petualangan Anda mencapai akhir yang gemilang.',
    },
    gameover: {
      title: 'Game over',
      message: 'Petualangan Anda berakhir di sini…',
    },
    hint: 'Anda masih bisa mengobrol sambil menikmati kesan petualangan ini',
  },
  state: {
    loadError: 'Gagal memuat status petualangan',
    empty: 'Belum ada data petualangan',
  },
  genres: {
    combat: {
      name: 'Pertempuran',
      description: 'Game yang berfokus pada pertarungan melawan monster dan penjelajahan dungeon',
    },
    romance: {
      name: 'Romansa',
      description: 'Game yang berfokus pada membangun hubungan dengan karakter',
    },
    exploration: {
      name: 'Eksplorasi',
      description: 'Game yang berfokus pada penemuan dan penjelajahan dunia yang belum dikenal',
    },
    survival: {
      name: 'Survival',
      description: 'Game yang berfokus pada bertahan hidup di lingkungan yang keras',
    },
    business: {
      name: 'Manajemen',
      description: 'Game yang berfokus pada mengelola toko atau perusahaan',
    },
    mystery: {
      name: 'Misteri',
      description: 'Game yang berfokus pada memecahkan teka-teki dan mengungkap kebenaran',
    },
    other: {
      name: 'Lainnya',
      description: 'Tentukan arah unik Anda sendiri',
    },
  },
};
