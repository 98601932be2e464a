import { useMemo } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { resolveDeviceLanguage, useTranslation } from '@/i18n';
import { applySceneAvatarsToHomeItems, buildHomeChatItems } from '@/rules/home/homeChatItems';
import { selectChatSettings } from '@/state/selectors';
import { selectBlockedUserIds } from '@/state/slices/blockSlice';
import { useAppSelector } from '@/state/store';

import type { HomeData } from './useHomeData';
import { useSceneAvatars } from './useSceneAvatars';

type Source = Pick<
  HomeData,
  | 'speakers'
  | 'customCharacters'
  | 'speakerLastChats'
  | 'relationships'
  | 'mergedSessions'
  | 'publicCharacters'
>;

/** Everybody whom Home shows, from what it has read. The list stays the same while nothing of that changes. */
export function useHomeChatItemsLite(source: Source) {
  const { speakers, customCharacters, speakerLastChats, relationships, mergedSessions, publicCharacters } =
    source;
  const nameless = useTranslation().t('common.freeChatDefaultName');
  const currentUserId = useAccount()?.userId;
  const settings = useAppSelector(selectChatSettings);
  const blockedUserIds = useAppSelector(selectBlockedUserIds);
  const sceneAvatars = useSceneAvatars();
  return useMemo(() => {
    const items = buildHomeChatItems({
      language: resolveDeviceLanguage(),
      speakers,
      customCharacters,
      speakerLastChats,
      relationships,
      settings,
      mergedSessions,
      publicCharacters,
      currentUserId,
      blockedUserIds,
      nameless,
    });
    return applySceneAvatarsToHomeItems(items, sceneAvatars, currentUserId);
  }, [
    speakers,
    customCharacters,
    speakerLastChats,
    relationships,
    settings,
    mergedSessions,
    publicCharacters,
    currentUserId,
    blockedUserIds,
    nameless,
    sceneAvatars,
  ]);
}
