import {
  ChatsCircle,
  GlobeHemisphereWest,
  Lock,
  PencilSimple,
  Quotes,
  SpeakerHigh,
} from 'phosphor-react-native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { JapaneseText, WithJapanese } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Row, Rows } from '@/components/shared/Row';
import { ScreenFrame } from '@/components/shared/ScreenFrame';
import { isHosted } from '@/constants/backEnd';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import { announce } from '@/platform/announce';
import { Picture } from '@/platform/picture';
import { BORDER_RADIUS, enterFromBelow, IconSizes, SPACING, useTheme } from '@/theme';

import type { CreationProps } from './CreationProps';

/** The character that was written, before it exists. */
export function QuickResultPreview({ draft, making, voices }: CreationProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { nuvel, palette, ui } = theme.colors;
  const character = useDraftValue(draft, () => draft.read());
  const voice = voices.speakers.find(({ id }) => id === character.speakerId)?.label;
  const { isCreating } = making;
  const { isPublic = true } = character;
  // Others see who has come.
  const tell = useEffectEvent(() => announce(`${character.speakerName}. ${character.openingDialogue}`));
  useEffect(() => tell(), []);
  return (
    <ScreenFrame
      footer={
        <>
          {/* Beside the button that publishes it. */}
          {isHosted() ? (
            <>
              {isPublic ? (
                <AppText preset="headingSmall" style={styles.public}>
                  {t('character.quickCreate.result.publicNote')}
                </AppText>
              ) : null}
              <Rows>
                <Row
                  icon={isPublic ? GlobeHemisphereWest : Lock}
                  title={t('character.publish.public')}
                  isOn={isPublic}
                  disabled={isCreating}
                  onPress={() => draft.write({ isPublic: !isPublic })}
                />
              </Rows>
            </>
          ) : null}
          <View style={styles.buttons}>
            <IconTextButton
              variant="secondary"
              title={t('character.quickCreate.result.editDetails')}
              leftIcon={
                <PencilSimple size={IconSizes.sm} color={getButtonContentColor(theme, 'secondary')} />
              }
              disabled={isCreating}
              onPress={() => draft.write({ view: 'details' })}
              style={styles.edit}
            />
            <IconTextButton
              title={t('character.quickCreate.result.startChat')}
              leftIcon={<ChatsCircle size={IconSizes.sm} color={getButtonContentColor(theme)} />}
              loading={isCreating}
              onPress={making.create}
              style={styles.start}
            />
          </View>
        </>
      }
    >
      <AnimatedView entering={enterFromBelow()}>
        <Card>
          <View style={styles.header}>
            <View style={[styles.avatar, { backgroundColor: nuvel.lavender }]}>
              {character.avatarImage ? <Picture fades address={character.avatarImage} /> : null}
            </View>
            <View style={styles.names}>
              <AppText heading preset="headingSmall">
                {character.speakerName}
              </AppText>
              {voice ? (
                <View style={styles.voice}>
                  <SpeakerHigh size={14} color={ui.text.secondary} />
                  <AppText preset="bodySmall" color="secondary" style={styles.rest}>
                    {voice}
                  </AppText>
                </View>
              ) : null}
            </View>
          </View>
          <AppText heading preset="bodyMediumBold">
            {t('character.quickCreate.result.characterSettings')}
          </AppText>
          <AppText preset="bodyLarge" color="secondary">
            {character.customPersonality}
          </AppText>
          <AppText heading preset="bodyMediumBold">
            {t('character.quickCreate.result.greeting')}
          </AppText>
          <View style={[styles.quote, { backgroundColor: nuvel.lavender }]}>
            <Quotes size={18} weight="fill" color={palette.primary.main} />
            <WithJapanese isOn={character.conversationMode === 'japanese-learning'}>
              <JapaneseText style={styles.rest}>{character.openingDialogue}</JapaneseText>
            </WithJapanese>
          </View>
        </Card>
      </AnimatedView>
      <AppText preset="bodySmall" color="secondary" style={styles.note}>
        {t('character.quickCreate.result.createNote')}
      </AppText>
      <IconTextButton
        variant="ghost"
        size="compact"
        title={t('character.quickCreate.result.startOver')}
        disabled={isCreating}
        onPress={making.startOver}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  avatar: { width: '45%', aspectRatio: 39 / 46, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  names: { flex: 1, gap: SPACING.xs },
  voice: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  rest: { flex: 1 },
  quote: { flexDirection: 'row', gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.lg },
  note: { textAlign: 'center', paddingBottom: SPACING.sm },
  public: { textAlign: 'center', paddingBottom: SPACING.sm },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: SPACING.sm },
  edit: { flexGrow: 1 },
  start: { flexGrow: 2 },
});
