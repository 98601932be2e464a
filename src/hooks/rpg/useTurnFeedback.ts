import { useEffect, useEffectEvent } from 'react';

import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation, type TextKey } from '@/i18n';
import { showInfo, showSuccess, showWarning } from '@/platform/toast';
import { diffRPGState, toFeedbackItems, type RPGFeedbackItem } from '@/rules/rpg/changes';
import type { RPGGameState } from '@/rules/rpg/gameState';
import type { RPGTurnMeta } from '@/rules/rpg/turn';
import { playGameSound } from '@/services/rpg/gameSounds';

/** The turns whose changes were told; nobody hears of them twice. */
const told = new Set<string>();

const TOASTS = { success: showSuccess, warning: showWarning, info: showInfo };

/** In German a name with an article follows "nach" only in quotes. */
const nameOf = ({ key, params }: RPGFeedbackItem, language: string) =>
  language === 'de' && key === 'rpg.feedback.location' ? { ...params, name: `„${params.name}“` } : params;

interface Turn {
  id: string;
  /** It has just arrived. */
  isFresh: boolean;
  status: RPGTurnMeta['status'];
  before: RPGGameState | null;
  after: RPGGameState | null;
}

/** Tells at a glance what a turn has changed: one toast, one sound, one pulse. */
export function useTurnFeedback({ id, isFresh, status, before, after }: Turn): void {
  const { t, i18n } = useTranslation();
  const { successFeedback, warningFeedback, selectionFeedback } = useHapticFeedback();
  const tell = useEffectEvent(() => {
    const items = toFeedbackItems(diffRPGState(before, after));
    const [first, ...others] = items.map((item) => t(item.key as TextKey, nameOf(item, i18n.language)));
    if (first) {
      const { tone } = items[0]!;
      TOASTS[tone](first, others.join(' · ') || undefined);
      const sound = items.find(({ sfx }) => sfx)?.sfx;
      if (sound && status === 'playing') playGameSound(sound);
      void { success: successFeedback, warning: warningFeedback, info: selectionFeedback }[tone]();
    }
    if (status !== 'playing') playGameSound(status === 'cleared' ? 'quest-complete' : 'damage');
  });
  useEffect(() => {
    if (!isFresh || told.has(id)) return;
    told.add(id);
    tell();
  }, [id, isFresh]);
}
