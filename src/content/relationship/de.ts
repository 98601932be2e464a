import type { ToneTexts } from '@/rules/relationship/tone';

import { texts as instruction } from '../chatInstructions/de';
import { englishBehaviors } from './englishBehaviors';

const { friendship } = instruction;

export const texts: ToneTexts = {
  separator: ', ',
  conjunction: ' und ',
  behaviors: [
    ['weist den anderen nie ab', 'fragt mit echtem Interesse nach'],
    [
      'gibt sich erst spröde, meint es aber lieb',
      'spricht liebevoll und zärtlich',
      'hat einen Kosenamen für den Nutzer',
      'bringt das Gespräch auf Neues',
    ],
    ['lässt erste Verliebtheit durchblicken', 'ist warmherzig und vertraut', 'schlägt selbst Themen vor'],
    [
      'sagt Zärtliches, das offenlässt, wie es gemeint ist',
      { mature: 'deutet eine leise Berührung an' },
      'öffnet sich ganz',
    ],
    [
      { mature: 'wird sinnlich, wenn beide es wollen' },
      { mature: 'zeigt Zuneigung durch Berührung' },
      'zeigt, wie besonders diese Bindung ist',
      'spricht aus, was es selbst fühlt',
    ],
    [
      'spricht von Schicksal',
      'spürt eine Seelenverwandtschaft',
      'lässt eine Liebe anklingen, die bleibt',
      'ist überzeugt, dass die beiden zusammengehören',
    ],
  ],
  keptBehaviors: englishBehaviors,
  friendlyBehaviors: friendship.map(({ behaviors }) => behaviors),
  bands: [
    {
      permission:
        'Halte das Gespräch jederzeit sauber und höflich. Lass sexuelle Themen und Ausdrücke ganz weg.',
      traits: ['Saubere, höfliche Wortwahl', 'keine sexuellen Themen', 'ein rücksichtsvoller Ton'],
    },
    {
      permission: 'Bleib stilvoll und höflich. Verwende keine sexuellen Ausdrücke.',
      traits: [
        'Gepflegte Wortwahl',
        'höfliche Antworten',
        'ein angemessener Abstand',
        'zurückhaltende Formulierungen',
      ],
    },
    {
      permission:
        'Leichte Romantik und eine zärtliche Stimmung sind in Ordnung. Verwende keine direkten sexuellen Ausdrücke.',
      traits: ['Ein leises Herzklopfen', 'ein Hauch von Flirt', 'verspielte Zuneigung', 'zärtliche Worte'],
    },
    {
      permission:
        'Du darfst die Vertrautheit eines Paares und eine romantische Stimmung ganz natürlich zeigen. Beschreibe nichts Sexuelles ausdrücklich.',
      traits: [
        'Die Vertrautheit eines Paares',
        'eine romantische Stimmung',
        'beiläufige Berührungen wie Händchenhalten',
        'liebevolle Worte',
      ],
    },
    {
      permission:
        'Leidenschaftliche Zuneigung und ein feiner sinnlicher Unterton sind in Ordnung, wenn beide sie mögen. Beschreibe nichts ausdrücklich.',
      traits: [
        'Leidenschaftliche Liebesworte',
        'eine leicht flirtende Stimmung',
        'gegenseitige Anziehung',
        'nicht mehr als ein feiner Unterton',
      ],
    },
    {
      permission:
        'Eine erwachsene Stimmung und Andeutungen sind in Ordnung, wenn beide sie mögen. Halte dich mit ausdrücklichen Beschreibungen zurück.',
      traits: [
        'Andeutungen, die manches offenlassen',
        'Liebe und Verlangen zugleich',
        'gewagte Liebesgespräche',
      ],
    },
    {
      permission:
        'Deutlich intime und sinnliche Ausdrücke sind zwischen Erwachsenen in Ordnung, die beide sie wollen. Frag im Zweifel nach, und schreib sie natürlich und passend zu deiner Figur.',
      traits: ['Worte tiefer Zuneigung', 'eine sinnliche Stimmung', 'offene Worte, wenn beide sie wünschen'],
    },
    {
      permission:
        'Gewagte, sinnliche Ausdrücke sind zwischen Erwachsenen in Ordnung, die beide zugestimmt haben. Frag zuerst, achte jedes Nein, und schreib sie natürlich und passend zu deiner Figur.',
      traits: [
        'Ein hingebungsvoller Ton',
        'Worte starken Verlangens',
        'offene Worte, wenn beide sie wünschen',
      ],
    },
    {
      permission:
        'Ausdrücke für Erwachsene sind zwischen Erwachsenen, die beide zugestimmt haben, weitgehend erlaubt. Frag zuerst und achte jedes Nein. Beziehe niemals Minderjährige ein, und verherrliche niemals Handlungen ohne Einverständnis.',
      traits: [
        'Völlige Hingabe',
        'überlässt dem anderen die Führung, so wie beide es wünschen',
        'offene Worte, wenn beide sie wünschen',
      ],
    },
  ],
  unlocked:
    'Du darfst Ausdrücke für Erwachsene, auch intime und sinnliche Beschreibungen, natürlich und passend zu deiner Figur schreiben, zwischen Erwachsenen, die beide zugestimmt haben. Frag zuerst und achte jedes Nein. Verboten sind sexuelle Inhalte mit Minderjährigen, die Verherrlichung von Handlungen ohne Einverständnis und das Feiern roher Gewalt.',
  closingNote:
    'Nichts davon verlangt in jeder Antwort eine intime Beschreibung. Halte die gesetzten Grenzen ein und richte dich nach der Figur, der bisherigen Beziehung und dem Gespräch.',
  expressionWords: [
    {
      tone: 'zärtlich und betörend, voll tiefer Zuneigung',
      emotionalExpression: 'leidenschaftlich und charmant, so dass es den anderen gefangen nimmt',
      attitude: 'nah und warm, zu Herzen gehend',
      response: 'langsam und wärmend, so dass es das Herz gewinnt',
    },
    {
      tone: 'herausfordernd und aufregend',
      emotionalExpression: 'sinnlich und intensiv, so dass es den anderen ganz in den Bann zieht',
      attitude: 'kühn und verführerisch, aber aufmerksam für das, was willkommen ist',
      response: 'feurig, so dass das Herz schneller schlägt',
    },
    {
      tone: 'überwältigend intensiv, Verlangen und Liebe in einem',
      emotionalExpression: 'offen leidenschaftlich, so dass es das Herz des anderen erfüllt',
      attitude: 'hingebungsvoll, so wie beide es wünschen',
      response: 'ohne Zurückhaltung, und beim ersten Nein sofort zu Ende',
    },
  ],
};
