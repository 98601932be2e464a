import i18n from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { findUndrawn } from '@/services/pictures/undrawn';

interface PictureToPay {
  /** The user's own words for it. */
  text: string;
  /** Of a scene: who is in it. */
  name?: string;
  /** What the button says, and the price in points. */
  confirm: string;
  price: number;
  /** Ends with the account. */
  until?: AbortSignal;
}

/** Before anybody pays for a picture that can't show what they wrote, they are told what it will show. */
export async function agreeToUndrawn({ text, name, confirm, price, until }: PictureToPay): Promise<boolean> {
  const undrawn = await findUndrawn(text, { isScene: name !== undefined });
  if (!undrawn) return true;
  const { t } = i18n;
  const { words, instead, isGroup, missing } = undrawn;
  const lines = [
    words &&
      (name !== undefined
        ? t('chat.sceneComposer.undrawn', { words, name })
        : instead
          ? t('character.avatar.undrawn.animal', { words, instead })
          : t('character.avatar.undrawn.person', { words })),
    isGroup && t('character.avatar.undrawn.group'),
    missing.length && t('character.avatar.undrawn.missing', { things: missing.join(', ') }),
  ];
  return askToConfirm({
    title: t('character.avatar.undrawn.title'),
    message: lines.filter(Boolean).join('\n\n'),
    confirm: `${confirm} · ${price}`,
    cancel: t('common.cancel'),
    until,
  });
}
