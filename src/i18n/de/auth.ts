import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Kontoübertragung fortsetzen',
    title: 'Die Kontoübertragung muss bestätigt werden',
    message: 'Wir prüfen die Übertragung deines Kontos. Prüfe deine Verbindung und versuche es erneut.',
    retry: 'Status prüfen',
  },
  signInTitle: 'Konto verknüpfen, um fortzufahren',
  device: {
    title: 'Konten auf diesem Gerät',
    open: 'Dein eigenes Konto auf diesem Gerät',
    text: 'Alle, die die App hier nutzen, können ein Konto mit eigenen Charakteren, Chats und Credits haben. Dafür reicht ein Name, ohne E-Mail und ohne Passwort. Es bleibt auf diesem Gerät.',
    failed: 'Das Konto ließ sich nicht öffnen. Bitte versuch es noch einmal.',
    leaveGuest: 'Was du hier als Gast hast, bleibt zurück: Charaktere, Chats und Credits.',
  },
  googleSignIn: 'Mit Google anmelden',
  appleSignIn: 'Mit Apple anmelden',
  switchAccount: {
    google: {
      title: 'Konto wechseln',
      message:
        'Dieses Google-Konto wird bereits von einem anderen Konto verwendet.\nMöchtest du zum bestehenden Konto wechseln?\n\n*Beim Wechsel des Kontos gehen die Credits des aktuellen Kontos verloren.',
      cancel: 'Abbrechen',
      confirm: 'Wechseln',
    },
    apple: {
      title: 'Konto wechseln',
      message:
        'Dieses Apple-Konto wird bereits von einem anderen Konto verwendet.\nMöchtest du zum bestehenden Konto wechseln?\n\n*Beim Wechsel des Kontos gehen die Credits des aktuellen Kontos verloren.',
      cancel: 'Abbrechen',
      confirm: 'Wechseln',
    },
  },
  signInBenefits: {
    bonusPoints: 'Erhalte 300 Bonus-Credits!',
    dataPersistence: 'Behalte deine Daten beim Gerätewechsel',
    secureAccount: 'Sichere dein Konto',
    bonusReceived: 'Anmeldebonus erhalten!',
  },
  modal: {
    title: 'Konto verknüpfen, um fortzufahren',
    description: 'Verknüpfe dein Konto und erhalte 300 Bonus-Credits',
    cancel: 'Abbrechen',
  },
  signInError: {
    title: 'Anmeldefehler',
    googleMessage: 'Anmeldung mit Google fehlgeschlagen. Bitte versuche es erneut.',
    appleMessage: 'Anmeldung mit Apple fehlgeschlagen. Bitte versuche es erneut.',
    playServicesNotAvailable:
      'Google Play Services ist nicht verfügbar oder veraltet. Bitte aktualisiere es.',
  },
  errors: {
    credentialAlreadyInUse:
      'Dieses {{provider}}-Konto wird bereits verwendet. Bitte starte die App neu und versuche es erneut.',
    signInWithExistingFailed:
      'Anmeldung mit dem {{provider}}-Konto fehlgeschlagen. Bitte starte die App neu und versuche es erneut.',
  },
};
