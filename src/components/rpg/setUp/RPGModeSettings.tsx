import { Briefcase, Compass, Heart, MagnifyingGlass, Shield, Target, type Icon } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { TextField } from '@/components/shared/TextField';
import type { RPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useTranslation } from '@/i18n';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import type { RpgGenre } from '@/rules/rpg/genres';
import { getOfferedGenres, MAX_STORY_LENGTH, pickGenre } from '@/rules/rpg/setUp';
import { translateKnown } from '@/services/voices/names';
import { SPACING } from '@/theme';

import { InitialItemsSection } from './InitialItemsSection';
import { InitialLocationSection } from './InitialLocationSection';
import { InitialPartySection } from './InitialPartySection';
import { PlayerStatsSection } from './PlayerStatsSection';
import { RPGGoalSection } from './RPGGoalSection';
import { SetUpPart } from './SetUpPart';

const ICONS: Partial<Record<RpgGenre, Icon>> = {
  combat: Target,
  romance: Heart,
  exploration: Compass,
  survival: Shield,
  business: Briefcase,
  mystery: MagnifyingGlass,
};

interface RPGModeSettingsProps {
  /** The `rpgInitialState` of the settings that are being edited. */
  setUp: RPGInitialState | undefined;
  /** Called at each key press with the fields that change; they are laid over the set-up as it is by then. */
  onChange: (changes: RPGInitialState) => void;
  goalGeneration: RPGGoalGeneration;
  /** Whether character and user may be more than friends. */
  romance: boolean;
  disabled?: boolean;
}

/** How an adventure begins. It keeps nothing by itself. */
export function RPGModeSettings({
  setUp,
  onChange,
  goalGeneration,
  romance,
  disabled = false,
}: RPGModeSettingsProps) {
  const { t } = useTranslation();
  const {
    rpgGenre,
    rpgCustomDirection: story = '',
    player,
    goals,
    items,
    party,
    location,
  } = useShown(setUp, romance);
  const description = rpgGenre && translateKnown(`character.rpg.genreDescriptions.${rpgGenre}`, t);
  return (
    <View style={styles.parts}>
      <SetUpPart title={t('character.rpg.genre')}>
        <Choices
          isOptional
          label={t('character.rpg.genre')}
          choices={getOfferedGenres(romance).map((genre) => ({
            value: genre,
            label: t(`character.rpg.genres.${genre}`),
            icon: ICONS[genre],
          }))}
          value={rpgGenre as RpgGenre | undefined}
          disabled={disabled}
          onChange={(genre) => onChange(pickGenre(player, genre))}
        />
        {description ? (
          <AppText preset="bodySmall" color="secondary" style={styles.description}>
            {description}
          </AppText>
        ) : null}
      </SetUpPart>
      <SetUpPart
        required
        title={t('character.rpg.storySetting.label')}
        description={t('character.rpg.storySetting.description')}
      >
        <TextField
          multiline
          label={t('character.rpg.storySetting.placeholder')}
          accessibilityLabel={t('character.rpg.storySetting.label')}
          maxLength={MAX_STORY_LENGTH}
          error={story.trim() ? undefined : t('character.rpg.storySetting.required')}
          value={story}
          editable={!disabled}
          style={styles.story}
          onChangeText={(text) => onChange({ rpgCustomDirection: text })}
        />
      </SetUpPart>
      <RPGGoalSection
        goals={goals}
        onChange={onChange}
        isGenerating={goalGeneration.isGenerating}
        onGenerate={() => {
          if (story.trim()) goalGeneration.generate({ genre: rpgGenre, story });
        }}
        storySetting={story}
        disabled={disabled}
      />
      <SetUpPart
        title={t('character.rpgSettings.title')}
        description={t('character.rpgSettings.description')}
      />
      <PlayerStatsSection player={player} onChange={onChange} disabled={disabled} />
      <InitialItemsSection items={items} onChange={onChange} disabled={disabled} />
      <InitialPartySection party={party} onChange={onChange} disabled={disabled} />
      <InitialLocationSection location={location} onChange={onChange} disabled={disabled} />
    </View>
  );
}

/** Friends aren't shown the love story that was there before them. What they write themselves isn't taken from under their hands. */
function useShown(setUp: RPGInitialState = {}, romance: boolean): RPGInitialState {
  const [before] = useState(() => ({ given: setUp, friendly: withoutRomance(setUp) }));
  if (romance) return setUp;
  const { given, friendly } = before;
  const names = Object.keys(setUp) as (keyof RPGInitialState)[];
  return Object.fromEntries(
    names.map((name) => [name, setUp[name] === given[name] ? friendly[name] : setUp[name]]),
  );
}

const styles = StyleSheet.create({
  parts: { gap: SPACING.lg },
  description: { fontStyle: 'italic' },
  // Its example is seen whole on small screens.
  story: { minHeight: 184 },
});
