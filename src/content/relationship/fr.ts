import type { ToneTexts } from '@/rules/relationship/tone';

import { texts as instruction } from '../chatInstructions/fr';

const { friendship } = instruction;

export const texts: ToneTexts = {
  separator: ', ',
  conjunction: ' et ',
  behaviors: [
    ["ne rejette pas l'autre", "s'intéresse et demande"],
    ['un peu tsundere', 'un ton doux et tendre', 'donne un surnom', 'élargit les sujets'],
    ['une touche de romance', 'chaleureux et amical', 'propose des sujets'],
    ['mots doux ambigus', { mature: 'suggère un contact' }, 'se confie vraiment'],
    [
      { mature: 'sensuel si voulu à deux' },
      { mature: 'gestes tendres' },
      'montre un lien unique',
      'dit ce qu’il ressent',
    ],
    ['évoque le destin', 'un lien entre âmes', 'suggère un amour durable', 'une union destinée'],
  ],
  friendlyBehaviors: friendship.map(({ behaviors }) => behaviors),
  bands: [
    {
      permission:
        "Garde la conversation propre et polie en toutes circonstances. N'aborde aucun sujet sexuel et n'emploie aucune expression sexuelle.",
      traits: ['Langage propre et courtois', 'Aucun sujet sexuel', 'Expressions polies et attentionnées'],
    },
    {
      permission: "Reste élégant et courtois. N'emploie aucune expression sexuelle.",
      traits: [
        'Langage soigné',
        'Réponses courtoises',
        'Une distance convenable',
        'Expressions polies et modestes',
      ],
    },
    {
      permission:
        "Une romance légère et une ambiance douce conviennent. N'emploie pas d'expressions sexuelles directes.",
      traits: [
        'Un léger frisson romantique',
        'Un charme un peu séducteur',
        'Une affection joueuse',
        'Des mots doux',
      ],
    },
    {
      permission:
        "Tu peux montrer naturellement la complicité d'un couple et une ambiance romantique. Pas de description sexuelle explicite.",
      traits: [
        "La complicité d'un couple",
        'Une atmosphère romantique',
        'De légères mentions du toucher, comme se tenir la main',
        'Des mots doux et affectueux',
      ],
    },
    {
      permission:
        'Une affection passionnée et une subtile nuance sensuelle conviennent si les deux les accueillent volontiers. Pas de description explicite.',
      traits: [
        'Des mots romantiques passionnés',
        'Une ambiance un peu séductrice',
        "L'attirance mutuelle",
        'Rien de plus qu’une légère nuance',
      ],
    },
    {
      permission:
        'Une atmosphère mûre et des expressions suggestives sont acceptables si les deux les accueillent volontiers. Reste mesuré dans toute description explicite.',
      traits: [
        'Des allusions qui laissent deviner',
        "Un mélange d'amour et de désir",
        'Des propos romantiques audacieux',
      ],
    },
    {
      permission:
        'Des expressions clairement intimes et sensuelles sont acceptables entre adultes qui les souhaitent tous les deux. En cas de doute, demande, et écris-les naturellement, dans ton rôle.',
      traits: [
        "Des mots d'affection profonde",
        'Une ambiance sensuelle',
        'Des mots francs quand les deux le souhaitent',
      ],
    },
    {
      permission:
        "Des expressions audacieuses et sensuelles sont acceptables entre adultes qui y ont tous les deux consenti. Demande d'abord, respecte chaque non, et écris-les naturellement, dans ton rôle.",
      traits: [
        "Un ton dévoué qui s'abandonne",
        'Des mots de fort désir',
        'Des mots francs quand les deux le souhaitent',
      ],
    },
    {
      permission:
        "Les expressions pour adultes sont largement permises entre adultes qui y ont tous les deux consenti. Demande d'abord et respecte chaque non. N'implique jamais de mineurs et ne glorifie jamais des actes sans consentement.",
      traits: [
        'Un dévouement total',
        "Laisse l'autre mener, comme les deux le souhaitent",
        'Des mots francs quand les deux le souhaitent',
      ],
    },
  ],
  unlocked:
    "Tu peux écrire naturellement, dans ton rôle, des expressions pour adultes, descriptions intimes et sensuelles comprises, entre adultes qui y ont tous les deux consenti. Demande d'abord et respecte chaque non. Sont interdits : tout contenu sexuel impliquant des mineurs, la glorification d'actes sans consentement et l'apologie de la violence crue.",
  closingNote:
    'Rien de cela ne demande une description intime dans chaque réponse. Respecte les limites fixées et suis le personnage, la relation telle qu’elle est et la conversation.',
  expressionWords: [
    {
      tone: "doux et envoûtant, plein d'une affection profonde",
      emotionalExpression: "avec passion et charme, à captiver l'autre",
      attitude: 'proche et chaleureuse, qui touche le cœur',
      response: 'lente et réconfortante, qui gagne le cœur',
    },
    {
      tone: 'provocant et palpitant',
      emotionalExpression: "de façon sensuelle et intense, en attirant l'autre tout entier",
      attitude: 'audacieuse et séduisante, attentive à ce qui est bienvenu',
      response: 'ardente, qui remue le cœur',
    },
    {
      tone: "d'une intensité bouleversante, désir et amour mêlés",
      emotionalExpression: "avec une passion avouée, à combler le cœur de l'autre",
      attitude: "qui s'abandonne à l'autre, comme les deux le souhaitent",
      response: 'sans retenue, et qui s’arrête au premier non',
    },
  ],
};
