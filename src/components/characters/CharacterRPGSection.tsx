import { StyleSheet, View } from 'react-native';

import { CardBadge } from '@/components/home/deck/CardBadge';
import { AppText } from '@/components/shared/AppText';
import { useRPGGameState } from '@/hooks/rpg/useRPGGameState';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGGoal, RPGInitialState } from '@/rules/rpg/gameState';
import { getGenreDisplayId } from '@/rules/rpg/genres';
import { mergeRPGInitialState } from '@/rules/rpg/savedGame';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { translateKnown } from '@/services/voices/names';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { CharacterDetailSection, InfoLine } from './CharacterDetailSection';
import { StatBar } from './StatBar';

interface CharacterRPGSectionProps {
  character: SessionCharacter;
  verdict: ContentVerdict;
}

/** Where the user's adventure with the character stands; before it begins, where it will. */
export function CharacterRPGSection({ character, verdict }: CharacterRPGSectionProps) {
  const { t } = useTranslation();
  const { sessionId, settings } = character;
  const { gameState, isLoading, error } = useRPGGameState({ sessionId });
  const allowed = <Game extends RPGInitialState>(game: Game) =>
    verdict.romance ? game : withoutRomance(game);
  const setUp = settings.rpgInitialState && allowed(settings.rpgInitialState as RPGInitialState);
  const game = gameState ? allowed(gameState) : setUp && !error ? mergeRPGInitialState(setUp) : null;

  const { rpgCustomDirection: story, rpgGenre } = setUp ?? {};
  const genre = rpgGenre && getGenreDisplayId(rpgGenre);
  const header = (
    <>
      {story ? (
        <View style={styles.texts}>
          <AppText preset="bodySmall" color="secondary">
            {t('character.rpg.storySetting.title')}
          </AppText>
          <AppText>{story}</AppText>
        </View>
      ) : null}
      {genre ? (
        <InfoLine
          label={t('character.rpg.genre')}
          value={translateKnown(`character.rpg.genres.${genre}`, t) ?? genre}
        />
      ) : null}
    </>
  );
  if (!game) {
    const state = error ? 'error' : isLoading ? 'loading' : 'empty';
    return (
      <CharacterDetailSection title={t('character.rpg.title')}>
        {header}
        <AppText color="secondary" style={styles.centred}>
          {t(`character.rpg.${state}`)}
        </AppText>
      </CharacterDetailSection>
    );
  }

  const { player, location, party = [], items = [], goals } = game;
  const known = setUp?.player?.customStats ?? {};
  const stats = Object.fromEntries(
    Object.entries(player.customStats ?? {}).filter(([stat]) => stat in known),
  );
  return (
    <CharacterDetailSection>
      {header}
      {goals?.mainGoal ? (
        <View style={styles.part}>
          <Heading text={t('character.rpg.goals.mainGoal')} />
          <Goal goal={goals.mainGoal} />
        </View>
      ) : null}
      {goals?.subGoals?.length ? (
        <View style={styles.part}>
          <Heading text={t('character.rpg.goals.subGoals')} />
          {goals.subGoals.map((goal, index) => (
            <Goal key={goal.id ?? index} goal={goal} />
          ))}
        </View>
      ) : null}
      <View style={styles.part}>
        <View style={styles.row}>
          <Heading text={t('character.rpg.playerStats')} />
          <CardBadge text={`${t('character.rpg.level')} ${formatNumber(player.level ?? 1)}`} />
        </View>
        <StatBar label={t('character.rpg.hp')} value={player.hp ?? 0} max={player.maxHp ?? 100} />
        <StatBar
          isSoft
          label={t('character.rpg.experience')}
          value={player.experience ?? 0}
          max={player.experienceToNext ?? 100}
        />
        <Stats stats={stats} />
      </View>
      {location?.name ? (
        <View style={styles.part}>
          <Heading text={t('character.rpg.location')} />
          <AppText>{location.name}</AppText>
          {location.description ? (
            <AppText preset="bodySmall" color="secondary">
              {location.description}
            </AppText>
          ) : null}
        </View>
      ) : null}
      {party.length ? (
        <View style={styles.part}>
          <Heading text={t('character.rpg.party', { count: party.length })} />
          {party.map(({ id, name, hp, maxHp, customStats }, index) => (
            <View key={id ?? index} style={styles.texts}>
              <AppText preset="bodyMediumBold">{name || t('character.rpg.unknownMember')}</AppText>
              <StatBar label={t('character.rpg.hp')} value={hp ?? 0} max={maxHp ?? 100} />
              <Stats stats={customStats} />
            </View>
          ))}
        </View>
      ) : null}
      {items.length ? (
        <View style={styles.part}>
          <Heading text={t('character.rpg.items', { count: items.length })} />
          {items.map(({ id, name, quantity, type }, index) => (
            <View key={id ?? index} style={styles.row}>
              <View style={styles.rest}>
                <AppText>{name || t('character.rpg.unknownItem')}</AppText>
                <AppText preset="caption" color="secondary">
                  {translateKnown(`character.rpgSettings.initialItems.types.${type}`, t) ??
                    t('character.rpgSettings.initialItems.types.consumable')}
                </AppText>
              </View>
              <AppText preset="bodySmallMedium">{`×${formatNumber(quantity ?? 0)}`}</AppText>
            </View>
          ))}
        </View>
      ) : null}
    </CharacterDetailSection>
  );
}

function Heading({ text }: { text: string }) {
  return (
    <AppText heading preset="bodyLargeBold" style={styles.rest}>
      {text}
    </AppText>
  );
}

function Goal({ goal: { title, description, progress } }: { goal: RPGGoal }) {
  return (
    <View style={styles.texts}>
      <View style={styles.row}>
        <AppText style={styles.rest}>{title}</AppText>
        {progress > 0 ? <AppText preset="bodySmallBold">{`${formatNumber(progress)}%`}</AppText> : null}
      </View>
      {description ? (
        <AppText preset="bodySmall" color="secondary">
          {description}
        </AppText>
      ) : null}
    </View>
  );
}

function Stats({ stats = {} }: { stats?: Record<string, number> }) {
  const { t } = useTranslation();
  const { background } = useTheme().colors.ui;
  const named = Object.entries(stats);
  return named.length ? (
    <View style={styles.stats}>
      {named.map(([stat, value]) => (
        <View key={stat} style={[styles.stat, { backgroundColor: background.default }]}>
          <AppText preset="caption" color="secondary">
            {translateKnown(`character.rpg.defaultStatNames.${stat}`, t) ?? stat}
          </AppText>
          <AppText preset="bodySmallBold">{formatNumber(value ?? 0)}</AppText>
        </View>
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  part: { gap: SPACING.sm },
  texts: { gap: SPACING.xxs },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flexGrow: 1, flexShrink: 1 },
  stats: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  stat: {
    flexGrow: 1,
    flexBasis: '28%',
    alignItems: 'center',
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
});
