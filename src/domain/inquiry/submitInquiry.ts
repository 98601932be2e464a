import i18n from '@/i18n';
import { appVersion } from '@/platform/buildSettings';
import { operatingSystem } from '@/platform/operatingSystem';
import type { InquiryReply, InquirySubmission } from '@/rules/inquiry/inquiry';
import type { AccountScope } from '@/services/account/accountScope';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { submitToSupportHub } from '@/services/inquiry/supportHub';
import { store } from '@/state/store';

/** Writes to the makers of the app, with what helps them to find the cause. */
export class SubmitInquiryUseCase {
  async execute(account: AccountScope, submission: InquirySubmission): Promise<InquiryReply> {
    const reply = await submitToSupportHub(submission, {
      userId: account.userId,
      isAnonymous: store.getState().auth.user?.isAnonymous ?? true,
      locale: i18n.language,
      platform: operatingSystem.platform,
      osVersion: operatingSystem.name,
      appVersion: appVersion ?? 'unknown',
    });
    const event = {
      category: submission.categoryId,
      has_reply_email: !!submission.replyEmail.trim(),
      auto_resolved: reply.isResolved,
    };
    void FirebaseAnalyticsService.getInstance().logEvent('inquiry_submitted', event, account);
    return reply;
  }
}

let submitInquiry: SubmitInquiryUseCase | undefined;
export const getSubmitInquiryUseCase = () => (submitInquiry ??= new SubmitInquiryUseCase());
