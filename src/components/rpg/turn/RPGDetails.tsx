import {
  Backpack,
  ChatCircle,
  CheckCircle,
  CircleDashed,
  Compass,
  Flag,
  MapPin,
  Scroll,
  Sword,
  UsersThree,
  type Icon,
} from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { RPG_LOCATION_ART } from '@/assets/rpg';
import { CardBadge } from '@/components/home/deck/CardBadge';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { nameOfStat } from '@/hooks/rpg/useDiceRoll';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { RPGEvent, RPGGameState, RPGGoal } from '@/rules/rpg/gameState';
import { getGoalProgress } from '@/rules/rpg/goals';
import { resolveLocationType } from '@/rules/rpg/places';
import { translateKnown } from '@/services/voices/names';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { Meter } from './Meter';

const ITEM_TYPES = ['key', 'equipment', 'consumable'] as const;
const MOST_EVENTS = 20;

/** Everything that is known of an adventure. */
export function RPGDetails({ game }: { game: RPGGameState }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { player, location, goals, party = [], items = [], events = [] } = game;
  const type = resolveLocationType(location);
  const log = [...events].sort((one, other) => other.timestamp - one.timestamp).slice(0, MOST_EVENTS);
  return (
    <View style={styles.sections}>
      {location?.name ? (
        <Section icon={MapPin} title={t('character.rpg.location')}>
          {type ? (
            <Image
              source={RPG_LOCATION_ART[type]}
              resizeMode="cover"
              style={[styles.picture, { backgroundColor: ui.background.subtle }]}
            />
          ) : null}
          <AppText preset="bodyLargeBold">{location.name}</AppText>
          {location.description ? <AppText color="secondary">{location.description}</AppText> : null}
        </Section>
      ) : null}
      <Section icon={Scroll} title={t('rpg.detail.status')}>
        <CardBadge text={t('rpg.hud.level', { level: player.level })} />
        <Measure
          label={t('character.rpg.hp')}
          value={player.hp}
          max={player.maxHp}
          color={palette.error.strong}
        />
        <Measure
          label={t('character.rpg.experience')}
          value={player.experience}
          max={player.experienceToNext}
          color={palette.primary.main}
        />
        <View style={styles.tiles}>
          {Object.entries(player.customStats ?? {}).map(([stat, value]) => (
            <View
              key={stat}
              accessible
              accessibilityLabel={`${nameOfStat(stat)} ${formatNumber(value)}`}
              style={[styles.tile, { backgroundColor: ui.background.default }]}
            >
              <AppText preset="headingSmall">{formatNumber(value)}</AppText>
              <AppText preset="caption" color="secondary" numberOfLines={1}>
                {nameOfStat(stat)}
              </AppText>
            </View>
          ))}
        </View>
      </Section>
      {goals?.mainGoal ? (
        <Section icon={Flag} title={t('rpg.detail.goals')}>
          <AppText preset="captionBold" color="secondary">
            {t('rpg.detail.mainGoal')}
          </AppText>
          <Goal isMain goal={goals.mainGoal} />
          {goals.subGoals?.length ? (
            <>
              <View style={[styles.line, { backgroundColor: ui.divider }]} />
              <AppText preset="captionBold" color="secondary">
                {t('rpg.detail.subGoals')}
              </AppText>
              {goals.subGoals.map((goal, index) => (
                <Goal key={goal.id ?? index} goal={goal} />
              ))}
            </>
          ) : null}
        </Section>
      ) : null}
      {party.length ? (
        <Section icon={UsersThree} title={t('character.rpg.party', { count: party.length })}>
          {party.map(({ id, name, hp, maxHp }, index) => (
            <Measure
              key={id ?? index}
              label={name || t('character.rpg.unknownMember')}
              value={hp}
              max={maxHp}
              color={palette.secondary.text}
            />
          ))}
        </Section>
      ) : null}
      {items.length ? (
        <Section icon={Backpack} title={t('character.rpg.items', { count: items.length })}>
          {ITEM_TYPES.map((kind) => {
            const ofKind = items.filter((item) => item.type === kind);
            return ofKind.length ? (
              <View key={kind} style={styles.group}>
                <AppText preset="captionBold" color="secondary">
                  {t(`rpg.detail.itemType.${kind}`)}
                </AppText>
                <View style={styles.chips}>
                  {ofKind.map(({ id, name, quantity }) => (
                    <CardBadge
                      key={id}
                      text={`${name || t('character.rpg.unknownItem')} ×${formatNumber(quantity)}`}
                    />
                  ))}
                </View>
              </View>
            ) : null;
          })}
        </Section>
      ) : null}
      <Section icon={Scroll} title={t('rpg.detail.log')}>
        {log.length ? (
          log.map((event, index) => (
            <LogEntry key={event.id ?? index} event={event} isLast={index === log.length - 1} />
          ))
        ) : (
          <AppText color="secondary">{t('rpg.detail.noLog')}</AppText>
        )}
      </Section>
    </View>
  );
}

interface SectionProps {
  icon: Icon;
  title: string;
  children: ReactNode;
}

function Section({ icon: SectionIcon, title, children }: SectionProps) {
  const { primary } = useTheme().colors.palette;
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <SectionIcon size={IconSizes.sm} color={primary.text} />
        <AppText heading preset="bodyLargeBold" style={styles.rest}>
          {title}
        </AppText>
      </View>
      <Card style={styles.card}>{children}</Card>
    </View>
  );
}

interface MeasureProps {
  label: string;
  value: number;
  max: number;
  color: string;
}

function Measure({ label, value, max, color }: MeasureProps) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
      style={styles.group}
    >
      <View style={styles.row}>
        <AppText preset="bodySmallMedium" numberOfLines={1} style={styles.rest}>
          {label}
        </AppText>
        <AppText preset="bodySmallBold">{`${formatNumber(value)} / ${formatNumber(max)}`}</AppText>
      </View>
      <Meter value={value} max={max} color={color} />
    </View>
  );
}

function Goal({ goal, isMain = false }: { goal: RPGGoal; isMain?: boolean }) {
  const { palette, ui } = useTheme().colors;
  const isDone = goal.status === 'completed';
  const progress = getGoalProgress(goal);
  const percent = `${formatNumber(progress)}%`;
  return (
    <View accessible accessibilityLabel={`${goal.title} ${percent}`} style={styles.group}>
      <View style={styles.row}>
        {isDone ? (
          <CheckCircle size={IconSizes.sm} weight="fill" color={palette.primary.main} />
        ) : (
          <CircleDashed size={IconSizes.sm} color={ui.text.secondary} />
        )}
        <AppText
          preset={isMain ? 'bodyLargeBold' : 'bodyMedium'}
          color={isDone ? 'secondary' : 'primary'}
          style={styles.rest}
        >
          {goal.title}
        </AppText>
        <AppText preset="bodySmallBold">{percent}</AppText>
      </View>
      <Meter value={progress} max={100} color={palette.primary.main} />
    </View>
  );
}

function LogEntry({ event, isLast }: { event: RPGEvent; isLast: boolean }) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const EventIcon = event.type === 'combat' ? Sword : event.type === 'dialogue' ? ChatCircle : Compass;
  return (
    <View style={styles.entry}>
      <View style={styles.thread}>
        <View style={[styles.dot, { backgroundColor: ui.background.default }]}>
          <EventIcon size={14} weight="fill" color={ui.text.secondary} />
        </View>
        {isLast ? null : <View style={[styles.string, { backgroundColor: ui.divider }]} />}
      </View>
      <View style={styles.told}>
        <AppText preset="captionBold" color="secondary">
          {translateKnown(`rpg.detail.eventType.${event.type}`, t) ?? ''}
        </AppText>
        <AppText preset="bodySmall">{event.description}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: SPACING.lg },
  section: { gap: SPACING.sm },
  card: { gap: SPACING.sm, overflow: 'hidden' },
  picture: { width: '100%', height: 132, borderRadius: BORDER_RADIUS.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
  group: { gap: SPACING.xs },
  line: { height: StyleSheet.hairlineWidth },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  tile: {
    flexGrow: 1,
    flexBasis: '28%',
    alignItems: 'center',
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
  entry: { flexDirection: 'row', gap: SPACING.sm },
  thread: { alignItems: 'center' },
  dot: { alignItems: 'center', justifyContent: 'center', width: 28, height: 28, borderRadius: 14 },
  string: { flex: 1, width: 2, marginVertical: SPACING.xxs },
  told: { flex: 1, paddingBottom: SPACING.sm },
});
