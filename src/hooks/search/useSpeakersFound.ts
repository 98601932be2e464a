import { useMemo } from 'react';

import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { resolveDeviceLanguage, useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildHomeChatItems } from '@/rules/home/homeChatItems';
import { emptyArray, emptyObject } from '@/rules/shared/lists';
import type { SearchFilterValue } from '@/rules/search/searchFilters';
import { isIn, plainText, wordsOfQuery } from '@/rules/search/words';
import * as repository from '@/services/home/homeRepository';
import { selectChatSettings } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** The built-in speakers that Home shows, which the search service doesn't know. Only Japanese devices have them. */
function useSpeakerCards(): HomeChatItem[] {
  const language = resolveDeviceLanguage();
  const hasSpeakers = language === 'ja';
  const nameless = useTranslation().t('common.freeChatDefaultName');
  const settings = useAppSelector(selectChatSettings);
  const { data: speakers } = useAccountQuery(
    hasSpeakers ? ['home', 'catalog', language] : null,
    repository.readHomeSpeakers,
  );
  const { data: customCharacters = emptyObject<repository.CustomCharacters>() } = useRealtimeSubscription(
    hasSpeakers ? ['home', 'custom'] : null,
    repository.customCharacters.follow,
  );
  return useMemo(
    () =>
      buildHomeChatItems({
        language,
        speakers: speakers ?? emptyArray(),
        customCharacters,
        settings,
        nameless,
        speakerLastChats: emptyObject(),
        relationships: emptyObject(),
        mergedSessions: emptyArray(),
        publicCharacters: emptyArray(),
        blockedUserIds: emptyArray(),
      }),
    [language, speakers, customCharacters, settings, nameless],
  );
}

/** Those whose names hold the words come before everybody else, and those of whom they are told after them. */
export function useSpeakersFound({ query, filters }: { query: string; filters: SearchFilterValue }) {
  const cards = useSpeakerCards();
  return useMemo(() => {
    const { gender, conversationMode, tags } = filters;
    const words = wordsOfQuery(query);
    const hasAll = (...texts: string[]) => words.every((word) => isIn(plainText(texts.join(' ')), word));
    const canBeMeant = !tags?.length && (conversationMode ?? 'real-conversation') === 'real-conversation';
    const found = cards.filter(
      (card) => canBeMeant && (!gender || card.gender === gender) && hasAll(card.label, card.description),
    );
    const named = found.filter(({ label }) => words.length > 0 && hasAll(label));
    return { named, others: found.filter((card) => !named.includes(card)) };
  }, [cards, query, filters]);
}
