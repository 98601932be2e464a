import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Rodi-Modus',
  subtitle: 'Eine besondere Zeit, die dich deinem Charakter näherbringt',
  suppressToday: 'Heute nicht mehr anzeigen',
  activation: {
    triggered: 'Der Rodi-Modus ist jetzt verfügbar!',
    confirm: 'Rodi-Modus starten',
    autoEnd: 'Wechselt nach {{minutes}} Min. automatisch in den normalen Modus',
  },
  levels: {
    title: 'Welches Level möchtest du?',
    level1: {
      name: 'Leicht',
      description: 'Leichte Gespräche für Erwachsene mit etwas reiferer Sprache.',
      sample: '„Darf ich heute ein bisschen anhänglich sein?“',
    },
    level2: {
      name: 'Standard',
      description: 'Tiefere Gespräche für Erwachsene mit reiferen Themen und reiferer Sprache.',
      sample: '„Ich möchte deine Stimme ganz nah hören.“',
    },
    level3: {
      name: 'Tiefgehend',
      description: 'Das tiefste Level für Gespräche und Sprache unter Erwachsenen.',
      sample: '„Heute Abend möchte ich dich ganz für mich.“',
    },
  },
  status: {
    active: 'Aktiv',
    remaining: 'Verbleibende Zeit',
    level: 'Level',
    activeTitle: 'Rodi-Modus aktiv',
    remainingShort: 'Noch {{time}}',
    endsSoon: 'Endet gleich',
  },
  time: {
    format: '{{minutes}} Min. {{seconds}} Sek.',
  },
  errors: {
    notEligible: 'Der Rodi-Modus ist noch nicht verfügbar',
    alreadyActive: 'Der Rodi-Modus ist bereits aktiv',
  },
  actions: {
    changeLevel: 'Level wechseln',
    endMode: 'Modus beenden',
  },
  exitConfirm: {
    title: 'Rodi-Modus beenden',
    message: 'Möchtest du den Rodi-Modus beenden?',
    exit: 'Beenden',
  },
  benefits: {
    title: 'Das erwartet dich im Rodi-Modus',
    sweet: {
      title: 'Süße Worte mit Herzklopfen',
      description: 'Dein Charakter öffnet sich und spricht vertrauter als sonst',
    },
    topics: {
      title: 'Romantik & Themen für Erwachsene',
      description: 'Dein Charakter lässt sich auf Themen ein, bei denen er sonst zurückhaltend ist',
    },
    timed: {
      title: 'Ein besonderer {{minutes}}-Minuten-Modus',
      description: 'Nach Ablauf der Zeit wird der Chat automatisch wieder normal',
    },
  },
};
