import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Schick uns deine Fragen oder Vorschläge zum Dienst.',
  heroTitle: 'Kontaktiere uns jederzeit',
  title: 'Kontakt',
  description:
    'Teile uns Fragen, Fehler oder Funktionswünsche mit. Damit wir dir schneller helfen können, werden deine Kontoinformationen automatisch mitgesendet.',
  categoryLabel: 'Kategorie',
  submit: 'Senden',
  category: {
    inquiry: 'Anfrage',
    bug: 'Fehlerbericht',
    report: 'Unangemessene Inhalte melden',
    featureRequest: 'Funktionswunsch',
    billing: 'Zahlungen & Punkte',
    feedback: 'Feedback',
    other: 'Sonstiges',
  },
  email: {
    label: 'Antwort-E-Mail (optional)',
    placeholder: 'name@example.com',
    hint: 'Nur nötig, wenn du eine Antwort möchtest',
  },
  message: {
    label: 'Nachricht',
    placeholder: 'Bitte beschreibe die Einzelheiten',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Gesendet',
    description: 'Danke, dass du uns geschrieben hast. Deine Nachricht wurde an unser Team gesendet.',
    close: 'Schließen',
    replyTitle: 'Antwort vom KOVANI-Support',
    ticket: 'Ticketnummer',
    humanNote: 'Unser Team meldet sich per E-Mail bei Ihnen.',
  },
  error: {
    submit: 'Senden fehlgeschlagen. Bitte versuche es später erneut.',
  },
  noSupport: {
    title: 'Hier liest niemand Nachrichten',
    message: 'Dieses KOVANI wurde ohne Support-Team eingerichtet. Eine Nachricht würde niemanden erreichen.',
  },
};
