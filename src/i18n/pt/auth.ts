import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Continuar transferência',
    title: 'A transferência precisa de confirmação',
    message: 'Estamos verificando a transferência da sua conta. Verifique sua conexão e tente novamente.',
    retry: 'Verificar status',
  },
  signInTitle: 'Vincule sua conta para continuar',
  device: {
    title: 'Contas neste dispositivo',
    open: 'Sua própria conta neste dispositivo',
    text: 'Cada pessoa que usa o aplicativo aqui pode ter uma conta com seus personagens, suas conversas e seus créditos. Basta um nome: sem e-mail e sem senha. Tudo fica neste dispositivo.',
    failed: 'Não foi possível abrir a conta. Tente novamente.',
    leaveGuest: 'Você deixa o que tem aqui como convidado: personagens, conversas e créditos.',
  },
  googleSignIn: 'Entrar com Google',
  appleSignIn: 'Entrar com Apple',
  switchAccount: {
    google: {
      title: 'Trocar Conta',
      message:
        'Esta conta do Google já está sendo usada por outra conta.\nDeseja trocar para a conta existente?\n\n*Trocar de conta resultará na perda dos créditos da conta atual.',
      cancel: 'Cancelar',
      confirm: 'Trocar',
    },
    apple: {
      title: 'Trocar Conta',
      message:
        'Esta conta Apple já está sendo usada por outra conta.\nDeseja trocar para a conta existente?\n\n*Trocar de conta resultará na perda dos créditos da conta atual.',
      cancel: 'Cancelar',
      confirm: 'Trocar',
    },
  },
  signInBenefits: {
    bonusPoints: 'Ganhe 300 créditos de bônus!',
    dataPersistence: 'Mantenha seus dados ao trocar de dispositivo',
    secureAccount: 'Proteja sua conta',
    bonusReceived: 'Bônus de login recebido!',
  },
  modal: {
    title: 'Vincule sua conta para continuar',
    description: 'Vincule sua conta e ganhe 300 créditos de bônus',
    cancel: 'Cancelar',
  },
  signInError: {
    title: 'Erro de Login',
    googleMessage: 'Falha no login com Google. Por favor, tente novamente.',
    appleMessage: 'Falha no login com Apple. Por favor, tente novamente.',
    playServicesNotAvailable:
      'O Google Play Services não está disponível ou está desatualizado. Por favor, atualize-o.',
  },
  errors: {
    credentialAlreadyInUse:
      'Esta conta {{provider}} já está em uso. Por favor, reinicie o app e tente novamente.',
    signInWithExistingFailed:
      'Falha ao entrar com a conta {{provider}}. Por favor, reinicie o app e tente novamente.',
  },
};
