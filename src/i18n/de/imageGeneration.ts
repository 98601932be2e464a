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
        'Neuestes Spitzenmodell 2026. Kann alles von Anime bis halbrealistisch. Versteht Prompts in normaler Sprache gut und ist stark bei Szenen mit mehreren Charakteren.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Bewährter Anime-Klassiker. Verfeinerte Hände und Augen. Dank Tag-Prompts auch für Einsteiger geeignet.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Retro-Anime-Stil, in Japan sehr beliebt. Schon einfache Prompts liefern eindrucksvolle Ergebnisse.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'DiT-Einsteigermodell, das sich eng an den Prompt hält.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Schnelle Variante der Davurav-Reihe. Ideal für Entwürfe.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Reifer, natürlicher Look. Unterstützt männliche Charaktere und Künstler-Tags.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Auf männliche Charaktere spezialisiert. Auch stark bei stimmungsvollen Hintergründen.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Kräftige Farben und starke Bildwirkung.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Feine Ästhetik im koreanischen Stil.',
    },
  },
  aspectRatios: {
    title: 'Seitenverhältnis',
    '1:1': {
      label: '1:1 (Quadrat)',
      description: 'Für Icons und Vorschaubilder',
    },
    '9:16': {
      label: '9:16 (Hochformat)',
      description: 'Für Chat und Handy-Hochformat',
    },
  },
  negativePrompt: {
    title: 'Negativer Prompt',
    description:
      'Gib Stichwörter für Elemente an, die du nicht möchtest. Bleibt das Feld leer, gilt der Standard.',
    placeholder: 'z. B. lowres, blur, bad hands, watermark',
    useDefault: 'Standard-Negativ-Prompt verwenden',
    defaultDescription: 'Unterdrückt häufige Qualitätsprobleme (lowres, bad anatomy, blur usw.)',
    custom: 'Eigene Eingabe',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Bild erfolgreich generiert',
  },
  error: {
    contentSafety: {
      message:
        'Dein Prompt wurde als unangemessener Inhalt erkannt. Bitte versuche, ein Bild mit einer anderen Formulierung zu generieren.',
    },
    prohibitedContent: {
      message:
        'Bild kann aufgrund einer Verletzung der Inhaltsrichtlinien nicht generiert werden. Bitte verwende einen anderen Prompt.',
    },
    generationFailed: {
      message:
        'Das Bild konnte nicht generiert werden. Bitte passe deinen Prompt an oder versuche es gleich noch einmal.',
    },
    adultsOnly: 'Bilder zeigen nur Erwachsene. Bitte ändere den Text.',
    ageRule:
      'Bilder zeigen nie jemanden unter 18 unbekleidet, im Bett oder in einer Romanze. Bitte ändere den Text.',
    insufficientPoints: {
      title: 'Nicht genügend Credits',
      message: 'Du hast nicht genug Credits, um dieses Bild zu generieren.',
    },
    autoRecovered:
      'Es ist ein Fehler aufgetreten, aber das Gespräch wurde automatisch wiederhergestellt. Bitte fahre mit der Bildgenerierung fort.',
    pointsRefunded: 'Verbrauchte Credits wurden zurückerstattet.',
    serviceInitFailed: 'Fehler bei der Dienst-Initialisierung',
  },
  chat: {
    homeTitle: 'Bildgenerierungs-Chat',
    startNewButton: 'Neuen Chat starten',
    deleteAction: 'Löschen',
    history: {
      title: 'Chatverlauf',
    },
  },
  history: {
    loadError: 'Verlauf konnte nicht geladen werden',
    deleteError: 'Löschen fehlgeschlagen',
  },
  report: {
    reportLink: 'Unangemessenes Bild melden',
    confirmTitle: 'Bild melden',
    confirmMessage: 'Möchtest du dieses Bild als unangemessenen Inhalt melden?',
    reportButton: 'Melden',
    successTitle: 'Meldung eingereicht',
    successMessage: 'Deine Meldung ist eingegangen. Wir prüfen sie und ergreifen geeignete Maßnahmen.',
    errorTitle: 'Meldungsfehler',
    errorMessage: 'Meldung konnte nicht eingereicht werden. Bitte warte einen Moment und versuche es erneut.',
  },
  errors: {
    imageSelection: 'Bild konnte nicht ausgewählt werden. Bitte versuche ein anderes.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Qualitäts-Verbesserer',
      description: 'Beliebtes LoRA, das Bildqualität und Details verbessert. Für alle Modelle verfügbar.',
    },
    '1873646398119674444': {
      name: 'Detail-Verbesserer',
      description: 'Beliebtes LoRA, das Bildqualität und Details verbessert. Für alle Modelle verfügbar.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo',
      description: 'Beliebtes LoRA, das Bildqualität und Details verbessert. Für alle Modelle verfügbar.',
    },
    '1906631732595618786': {
      name: '3D-Modell',
      description: 'Beliebtes LoRA, das Bildqualität und Details verbessert. Für alle Modelle verfügbar.',
    },
    '1991205934961235887': {
      name: 'Divizo-v2-Stil (für Davurav.2)',
      description: 'Empfohlenes LoRA für dieses PRAXEL-IMAGE-Basismodell. Passe den Gewichtsregler an.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description: 'Empfohlenes LoRA für dieses PRAXEL-IMAGE-Basismodell. Passe den Gewichtsregler an.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description: 'Empfohlenes LoRA für dieses PRAXEL-IMAGE-Basismodell. Passe den Gewichtsregler an.',
    },
    '2033042369004865964': {
      name: 'Custard-Stil (DiT.1/2)',
      description: 'Empfohlenes LoRA für dieses PRAXEL-IMAGE-Basismodell. Passe den Gewichtsregler an.',
    },
  },
  waitingTips: {
    title: 'Bitte warten',
    tips: [
      {
        category: 'Hinweis',
        title: 'Dein Prompt wird erstellt',
        body: 'Nenne Haarfarbe, Frisur, Kleidung und Gesichtsausdruck möglichst genau. So kommt das Bild deiner Vorstellung näher.',
      },
      {
        category: 'Hinweis',
        title: 'Persönlichkeit und Aussehen abstimmen',
        body: 'Gib einem fröhlichen Charakter ein Lächeln und einem coolen einen schärferen Blick. Passen Wesen und Aussehen zusammen, wirkt er stimmig.',
      },
      {
        category: 'Hinweis',
        title: 'Stimme und Alter kombinieren',
        body: 'Wähle eine Stimme, die zum gedachten Alter des Charakters passt. So klingen Gespräche viel natürlicher.',
      },
      {
        category: 'Hinweis',
        title: 'Referenzbilder verwenden',
        body: 'Du hast schon einen Look im Kopf? Füge ein Referenzbild hinzu, damit Bildaufbau und Zeichenstil stabil bleiben (i2i).',
      },
      {
        category: 'Hinweis',
        title: 'Beispiel-Stile',
        body: 'Kombiniere Vorlagen als Grundlage, dann musst du den Prompt nicht von Grund auf schreiben.',
      },
      {
        category: 'Hinweis',
        title: 'Prompts knapp halten',
        body: 'Nenne das Wichtigste zuerst, damit die KI die Prioritäten erkennt. Zu lange Beschreibungen können das Gegenteil bewirken.',
      },
      {
        category: 'KOVANI',
        title: 'Wofür Punkte da sind',
        body: 'Für Bildgenerierung, Sprachsynthese und Geschenke. Wird es knapp? Die tägliche Gacha und Werbung füllen dein Guthaben auf.',
      },
      {
        category: 'KOVANI',
        title: 'Was ist VOICEVOX?',
        body: 'VOICEVOX ist eine kostenlose, auf Japanisch fokussierte Sprachsynthese-Engine. Anime-artige Charakterstimmen sind für 8pt pro Nutzung verfügbar.',
      },
      {
        category: 'KOVANI',
        title: 'Was ist VELTRIS?',
        body: 'VELTRIS ist die realistische Sprach-Engine. Chatte mit deinem Charakter in einer natürlicheren, menschenähnlichen Stimme. Ebenfalls 8pt pro Nutzung, genau wie VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'Über Intimität',
        body: 'Durch Chats und Geschenke wächst die Intimität, und das Verhalten deines Charakters verändert sich nach und nach.',
      },
      {
        category: 'KOVANI',
        title: 'Sende ein Geschenk',
        body: 'Geschenke steigern die Intimität besonders stark. Verpasse auch die saisonalen Geschenke nicht.',
      },
    ],
  },
};
