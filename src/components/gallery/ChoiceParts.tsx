import { Bell, Flag, GlobeHemisphereWest, LockSimple, MusicNotes, Sun, User } from 'phosphor-react-native';
import { useState } from 'react';

import { Choices } from '@/components/shared/Choices';
import { CloseButton } from '@/components/shared/CloseButton';
import { Row, Rows } from '@/components/shared/Row';
import { useTranslation } from '@/i18n';
import { showInfo } from '@/platform/toast';
import { useTheme } from '@/theme';

import { Section } from './Section';

const TYPES = ['tsundere', 'cheerful', 'cool', 'gentle', 'intellectual', 'shy'] as const;
const MODES = ['realConversation', 'novelStyle', 'rpg'] as const;
const LEVELS = ['low', 'medium', 'high'] as const;

/** One of several, some of them, and lines that do something. */
export function ChoiceParts() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [type, setType] = useState<(typeof TYPES)[number] | undefined>('cool');
  const [types, setTypes] = useState<(typeof TYPES)[number][]>(['cool', 'shy']);
  const [isPublic, setPublic] = useState(true);
  const [mode, setMode] = useState<(typeof MODES)[number]>('realConversation');
  const [level, setLevel] = useState<(typeof LEVELS)[number]>('medium');
  const [isOn, setOn] = useState(true);
  const [isExpanded, setExpanded] = useState(false);
  const [agrees, setAgrees] = useState(false);

  const typeChoices = TYPES.map((value) => ({ value, label: t(`character.direction.personality.${value}`) }));
  const levelChoices = LEVELS.map((value) => ({ value, label: t(`chat.bgm.volumeLevels.${value}`) }));
  return (
    <>
      <Section title="One or none">
        <Choices
          isOptional
          label={t('character.direction.personalityTypeLabel')}
          choices={typeChoices}
          value={type}
          onChange={setType}
        />
      </Section>
      <Section title="Some">
        <Choices
          scrolls
          label={t('home.search.filter.tags')}
          choices={typeChoices}
          values={types}
          onChange={setTypes}
        />
      </Section>
      <Section title="Tiles">
        <Choices
          look="tiles"
          label={t('character.publish.title')}
          choices={[
            { value: true, icon: GlobeHemisphereWest, label: t('character.publish.public') },
            { value: false, icon: LockSimple, label: t('character.sessionInfo.publicSettingPrivate') },
          ]}
          value={isPublic}
          onChange={setPublic}
        />
        <Choices
          look="tiles"
          columns={3}
          label={t('character.direction.personalityTypeLabel')}
          choices={typeChoices.slice(0, 5)}
          value={type}
          onChange={setType}
        />
      </Section>
      <Section title="Cards">
        <Choices
          look="cards"
          label={t('character.wizard.step1.title')}
          choices={MODES.map((value) => ({
            value,
            label: t(`character.conversationMode.${value}.title`),
            icon: User,
            badges: value === 'rpg' ? [t('common.required')] : undefined,
            caption: t(`character.conversationMode.${value}.description`),
            settings:
              value === mode && value === 'rpg' ? (
                <Choices
                  scrolls
                  label={t('chat.bgm.volume')}
                  choices={levelChoices}
                  value={level}
                  onChange={setLevel}
                />
              ) : null,
          }))}
          value={mode}
          onChange={setMode}
        />
      </Section>
      <Section title="Rows">
        <Choices
          look="rows"
          label={t('chat.bgm.volume')}
          choices={levelChoices.map((choice) => ({ ...choice, icon: MusicNotes }))}
          value={level}
          onChange={setLevel}
        />
        <Rows title={t('settings.appearance')}>
          <Row
            icon={Sun}
            title={t('settings.theme.title')}
            value={t('settings.theme.light')}
            onPress={() => showInfo(t('settings.theme.title'))}
          />
          <Row
            icon={Bell}
            title={t('settings.pushNotifications')}
            caption={t('settings.theme.systemDescription')}
            isOn={isOn}
            onPress={() => setOn(!isOn)}
          />
          <Row
            control="checkbox"
            title={t('common.safeFilter.ageConfirmation')}
            isOn={agrees}
            onPress={() => setAgrees(!agrees)}
            aside={<CloseButton color={colors.nuvel.softPrimary} onPress={() => showInfo('×')} />}
          />
          <Row
            icon={MusicNotes}
            title={t('chat.bgm.volume')}
            isExpanded={isExpanded}
            onPress={() => setExpanded(!isExpanded)}
          />
          <Row disabled icon={User} title={t('profile.title')} onPress={() => {}} />
          <Row
            isDestructive
            icon={Flag}
            title={t('settings.account.delete')}
            onPress={() => showInfo(t('settings.account.delete'))}
          />
        </Rows>
      </Section>
    </>
  );
}
