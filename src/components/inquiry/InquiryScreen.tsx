import { useLocalSearchParams, useRouter } from 'expo-router';
import { CheckCircle } from 'phosphor-react-native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { Choices } from '@/components/shared/Choices';
import { DraftField, DraftGuard } from '@/components/shared/DraftField';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { Ornament } from '@/components/shared/Ornament';
import { Screen } from '@/components/shared/Screen';
import { TextField } from '@/components/shared/TextField';
import { isComplete, useInquiryForm, type InquiryForm } from '@/hooks/inquiry/useInquiryForm';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/announce';
import { INQUIRY_CATEGORY_IDS, INQUIRY_MESSAGE_MAX_LENGTH, type InquiryReply } from '@/rules/inquiry/inquiry';
import { hasSupport } from '@/services/inquiry/supportHub';
import type { Draft } from '@/services/shared/draft';
import { SPACING, useTheme } from '@/theme';

/** Writes to the makers of the app, where somebody reads it. */
export function InquiryScreen() {
  const { t } = useTranslation();
  return hasSupport() ? (
    <Inquiry />
  ) : (
    <Screen>
      <Notice title={t('inquiry.noSupport.title')} message={t('inquiry.noSupport.message')} />
    </Screen>
  );
}

function Inquiry() {
  const { t } = useTranslation();
  const { category } = useLocalSearchParams();
  const { form, reply, submit, isSubmitting } = useInquiryForm(category);
  if (reply) return <Confirmation reply={reply} />;
  return (
    <Screen>
      <DraftGuard of={form} />
      <Introduction />
      <Card>
        <AppText preset="bodySmallBold">{t('inquiry.categoryLabel')}</AppText>
        <DraftField of={form} name="categoryId">
          {(categoryId, choose) => (
            <Choices
              label={t('inquiry.categoryLabel')}
              choices={INQUIRY_CATEGORY_IDS.map((id) => ({ value: id, label: t(`inquiry.category.${id}`) }))}
              value={categoryId}
              onChange={choose}
            />
          )}
        </DraftField>
        <DraftField of={form} name="replyEmail">
          {(email, change) => (
            <TextField
              label={t('inquiry.email.label')}
              placeholder={t('inquiry.email.placeholder')}
              hint={t('inquiry.email.hint')}
              inputMode="email"
              autoComplete="email"
              autoCapitalize="none"
              autoCorrect={false}
              value={email}
              onChangeText={change}
            />
          )}
        </DraftField>
        <DraftField of={form} name="message">
          {(message, change) => (
            <TextField
              multiline
              label={t('inquiry.message.label')}
              placeholder={t('inquiry.message.placeholder')}
              maxLength={INQUIRY_MESSAGE_MAX_LENGTH}
              value={message}
              onChangeText={change}
              style={styles.message}
            />
          )}
        </DraftField>
        <SendButton form={form} isSubmitting={isSubmitting} onPress={submit} />
      </Card>
    </Screen>
  );
}

function Introduction() {
  const { t } = useTranslation();
  const { lavender } = useTheme().colors.nuvel;
  return (
    <Card style={[styles.introduction, { backgroundColor: lavender }]}>
      <View style={styles.words}>
        <AppText heading preset="headingSmall">
          {t('inquiry.heroTitle')}
        </AppText>
        <AppText preset="bodySmall">{t('inquiry.description')}</AppText>
      </View>
      <Ornament style={styles.guide}>
        <GuideCat pose="chat" />
      </Ornament>
    </Card>
  );
}

interface SendButtonProps {
  form: Draft<InquiryForm>;
  isSubmitting: boolean;
  onPress: () => void;
}

function SendButton({ form, isSubmitting, onPress }: SendButtonProps) {
  const { t } = useTranslation();
  const canSubmit = useDraftValue(form, () => isComplete(form.read()));
  return (
    <IconTextButton
      fullWidth
      title={t('inquiry.submit')}
      disabled={!canSubmit}
      loading={isSubmitting}
      onPress={onPress}
    />
  );
}

function Confirmation({ reply: { text, needsHuman, ticketId } }: { reply: InquiryReply }) {
  const { t } = useTranslation();
  const router = useRouter();
  const { success } = useTheme().colors.palette;
  // The button that was pressed is gone.
  useEffect(() => announce(t('inquiry.success.title')), [t]);
  return (
    <Screen>
      <Notice
        icon={<CheckCircle size={64} color={success.text} />}
        title={t('inquiry.success.title')}
        message={t('inquiry.success.description')}
        action={t('inquiry.success.close')}
        onAction={() => (router.canGoBack() ? router.back() : router.replace('/mypage'))}
      >
        {text ? (
          <Card style={styles.reply}>
            <AppText heading preset="bodyMediumBold">
              {t('inquiry.success.replyTitle')}
            </AppText>
            <AppText selectable>{text}</AppText>
          </Card>
        ) : null}
        {needsHuman ? <AppText color="secondary">{t('inquiry.success.humanNote')}</AppText> : null}
        {ticketId ? (
          <AppText selectable preset="bodySmall" color="secondary">
            {`${t('inquiry.success.ticket')}: ${ticketId}`}
          </AppText>
        ) : null}
      </Notice>
    </Screen>
  );
}

const styles = StyleSheet.create({
  introduction: { flexDirection: 'row', alignItems: 'center', minHeight: 160, paddingVertical: SPACING.sm },
  words: { flex: 1, gap: SPACING.xs },
  guide: { width: '38%', maxWidth: 144, aspectRatio: 16 / 17 },
  message: { minHeight: 145 },
  reply: { alignSelf: 'stretch' },
});
