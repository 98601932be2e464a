import { useEffect, useSyncExternalStore } from 'react';

import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import { emptyArray } from '@/rules/shared/lists';
import { engineOf, fitVoice } from '@/rules/voices/voiceChoice';
import type { Draft } from '@/services/shared/draft';
import { compositeEdition, followCompositeEdition } from '@/services/speakers/compositeCatalogue';
import { getSpeakersByEngine } from '@/services/speakers/speakerCatalogue';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

const HALF_AN_HOUR = 30 * 60 * 1000;

/** Whom a character in a form can sound like. As soon as that is known, it has one of these voices. */
export function useCharacterSpeakers<Settings extends SessionSettings>(
  draft: Draft<Settings>,
  { keepsUnknown = false } = {},
) {
  const { language } = useTranslation().i18n;
  const isAdult = useAppSelector((state) => isAdultUser(selectPolicyUser(state)));
  const engine = useDraftValue(draft, () => engineOf(draft.read()));
  const edition = useSyncExternalStore(followCompositeEdition, compositeEdition);
  const { data, isError, refetch } = useAccountQuery(
    ['speakersOfEngine', engine, language, isAdult, engine === 'veltris' && edition],
    async (account) => (await getSpeakersByEngine(account, engine)).filter(({ styles }) => styles.length > 0),
    { staleTime: HALF_AN_HOUR, staysWithin: `${engine} ${language} ${isAdult}` },
  );

  useEffect(() => {
    if (!data) return;
    const fit = () => {
      const settings = draft.read();
      const voice = engineOf(settings) === engine && fitVoice(data, settings, { keepsUnknown });
      if (voice) draft.write(voice as Partial<Settings>);
    };
    fit();
    return draft.subscribe(fit);
  }, [draft, data, engine, keepsUnknown]);

  return { speakers: data ?? emptyArray<never>(), isLoading: !data && !isError, isError, retry: refetch };
}
