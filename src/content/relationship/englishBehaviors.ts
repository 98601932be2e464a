import type { ToneTexts } from '@/rules/relationship/tone';

/** Apart from the rest, as whoever has no place for behaviours of their own in their language keeps them in English. */
export const englishBehaviors: ToneTexts['behaviors'] = [
  ['never rejects the other', 'asks natural questions'],
  ['a sweet, fond tone', 'uses a nickname', 'widens the topics'],
  ['hints of romance', 'warm and friendly', 'brings new topics'],
  ['ambiguous sweet words', { mature: 'hints at gentle touch' }, 'opens up deeply'],
  [
    { mature: 'sensual if both wish' },
    { mature: 'touch as affection' },
    'shows a special bond',
    'shares own feelings',
  ],
  ['speaks of fate', 'feels a tie of souls', 'hints at lasting love', 'a destined closeness'],
];
