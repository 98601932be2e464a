import { useState } from 'react';

import { getSubmitInquiryUseCase } from '@/domain/inquiry/submitInquiry';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useAction } from '@/hooks/shared/useAction';
import { useDraft } from '@/hooks/shared/useDraft';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import i18n from '@/i18n';
import { hideToast } from '@/platform/toast';
import { isInquiryCategoryId, type InquiryCategoryId, type InquiryReply } from '@/rules/inquiry/inquiry';

export interface InquiryForm {
  categoryId: InquiryCategoryId | null;
  message: string;
  replyEmail: string;
}

export const isComplete = ({ categoryId, message }: InquiryForm): boolean =>
  categoryId !== null && !!message.trim();

/** The form to the makers of the app, what became of it, and how to send it. */
export function useInquiryForm(initialCategory: unknown) {
  const { user, isLoggedIn } = useAuthState();
  const { successFeedback } = useHapticFeedback();
  const [reply, setReply] = useState<InquiryReply | null>(null);
  const form = useDraft<InquiryForm>({
    categoryId: isInquiryCategoryId(initialCategory) ? initialCategory : null,
    message: '',
    replyEmail: (isLoggedIn && user?.email) || '',
  });
  const [submit, isSubmitting] = useAction(
    (account) =>
      form.save(async ({ value: { categoryId, message, replyEmail } }) => {
        if (!categoryId) throw new Error('INQUIRY_WITHOUT_CATEGORY');
        const categoryLabel = i18n.t(`inquiry.category.${categoryId}`);
        const submission = { categoryId, categoryLabel, message, replyEmail };
        const answer = await getSubmitInquiryUseCase().execute(account, submission);
        // Without an address nobody can write back.
        return { ...answer, needsHuman: answer.needsHuman && !!replyEmail.trim() };
      }),
    {
      failed: 'inquiry.error.submit',
      done: (answer) => {
        void successFeedback();
        // It may still tell of the try before.
        hideToast();
        setReply(answer);
      },
    },
  );
  return { form, reply, submit, isSubmitting };
}
