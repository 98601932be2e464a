import { localizeAgeGroup, localizeOccupation, localizePersonality } from '@/rules/characters/direction';
import type { CharacterAnswers } from '@/rules/characters/functions';

const GENDERS = { female: 'female character', male: 'male character' } as const;
const AGE_GROUPS = ['college', 'adult', 'senior'];

const HEADINGS = {
  ageGroup: 'Age Group: ',
  occupation: 'Occupation: ',
  appearance: 'Appearance: ',
  personalityType: 'Personality archetype (expression and mood only): ',
  personality: 'Personality (expression and mood only, do not render other people or story events): ',
} as const;

/** A line for each answer; empty when there is none. */
export function composeAvatarPrompt(answers: CharacterAnswers): string {
  const { gender, ageGroup, personalityType } = answers;
  const [occupation, appearance, personality] = [
    answers.occupation,
    answers.appearance,
    answers.personality,
  ].map((text) => text?.trim());
  const lines = [
    gender === 'female' || gender === 'male' ? GENDERS[gender] : '',
    ageGroup && HEADINGS.ageGroup + localizeAgeGroup(ageGroup, 'en'),
    occupation && HEADINGS.occupation + localizeOccupation(occupation, 'en'),
    appearance && HEADINGS.appearance + appearance,
    personalityType && HEADINGS.personalityType + localizePersonality(personalityType, 'en'),
    personality && HEADINGS.personality + personality,
  ];
  return lines.filter(Boolean).join('\n');
}

/**
 * What a prompt says of its lines, for whoever reads no prose: the user may have changed them. The rest is the user's
 * own text.
 */
export function readAvatarPrompt(prompt: string): { text: string; answers: CharacterAnswers } {
  const answers: CharacterAnswers = {};
  const rest: string[] = [];
  let isInLooks = false;
  for (const line of prompt.split('\n')) {
    const heading = (Object.keys(HEADINGS) as (keyof typeof HEADINGS)[]).find((name) =>
      line.startsWith(HEADINGS[name]),
    );
    const gender = (['female', 'male'] as const).find((one) => line.trim() === GENDERS[one]);
    if (heading) answers[heading] = line.slice(HEADINGS[heading].length);
    else if (gender) answers.gender = gender;
    // What follows is about the looks, wherever the user has written it.
    else if (isInLooks) answers.appearance += `\n${line}`;
    else rest.push(line);
    isInLooks = heading ? heading === 'appearance' : isInLooks && !gender;
  }
  const age = AGE_GROUPS.find((one) => localizeAgeGroup(one, 'en') === answers.ageGroup);
  if (age) answers.ageGroup = age;
  return { text: rest.join('\n').trim(), answers };
}
