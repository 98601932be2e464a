import { useEffect, useState } from 'react';

import { loadToneTexts } from '@/content/relationship';
import { resolveDeviceLanguage } from '@/i18n';
import type { IntimacyBehaviorTexts } from '@/rules/characters/intimacyBehaviors';
import {
  getBehaviorLanguage,
  listIntimacyBehaviors,
  type BehaviorLanguage,
} from '@/rules/relationship/behaviors';
import type { ToneTexts } from '@/rules/relationship/tone';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { logger } from '@/services/shared/logger';

const LANGUAGES: BehaviorLanguage[] = ['ja', 'en', 'fr', 'pt'];

/** How a character behaves at each level unless told otherwise; null until the texts are there. */
export function useBuiltInBehaviors(
  verdict: ContentVerdict,
): ((level: number) => Required<IntimacyBehaviorTexts>) | null {
  const [texts, setTexts] = useState<ToneTexts[] | null>(null);
  useEffect(() => {
    const reader = resolveDeviceLanguage();
    // Whoever reads another language keeps their own texts in the place of the English ones.
    const languages = LANGUAGES.map((language) =>
      language === getBehaviorLanguage(reader) ? reader : language,
    );
    Promise.all(languages.map(loadToneTexts)).then(setTexts, (error) =>
      logger.error('BEHAVIORS_NOT_LOADED', error),
    );
  }, []);
  return (
    texts &&
    ((level) =>
      Object.fromEntries(
        LANGUAGES.map((language, index) => [language, listIntimacyBehaviors(texts[index]!, level, verdict)]),
      ) as unknown as Required<IntimacyBehaviorTexts>)
  );
}
