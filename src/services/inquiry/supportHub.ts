import type { InquiryMetadata, InquiryReply, InquirySubmission } from '@/rules/inquiry/inquiry';
import { isRecord } from '@/rules/shared/values';

function address(): string | undefined {
  const given = process.env.EXPO_PUBLIC_SUPPORT_HUB?.trim().replace(/\/+$/, '');
  return given && (/^https?:/i.test(given) ? given : `https://${given}`);
}

/** Whether somebody reads what users write to the makers of the app. */
export const hasSupport = (): boolean => !!address();

const textOf = (value: unknown) => (typeof value === 'string' && value.trim() ? value : null);

/** Hands the inquiry over. Whatever keeps it from being accepted fails. */
export async function submitToSupportHub(
  { categoryId, categoryLabel, message, replyEmail }: InquirySubmission,
  metadata: InquiryMetadata,
): Promise<InquiryReply> {
  const { userId, isAnonymous, locale, platform, osVersion, appVersion } = metadata;
  const response = await fetch(`${address()}/api/inquiries`, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify({
      source: 'app',
      category: categoryId,
      categoryLabel,
      email: replyEmail.trim() || undefined,
      message: message.trim(),
      locale,
      userId,
      isAnonymous,
      platform,
      osVersion,
      appVersion,
    }),
  });
  if (!response.ok) throw new Error(`SUPPORT_HUB_${response.status}`);
  const answer: unknown = await response.json();
  if (!isRecord(answer) || answer.ok !== true) throw new Error('SUPPORT_HUB_REFUSED');
  const { reply, resolved, needsHuman, ticketId } = answer;
  return {
    text: isRecord(reply) ? textOf(reply.body) : null,
    isResolved: resolved === true,
    needsHuman: needsHuman === true,
    ticketId: textOf(ticketId),
  };
}
