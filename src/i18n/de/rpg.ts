import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Erzählung',
  gm: {
    label: 'Spielleiter',
  },
  scene: {
    label: 'Neue Szene',
  },
  choices: {
    look: 'Sich erst umsehen',
    go: 'Gleich aufbrechen',
    title: 'Was tust du?',
    a11yHint: 'Tippen, um diese Aktion zu senden',
  },
  dice: {
    title: 'Fertigkeitsprobe',
    target: 'Zielwert {{difficulty}}',
    roll: 'Würfeln',
    first: 'Erst wird gewürfelt',
    rolling: 'Würfelt…',
    success: 'Erfolg',
    failure: 'Misserfolg',
    critSuccess: 'Kritischer Erfolg!',
    critFailure: 'Kritischer Fehlschlag…',
    message:
      '[Probe] {{label}} ({{stat}}): W20 {{roll}}{{modifier}} = {{total}} gegen {{difficulty}} → {{outcome}}',
    a11yRoll: 'Für {{label}} würfeln',
  },
  feedback: {
    levelUp: 'Stufenaufstieg! Lv.{{level}}',
    hpUp: 'LP +{{amount}}',
    hpDown: 'LP -{{amount}}',
    itemGained: '{{name}} ×{{quantity}} erhalten',
    itemLost: '{{name}} ×{{quantity}} verloren',
    location: 'Nach {{name}} gewechselt',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: 'Ziel',
    openDetail: 'Abenteuerdetails öffnen',
  },
  detail: {
    title: 'Abenteuerprotokoll',
    goals: 'Ziele',
    mainGoal: 'Hauptziel',
    subGoals: 'Nebenziele',
    log: 'Ereignisse',
    noLog: 'Noch keine Einträge',
    status: 'Status',
    itemType: {
      key: 'Schlüsselgegenstände',
      equipment: 'Ausrüstung',
      consumable: 'Verbrauchsgüter',
    },
    eventType: {
      combat: 'Kampf',
      exploration: 'Erkundung',
      dialogue: 'Dialog',
    },
  },
  ending: {
    cleared: {
      title: 'Abenteuer geschafft!',
      message: 'Dein Abenteuer hat ein glorreiches Ende gefunden.',
    },
    gameover: {
      title: 'Spiel vorbei',
      message: 'Dein Abenteuer endet hier…',
    },
    hint: 'Du kannst weiterchatten und das Abenteuer ausklingen lassen',
  },
  state: {
    loadError: 'Abenteuerstatus konnte nicht geladen werden',
    empty: 'Noch keine Abenteuerdaten',
  },
  genres: {
    combat: {
      name: 'Kampf',
      description: 'Ein Spiel mit Fokus auf Monsterkämpfe und Dungeon-Erkundung',
    },
    romance: {
      name: 'Romantik',
      description: 'Ein Spiel mit Fokus auf Beziehungen zu den Charakteren',
    },
    exploration: {
      name: 'Erkundung',
      description: 'Ein Spiel mit Fokus auf das Entdecken unbekannter Welten',
    },
    survival: {
      name: 'Überleben',
      description: 'Ein Spiel mit Fokus auf das Überleben in rauer Umgebung',
    },
    business: {
      name: 'Business',
      description: 'Ein Spiel mit Fokus auf das Führen von Läden oder Firmen',
    },
    mystery: {
      name: 'Mystery',
      description: 'Ein Spiel mit Fokus auf Rätsel und die Suche nach der Wahrheit',
    },
    other: {
      name: 'Sonstige',
      description: 'Lege deine eigene Richtung fest',
    },
  },
};
