import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Lanjutkan pemindahan akun',
    title: 'Transfer akun perlu dikonfirmasi',
    message: 'Kami sedang memeriksa transfer akun Anda. Periksa koneksi Anda, lalu coba lagi.',
    retry: 'Periksa status',
  },
  signInTitle: 'Hubungkan akun untuk melanjutkan',
  device: {
    title: 'Akun di perangkat ini',
    open: 'Akun Anda sendiri di perangkat ini',
    text: 'Setiap orang yang memakai aplikasi di sini bisa punya akun dengan karakter, obrolan, dan kredit sendiri. Cukup dengan nama, tanpa email dan kata sandi. Semuanya tetap di perangkat ini.',
    failed: 'Akun tidak bisa dibuka. Silakan coba lagi.',
    leaveGuest: 'Yang Anda miliki di sini sebagai tamu akan ditinggalkan: karakter, obrolan, dan kredit.',
  },
  googleSignIn: 'Masuk dengan Google',
  appleSignIn: 'Masuk dengan Apple',
  switchAccount: {
    google: {
      title: 'Beralih Akun',
      message:
        'Akun Google ini sudah digunakan oleh akun lain.\nApakah Anda ingin beralih ke akun yang sudah ada?\n\n※Jika Anda beralih akun, kredit akun saat ini akan hilang.',
      cancel: 'Batal',
      confirm: 'Beralih',
    },
    apple: {
      title: 'Beralih Akun',
      message:
        'Akun Apple ini sudah digunakan oleh akun lain.\nApakah Anda ingin beralih ke akun yang sudah ada?\n\n※Jika Anda beralih akun, kredit akun saat ini akan hilang.',
      cancel: 'Batal',
      confirm: 'Beralih',
    },
  },
  signInBenefits: {
    bonusPoints: 'Dapatkan 300 kredit!',
    dataPersistence: 'Data tetap aman saat ganti perangkat',
    secureAccount: 'Lindungi akun Anda dengan aman',
    bonusReceived: 'Bonus masuk berhasil diterima!',
  },
  modal: {
    title: 'Hubungkan akun untuk melanjutkan',
    description: 'Hubungkan akun dan dapatkan bonus 300 kredit',
    cancel: 'Batal',
  },
  signInError: {
    title: 'Kesalahan Masuk',
    googleMessage: 'Gagal masuk dengan Google. Silakan coba lagi.',
    appleMessage: 'Gagal masuk dengan Apple. Silakan coba lagi.',
    playServicesNotAvailable: 'Google Play Services tidak tersedia atau versi sudah usang. Silakan perbarui.',
  },
  errors: {
    credentialAlreadyInUse: 'Akun {{provider}} ini sudah digunakan. Mulai ulang aplikasi dan coba lagi.',
    signInWithExistingFailed: 'Gagal masuk dengan akun {{provider}}. Mulai ulang aplikasi dan coba lagi.',
  },
};
