import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Modèle phare 2026. Couvre tout, de l’anime au semi-réaliste. Interprète bien les prompts en langage naturel et excelle dans les scènes à plusieurs personnages.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Valeur sûre de l’anime. Mains et yeux soignés. Ses prompts à base de tags le rendent accessible aux débutants.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Style anime rétro apprécié au Japon. Même des prompts simples donnent des résultats saisissants.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Modèle DiT d’entrée de gamme avec forte adhérence au prompt.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Variante rapide de la famille Davurav. Idéale pour les brouillons.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description:
        'Rendu mature et naturel. Prend en charge les personnages masculins et les tags d’artistes.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description:
        'Modèle spécialisé dans les personnages masculins. Excelle aussi dans les décors pleins d’atmosphère.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Couleurs vives et fort impact visuel.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Esthétique raffinée de style coréen.',
    },
  },
  aspectRatios: {
    title: 'Ratio d’aspect',
    '1:1': {
      label: '1:1 (Carré)',
      description: 'Pour les icônes et les miniatures',
    },
    '9:16': {
      label: '9:16 (Portrait)',
      description: 'Pour le chat et l’affichage portrait du téléphone',
    },
  },
  negativePrompt: {
    title: 'Prompt négatif',
    description:
      'Indiquez des mots-clés pour les éléments à éviter. La valeur par défaut s’applique si le champ est vide.',
    placeholder: 'ex. lowres, blur, bad hands, watermark',
    useDefault: 'Utiliser le prompt négatif par défaut',
    defaultDescription: 'Réduit les défauts courants (basse résolution, anatomie incorrecte, flou, etc.)',
    custom: 'Saisie personnalisée',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Image générée avec succès',
  },
  error: {
    contentSafety: {
      message:
        'Votre invite a été détectée comme contenu inapproprié. Veuillez essayer de générer une image avec une expression différente.',
    },
    prohibitedContent: {
      message:
        'Impossible de générer l’image en raison d’une violation de la politique de contenu. Veuillez utiliser une invite différente.',
    },
    generationFailed: {
      message:
        'Échec de la génération de l’image. Veuillez ajuster votre invite ou réessayer après un moment.',
    },
    adultsOnly: 'Les images ne montrent que des adultes. Veuillez modifier le texte.',
    ageRule:
      'Les images ne montrent jamais une personne de moins de 18 ans dévêtue, au lit ou dans une scène romantique. Veuillez modifier le texte.',
    insufficientPoints: {
      title: 'Crédits insuffisants',
      message: 'Vous n’avez pas assez de crédits pour générer cette image.',
    },
    autoRecovered:
      'Une erreur s’est produite, mais la conversation a été rétablie automatiquement. Veuillez poursuivre la génération d’images.',
    pointsRefunded: 'Les crédits utilisés ont été remboursés.',
    serviceInitFailed: 'Erreur d’initialisation du service',
  },
  chat: {
    homeTitle: 'Discussion de génération d’images',
    startNewButton: 'Démarrer une nouvelle discussion',
    deleteAction: 'Supprimer',
    history: {
      title: 'Historique des discussions',
    },
  },
  history: {
    loadError: 'Échec du chargement de l’historique',
    deleteError: 'Échec de la suppression',
  },
  report: {
    reportLink: 'Signaler une image inappropriée',
    confirmTitle: 'Signaler l’image',
    confirmMessage: 'Voulez-vous signaler cette image comme contenu inapproprié ?',
    reportButton: 'Signaler',
    successTitle: 'Signalement envoyé',
    successMessage:
      'Votre signalement a bien été reçu. Nous allons l’examiner et prendre les mesures nécessaires.',
    errorTitle: 'Erreur de signalement',
    errorMessage: 'Échec de l’envoi du signalement. Veuillez patienter un moment et réessayer.',
  },
  errors: {
    imageSelection: 'Échec de la sélection de l’image. Veuillez en essayer une autre.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Amélioration de la Qualité',
      description:
        'LoRA commune populaire qui améliore la qualité et le détail de l’image. Disponible pour tous les modèles.',
    },
    '1873646398119674444': {
      name: 'Amélioration des Détails',
      description:
        'LoRA commune populaire qui améliore la qualité et le détail de l’image. Disponible pour tous les modèles.',
    },
    '1866804233289872356': {
      name: 'Croquis Endormi',
      description:
        'LoRA commune populaire qui améliore la qualité et le détail de l’image. Disponible pour tous les modèles.',
    },
    '1906631732595618786': {
      name: 'Modèle 3D',
      description:
        'LoRA commune populaire qui améliore la qualité et le détail de l’image. Disponible pour tous les modèles.',
    },
    '1991205934961235887': {
      name: 'Style Divizo v2 (pour Davurav.2)',
      description:
        'LoRA recommandée pour ce modèle de base PRAXEL IMAGE. Ajustez l’intensité avec le curseur.',
    },
    '2031143192703756690': {
      name: 'Lumière du soleil (DiT.2 XL)',
      description:
        'LoRA recommandée pour ce modèle de base PRAXEL IMAGE. Ajustez l’intensité avec le curseur.',
    },
    '2030411866698038202': {
      name: 'Voile de givre (DiT.2 XL)',
      description:
        'LoRA recommandée pour ce modèle de base PRAXEL IMAGE. Ajustez l’intensité avec le curseur.',
    },
    '2033042369004865964': {
      name: 'Style Crème (DiT.1/2)',
      description:
        'LoRA recommandée pour ce modèle de base PRAXEL IMAGE. Ajustez l’intensité avec le curseur.',
    },
  },
  waitingTips: {
    title: 'Patientez',
    tips: [
      {
        category: 'Astuce',
        title: 'Bien rédiger votre prompt',
        body: 'Précisez la couleur des cheveux, la coiffure, les vêtements et l’expression du visage : l’IA créera une image plus proche de votre idée.',
      },
      {
        category: 'Astuce',
        title: 'Accorder caractère et apparence',
        body: 'Un caractère enjoué avec un sourire, un tempérament froid avec un regard plus vif — quand l’intérieur et l’extérieur s’accordent, le personnage gagne en cohérence.',
      },
      {
        category: 'Astuce',
        title: 'Accorder la voix et l’âge',
        body: 'Choisissez une voix qui correspond à l’âge imaginé du personnage : vos conversations paraîtront bien plus naturelles.',
      },
      {
        category: 'Astuce',
        title: 'Utiliser une image de référence',
        body: 'Si vous avez un look en tête, joignez une image de référence pour stabiliser la composition et le style graphique (i2i).',
      },
      {
        category: 'Astuce',
        title: 'Les exemples de style',
        body: 'Combinez des exemples de style comme base : vous n’aurez pas à rédiger le prompt en partant de zéro.',
      },
      {
        category: 'Astuce',
        title: 'Des prompts concis',
        body: 'Placez les éléments les plus importants en premier pour guider l’IA. Une description trop longue peut donner l’effet inverse.',
      },
      {
        category: 'KOVANI',
        title: 'À quoi servent les crédits ?',
        body: 'Les crédits servent à la génération d’images, à la synthèse vocale et aux cadeaux. À court de crédits ? Pensez au gacha quotidien et aux publicités récompensées.',
      },
      {
        category: 'KOVANI',
        title: 'Qu’est-ce que VOICEVOX ?',
        body: 'VOICEVOX est un moteur de synthèse vocale gratuit, axé sur le japonais. Ses voix de personnages d’anime coûtent 8 crédits par utilisation.',
      },
      {
        category: 'KOVANI',
        title: 'Qu’est-ce que VELTRIS ?',
        body: 'VELTRIS est le moteur vocal réaliste. Votre personnage vous parle d’une voix plus naturelle et plus humaine. Il coûte aussi 8 crédits par utilisation, comme VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'À propos de l’intimité',
        body: 'Au fil des discussions et des cadeaux, l’intimité grandit et l’attitude de votre personnage change peu à peu.',
      },
      {
        category: 'KOVANI',
        title: 'Offrir un cadeau',
        body: 'Les cadeaux augmentent fortement l’intimité. Ne manquez pas non plus les cadeaux de saison, en édition limitée.',
      },
    ],
  },
};
