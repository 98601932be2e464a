import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { getShownTags } from '@/rules/home/shownTags';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { SPACING } from '@/theme';

import { DeckTags } from './DeckTags';

const SNAP_POINTS = ['70%', '90%'];

interface CharacterDeckDetailsSheetProps {
  /** Null while the sheet is closed. */
  item: ImmersiveFeedItem | null;
  onClose: () => void;
  onOpenChat: (item: ImmersiveFeedItem) => void;
}

/** All that a character says of themselves. */
export function CharacterDeckDetailsSheet({ item, onClose, onOpenChat }: CharacterDeckDetailsSheetProps) {
  const { t } = useTranslation();
  const user = useAppSelector(selectPolicyUser);
  // While the sheet goes down it still shows whom it was about.
  const [shown, setShown] = useState(item);
  if (item && item !== shown) setShown(item);
  const tags = shown ? getShownTags(shown.tags, contentPolicy(shown, user)) : [];
  return (
    <AppBottomSheet
      isVisible={!!item}
      onClose={onClose}
      title={shown?.label}
      headerVariant="nuvel"
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      footerComponent={
        shown ? (
          <IconTextButton
            title={t('home.viewMode.startChat')}
            onPress={() => item && onOpenChat(item)}
            fullWidth
          />
        ) : null
      }
    >
      <View style={styles.body}>
        {shown?.description ? <AppText>{shown.description}</AppText> : null}
        {tags.length ? <DeckTags tags={tags} /> : null}
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: SPACING.md } });
