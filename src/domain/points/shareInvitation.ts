import i18n from '@/i18n';
import { linkAddress } from '@/platform/attribution';
import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/shareText';
import { showInfo } from '@/platform/toast';

/** Hands the invitation to the system's share sheet, or to the clipboard where there is none. */
export async function shareInvitation(code: string): Promise<void> {
  const url = process.env.EXPO_PUBLIC_INVITE_LINK || linkAddress();
  const title = i18n.t('points.invite.share.shareTitle');
  const message = i18n.t('points.invite.share.shareMessage', { code, url });
  try {
    await shareText(message, title);
  } catch {
    await copyText(message);
    showInfo(title, i18n.t('points.invite.share.copied'));
  }
}
