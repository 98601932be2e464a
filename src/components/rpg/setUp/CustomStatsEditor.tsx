import { useState } from 'react';
import { View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { TextField } from '@/components/shared/TextField';
import { useTranslation, type TextKey } from '@/i18n';
import { showError } from '@/platform/toast';
import { isValidCustomStatName } from '@/rules/rpg/customStats';
import { readNumber } from '@/rules/rpg/setUp';
import { translateKnown } from '@/services/voices/names';
import { useTheme } from '@/theme';

import { AddButton } from './AddButton';
import { NumberField } from './NumberField';
import { lineStyles, RemoveButton } from './SetUpPart';

/** As many as somebody may be given by hand. */
const MAX_CUSTOM_STATS = 5;

type Stats = Record<string, number>;

const NOTHING = { name: '', value: '' };

interface CustomStatsEditorProps {
  stats: Stats | undefined;
  onChange: (stats: Stats) => void;
  disabled: boolean;
}

/** The numbers that somebody has beside those of everybody. */
export function CustomStatsEditor({ stats = {}, onChange, disabled }: CustomStatsEditorProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const [added, setAdded] = useState(NOTHING);
  const isFull = Object.keys(stats).length >= MAX_CUSTOM_STATS;
  const cannotAdd = disabled || isFull || !added.name.trim() || !added.value.trim();

  function add(): void {
    const value = readNumber(added.value.trim(), { isWhole: false });
    if (value === undefined) {
      return showError(t('common.error.title'), t('character.rpgSettings.playerStats.invalidStatValue'));
    }
    const name = added.name.toLowerCase().trim();
    const fault: TextKey | false = !isValidCustomStatName(name)
      ? 'character.rpgSettings.playerStats.invalidStatName'
      : Object.hasOwn(stats, name) && 'character.rpgSettings.playerStats.duplicateStatName';
    if (fault) return showError(t(fault));
    onChange({ ...stats, [name]: value });
    setAdded(NOTHING);
  }

  return (
    <>
      <AppText preset="bodySmallBold">{t('character.rpgSettings.playerStats.customStats')}</AppText>
      {Object.entries(stats).map(([stat, value]) => {
        const shown = translateKnown(`character.rpg.defaultStatNames.${stat}`, t) ?? stat;
        return (
          <View key={stat} style={[lineStyles.line, { alignItems: 'center' }]}>
            <AppText style={lineStyles.rest}>{shown}</AppText>
            <View style={lineStyles.number}>
              <NumberField
                label={shown}
                value={value}
                isWhole={false}
                disabled={disabled}
                onChange={(next) => onChange({ ...stats, [stat]: next })}
              />
            </View>
            <RemoveButton
              name={shown}
              disabled={disabled}
              onPress={() =>
                onChange(Object.fromEntries(Object.entries(stats).filter(([other]) => other !== stat)))
              }
            />
          </View>
        );
      })}
      <View style={lineStyles.line}>
        <View style={lineStyles.rest}>
          <TextField
            label={t('character.rpgSettings.playerStats.statName')}
            value={added.name}
            editable={!disabled}
            onChangeText={(name) => setAdded({ ...added, name })}
          />
        </View>
        <View style={lineStyles.number}>
          <TextField
            label={t('character.rpgSettings.playerStats.statValue')}
            value={added.value}
            keyboardType="decimal-pad"
            editable={!disabled}
            onChangeText={(value) => setAdded({ ...added, value })}
          />
        </View>
      </View>
      <AddButton title={t('character.rpgSettings.playerStats.addStat')} disabled={cannotAdd} onPress={add} />
      {isFull ? (
        <AppText preset="bodySmall" style={{ fontStyle: 'italic', color: palette.error.text }}>
          {t('character.rpgSettings.playerStats.maxCustomStatsReached')}
        </AppText>
      ) : null}
    </>
  );
}
