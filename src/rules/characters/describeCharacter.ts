import { DEFAULT_SPEECH, type SpeechCharacteristics } from '@/rules/chat/chatSettings';
import { withoutTrialTags } from '@/rules/chat/trial';
import { isNsfwTag } from '@/rules/home/adultTags';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import type { Language } from '@/rules/shared/language';

import { nameOccupation } from './occupations';
import { getPresetTagTitleKey } from './presetTags';
import type { DescribedSettings } from './sessionCharacter';

const toTexts = (told: unknown): string[] =>
  [told].flat().filter((text): text is string => typeof text === 'string' && text.trim() !== '');

/** What differs from the way in which everybody speaks who was given no way of their own. */
export const findOwnSpeech = ({ speechCharacteristics }: DescribedSettings, { romance }: ContentVerdict) =>
  (Object.entries(speechCharacteristics ?? {}) as [keyof SpeechCharacteristics, unknown][]).filter(
    ([group, option]) =>
      option !== DEFAULT_SPEECH[group] && toTexts(option).some((text) => romance || !speaksOfRomance(text)),
  );

/**
 * Who a character is, for every model that speaks for it or shows it: a line for each thing that its settings tell,
 * under the app's own name for it. A new field is one more line in `traits`, and in `DESCRIBED`.
 */
export function describeCharacter(
  settings: DescribedSettings,
  verdict: ContentVerdict,
  language: Language,
): string {
  const { translate } = language;
  const { romance, mature } = verdict;
  const allow = (told: unknown) => toTexts(told).filter((text) => romance || !speaksOfRomance(text));
  /** What was picked from a list of the app, by its name there; the user's own words stay as they are. */
  const pick = (list: string, picked: unknown) =>
    allow(picked).map((option) => translate(`${list}.${option}`) ?? option);

  const speech = findOwnSpeech(settings, verdict).flatMap(([group, option]) => {
    const texts = `speakers.speechCharacteristics.${group}`;
    return pick(`${texts}.options`, option).map((name) => `${translate(`${texts}.title`)}: ${name}`);
  });
  const tags = withoutTrialTags(allow(settings.tags)).filter((tag) => mature || !isNsfwTag(tag));

  const traits = {
    'character.customization.nameLabel': settings.speakerName,
    'profile.gender': pick('profile.genderOptions', settings.gender),
    'character.direction.ageGroupLabel': pick('character.direction.ageGroup', settings.ageGroup),
    'profile.job': allow(settings.occupation).map((job) => nameOccupation(job, settings.gender, language)),
    'character.customization.personalityLabel': settings.customPersonality,
    'speakers.characterInfo.speakingStyleTitle': speech,
    'profile.hobbies': pick('profile.interests.options', settings.interests),
    'character.tags.title': tags.map((tag) => translate(getPresetTagTitleKey(tag) ?? '') ?? tag),
  };
  return Object.entries(traits)
    .map(([label, told]) => {
      const text = toTexts(told).join(translate('common.list.separator')).trim();
      // A blank line would end the description.
      return text && `${translate(label)}: ${text.replace(/\s*\n\s*/g, '\n')}`;
    })
    .filter(Boolean)
    .join('\n');
}
