import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModelSelectionSection } from '@/components/chat/ModelSelectionSection';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Loaded, type Readable } from '@/components/shared/Loaded';
import { PageList } from '@/components/shared/PageList';
import { StepScreen } from '@/components/shared/StepScreen';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { ChatModel } from '@/rules/chat/models';
import { BORDER_RADIUS, useTheme } from '@/theme';

import { ChoiceParts } from './ChoiceParts';
import { HomeParts } from './HomeParts';
import { Section } from './Section';

const PAGE = 20;
const STEPS = ['nickname', 'job', 'hobbies'] as const;

const STATES: Record<string, Readable<string[]>> = {
  loading: { data: undefined, error: null },
  failed: { data: undefined, error: new Error('common.error.networkTimeout'), refetch: () => {} },
  empty: { data: [], error: null },
};

/** What screens are made of, beside the single controls. */
export function ScreenParts() {
  const { t } = useTranslation();
  const { containerStyles } = useTheme();
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const [hasList, setList] = useState(false);
  const [step, setStep] = useState(0);
  const [model, setModel] = useState<ChatModel>('gemini');
  const close = () => setList(false);
  return (
    <>
      <Section title="Form">
        <Card>
          <AppText heading preset="headingSmall">
            {t('profile.title')}
          </AppText>
          <TextField label={t('profile.nickname')} value={name} onChangeText={setName} />
          <TextField
            label={t('inquiry.email.label')}
            placeholder={t('inquiry.email.placeholder')}
            hint={t('inquiry.email.hint')}
            error={email && !email.includes('@') ? t('common.required') : undefined}
            value={email}
            onChangeText={setEmail}
          />
          <TextField
            multiline
            label={t('inquiry.message.label')}
            placeholder={t('inquiry.message.placeholder')}
          />
        </Card>
      </Section>

      <Section title="Chat style">
        <ModelSelectionSection
          verdict={{ romance: true, mature: true }}
          currentModel={model}
          onSelect={setModel}
        />
      </Section>

      <ChoiceParts />

      <Section title="States">
        {Object.entries(STATES).map(([state, from]) => (
          <View key={state} style={styles.area}>
            <Loaded from={from} empty={t('common.noResults')}>
              {() => null}
            </Loaded>
          </View>
        ))}
      </Section>

      <HomeParts />

      <Section title="Whole screens">
        <IconTextButton title="Page list" variant="outline" onPress={() => setList(true)} />
        <IconTextButton title="Steps" variant="outline" onPress={() => setStep(1)} />
      </Section>
      <AppModal visible={step > 0} onRequestClose={() => setStep(0)}>
        <View style={containerStyles.container}>
          <StepScreen
            header={false}
            step={step}
            steps={STEPS.length}
            title={t(`profile.${STEPS[step - 1] ?? 'nickname'}`)}
            description={t('onboarding.profile.hobbiesDescription')}
            guide="create"
            other={{ title: t('common.skip'), onPress: () => setStep(0) }}
            next={{
              title: t(step < STEPS.length ? 'common.next' : 'common.complete'),
              onPress: () => setStep((step + 1) % (STEPS.length + 1)),
            }}
          >
            <TextField label={t(`profile.${STEPS[step - 1] ?? 'nickname'}`)} />
          </StepScreen>
        </View>
      </AppModal>
      <AppModal visible={hasList} onRequestClose={close}>
        <View style={containerStyles.container}>
          <Numbers />
          <IconTextButton title={t('common.close')} variant="ghost" onPress={close} />
        </View>
      </AppModal>
    </>
  );
}

/** Three pages, of which the third only comes at the second try. */
function Numbers() {
  const { t } = useTranslation();
  const [pages, setPages] = useState(1);
  const [tries, setTries] = useState(0);
  return (
    <PageList
      from={{
        data: Array.from({ length: pages * PAGE }, (_, index) => index + 1),
        error: null,
        refetch: () => setPages(1),
        hasNextPage: pages < 3,
        isFetchNextPageError: pages === 2 && tries === 1,
        fetchNextPage() {
          setTries(tries + 1);
          if (pages === 1 || tries > 0) setPages(pages + 1);
        },
      }}
      row={Row}
      keyOf={String}
      empty={t('common.noResults')}
    />
  );
}

const Row = memo(function Row({ item }: { item: number }) {
  return (
    <Card>
      <AppText>{item}</AppText>
    </Card>
  );
});

const styles = StyleSheet.create({
  area: { height: 260, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
});
