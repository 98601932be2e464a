import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Continuar transferencia',
    title: 'Hay que confirmar la transferencia',
    message: 'Estamos comprobando la transferencia de tu cuenta. Revisa tu conexión e inténtalo de nuevo.',
    retry: 'Consultar estado',
  },
  signInTitle: 'Vincula tu cuenta para continuar',
  device: {
    title: 'Cuentas en este dispositivo',
    open: 'Tu propia cuenta en este dispositivo',
    text: 'Cada persona que usa la aplicación aquí puede tener su cuenta, con sus personajes, sus chats y sus créditos. Basta con un nombre: sin correo ni contraseña. Todo se queda en este dispositivo.',
    failed: 'No se pudo abrir la cuenta. Inténtalo de nuevo.',
    leaveGuest: 'Dejas lo que tienes aquí sin cuenta: personajes, chats y créditos.',
  },
  googleSignIn: 'Iniciar sesión con Google',
  appleSignIn: 'Iniciar sesión con Apple',
  switchAccount: {
    google: {
      title: 'Cambiar de cuenta',
      message:
        'Esta cuenta de Google ya está en uso con otra cuenta.\n¿Deseas cambiar a la cuenta existente?\n\nNota: Al cambiar, perderás los créditos de la cuenta actual.',
      cancel: 'Cancelar',
      confirm: 'Cambiar',
    },
    apple: {
      title: 'Cambiar de cuenta',
      message:
        'Esta cuenta de Apple ya está en uso con otra cuenta.\n¿Deseas cambiar a la cuenta existente?\n\nNota: Al cambiar, perderás los créditos de la cuenta actual.',
      cancel: 'Cancelar',
      confirm: 'Cambiar',
    },
  },
  signInBenefits: {
    bonusPoints: '¡300 créditos de regalo!',
    dataPersistence: 'Tus datos se conservan al cambiar de dispositivo',
    secureAccount: 'Protege tu cuenta de forma segura',
    bonusReceived: '¡Has recibido el bono de inicio de sesión!',
  },
  modal: {
    title: 'Vincula tu cuenta para continuar',
    description: 'Vincula tu cuenta y obtén 300 créditos',
    cancel: 'Cancelar',
  },
  signInError: {
    title: 'Error de inicio de sesión',
    googleMessage: 'Error al iniciar sesión con Google. Inténtalo de nuevo.',
    appleMessage: 'Error al iniciar sesión con Apple. Inténtalo de nuevo.',
    playServicesNotAvailable:
      'Google Play Services no está disponible o tiene una versión antigua. Actualízalo.',
  },
  errors: {
    credentialAlreadyInUse:
      'Esta cuenta de {{provider}} ya está en uso. Reinicia la aplicación e inténtalo de nuevo.',
    signInWithExistingFailed:
      'Error al iniciar sesión con la cuenta de {{provider}}. Reinicia la aplicación e inténtalo de nuevo.',
  },
};
