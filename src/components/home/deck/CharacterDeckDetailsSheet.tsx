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

import { chatLabelOf } from './chatLabel';
import { DeckTags } from './DeckTags';

const SNAP_POINTS = ['70%', '90%'];

interface CharacterDeckDetailsSheetProps {
  /** Null while the sheet is closed. */
  item: ImmersiveFeedItem | null;
  onClose: () => void;
  onOpenChat: (item: ImmersiveFeedItem) => void;
  onOpenPage: (item: ImmersiveFeedItem) => void;
}

/** All that a character says of themselves. */
export function CharacterDeckDetailsSheet({
  item,
  onClose,
  onOpenChat,
  onOpenPage,
}: CharacterDeckDetailsSheetProps) {
  const { t } = useTranslation();
  const user = useAppSelector(selectPolicyUser);
  const tags = item ? getShownTags(item.tags, contentPolicy(item, user)) : [];
  return (
    <AppBottomSheet
      isVisible={!!item}
      onClose={onClose}
      title={item?.label}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      footerComponent={
        item ? (
          <View style={styles.buttons}>
            <IconTextButton
              title={t('character.detail.title')}
              variant="outline"
              onPress={() => onOpenPage(item)}
              fullWidth
            />
            <IconTextButton title={t(chatLabelOf(item))} onPress={() => onOpenChat(item)} fullWidth />
          </View>
        ) : null
      }
    >
      <View style={styles.body}>
        {item?.description ? <AppText>{item.description}</AppText> : null}
        {tags.length ? <DeckTags tags={tags} /> : null}
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: SPACING.md }, buttons: { gap: SPACING.sm } });
