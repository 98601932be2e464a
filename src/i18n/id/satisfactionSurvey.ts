import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'Terima kasih telah\nmenggunakan aplikasi ini.',
  description:
    'Penilaian, kesan, dan saran Anda membantu kami menghadirkan fitur baru lebih cepat. 😃\nApakah Anda puas dengan aplikasi ini?',
  no: 'Tidak',
  yes: 'Ya',
  feedbackTitle: 'Apa yang membuat Anda tidak puas?',
  feedbackSubtitle: 'Beritahu kami pendapat Anda.',
  feedbackButton: 'Laporkan ketidakpuasan',
};
