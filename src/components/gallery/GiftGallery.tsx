import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { GiftSelectionModal } from '@/components/gifts/GiftSelectionModal';
import { GiftSentCelebration } from '@/components/gifts/GiftSentCelebration';
import { ChatHeaderInfoBottomSheet } from '@/components/relationship/ChatHeaderInfoBottomSheet';
import { IntimacyAxesSection } from '@/components/relationship/IntimacyAxesSection';
import { IntimacyBehaviorsSection } from '@/components/relationship/IntimacyBehaviorsSection';
import { IconTextButton } from '@/components/shared/IconTextButton';
import type { CustomIntimacyBehaviors } from '@/rules/characters/intimacyBehaviors';
import { queryClient } from '@/state/queryClient';
import { SPACING } from '@/theme';

import { signIn } from './signIn';

const VERDICT = { romance: true, mature: false };
const BOND = { intimacy: 342, level: 2, streakDays: 4, axisValues: [190, 60, 24, 38, 30] };

/** Gifts, and the bond that they strengthen. */
export function GiftGallery() {
  const [isOpen, setOpen] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [sent, setSent] = useState<{ key: number; bonus: number } | null>(null);
  const [axes, setAxes] = useState<{ label: string }[]>();
  const [behaviors, setBehaviors] = useState<CustomIntimacyBehaviors>({});
  useEffect(() => void signIn(), []);
  const celebrate = (bonus: number) => setSent({ key: Date.now(), bonus });
  return (
    <QueryClientProvider client={queryClient}>
      <ScrollView contentContainerStyle={styles.page}>
        <IconTextButton title="Gifts" variant="outline" onPress={() => setOpen(true)} />
        <IconTextButton title="Gift sent" variant="outline" onPress={() => celebrate(25)} />
        <IconTextButton title="Bond" variant="outline" onPress={() => setSheetOpen(true)} />
        <IntimacyBehaviorsSection
          customIntimacyBehaviors={behaviors}
          onBehaviorsChange={(level, texts) => setBehaviors({ ...behaviors, [level]: texts })}
          verdict={VERDICT}
        />
        <IntimacyAxesSection intimacyAxes={axes} onAxesChange={setAxes} verdict={VERDICT} />
      </ScrollView>
      <GiftSelectionModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        characterId="session_gallery"
        characterName="Mia"
        verdict={VERDICT}
        onGiftSent={({ intimacyBonus }) => celebrate(intimacyBonus)}
        suppressSuccessToast
      />
      <ChatHeaderInfoBottomSheet
        isVisible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        characterName="Mia"
        {...BOND}
        verdict={VERDICT}
        currentModel="gemini"
        onSelectModel={() => {}}
      />
      {sent ? (
        <GiftSentCelebration
          key={sent.key}
          intimacyBonus={sent.bonus}
          axis="Fun"
          onFinish={() => setSent(null)}
        />
      ) : null}
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({ page: { gap: SPACING.md, padding: SPACING.md } });
