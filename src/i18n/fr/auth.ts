import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Continuer le transfert',
    title: 'Le transfert du compte doit être confirmé',
    message: 'Nous vérifions le transfert de votre compte. Vérifiez votre connexion et réessayez.',
    retry: 'Vérifier le statut',
  },
  signInTitle: 'Lier un compte pour continuer',
  device: {
    title: 'Comptes sur cet appareil',
    open: 'Votre propre compte sur cet appareil',
    text: "Chaque personne qui utilise l'application ici peut avoir son compte, avec ses personnages, ses discussions et ses crédits. Un nom suffit : ni e-mail, ni mot de passe. Tout reste sur cet appareil.",
    failed: "Le compte n'a pas pu être ouvert. Veuillez réessayer.",
    leaveGuest: "Vous laissez ce que vous avez ici en tant qu'invité : personnages, discussions et crédits.",
  },
  googleSignIn: 'Se connecter avec Google',
  appleSignIn: 'Se connecter avec Apple',
  switchAccount: {
    google: {
      title: 'Changer de compte',
      message:
        'Ce compte Google est déjà utilisé par un autre compte.\nSouhaitez-vous passer au compte existant ?\n\n*Changer de compte entraînera la perte des crédits du compte actuel.',
      cancel: 'Annuler',
      confirm: 'Changer',
    },
    apple: {
      title: 'Changer de compte',
      message:
        'Ce compte Apple est déjà utilisé par un autre compte.\nSouhaitez-vous passer au compte existant ?\n\n*Changer de compte entraînera la perte des crédits du compte actuel.',
      cancel: 'Annuler',
      confirm: 'Changer',
    },
  },
  signInBenefits: {
    bonusPoints: 'Recevez 300 crédits bonus!',
    dataPersistence: "Conservez vos données en changeant d'appareil",
    secureAccount: 'Sécurisez votre compte',
    bonusReceived: 'Bonus de connexion reçu!',
  },
  modal: {
    title: 'Lier un compte pour continuer',
    description: 'Liez votre compte pour recevoir 300 crédits bonus',
    cancel: 'Annuler',
  },
  signInError: {
    title: 'Erreur de connexion',
    googleMessage: 'La connexion Google a échoué. Veuillez réessayer.',
    appleMessage: 'La connexion Apple a échoué. Veuillez réessayer.',
    playServicesNotAvailable:
      "Google Play Services n'est pas disponible ou est obsolète. Veuillez le mettre à jour.",
  },
  errors: {
    credentialAlreadyInUse:
      "Ce compte {{provider}} est déjà utilisé. Veuillez redémarrer l'application et réessayer.",
    signInWithExistingFailed:
      "Échec de la connexion avec le compte {{provider}}. Veuillez redémarrer l'application et réessayer.",
  },
};
