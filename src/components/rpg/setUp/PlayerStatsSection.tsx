import { View } from 'react-native';

import { DEFAULT_RPG_GAME_STATE } from '@/constants/rpg';
import { useTranslation } from '@/i18n';
import type { RPGInitialState } from '@/rules/rpg/gameState';

import { CustomStatsEditor } from './CustomStatsEditor';
import { NumberField } from './NumberField';
import { lineStyles, SetUpPart } from './SetUpPart';

type Player = NonNullable<RPGInitialState['player']>;

/** In lines. */
const FIELDS = [['hp', 'maxHp'], ['level'], ['experience'], ['experienceToNext']] as const;

interface PlayerStatsSectionProps {
  player: Player | undefined;
  onChange: (changes: RPGInitialState) => void;
  disabled: boolean;
}

/** The numbers that the player begins with; what is left out begins as usual. */
export function PlayerStatsSection({ player = {}, onChange, disabled }: PlayerStatsSectionProps) {
  const { t } = useTranslation();
  const change = (changes: Player) => onChange({ player: { ...player, ...changes } });
  return (
    <SetUpPart title={t('character.rpgSettings.playerStats.title')}>
      {FIELDS.map((names) => (
        <View key={names[0]} style={lineStyles.line}>
          {names.map((name) => (
            <View key={name} style={lineStyles.rest}>
              <NumberField
                label={t(`character.rpgSettings.playerStats.${name}`)}
                placeholder={String(DEFAULT_RPG_GAME_STATE.player[name])}
                value={player[name]}
                disabled={disabled}
                onChange={(value) => change({ [name]: value })}
              />
            </View>
          ))}
        </View>
      ))}
      <CustomStatsEditor
        stats={player.customStats}
        disabled={disabled}
        onChange={(customStats) => change({ customStats })}
      />
    </SetUpPart>
  );
}
