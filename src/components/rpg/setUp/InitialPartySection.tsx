import { View } from 'react-native';

import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { RPGInitialState, RPGPartyMember } from '@/rules/rpg/gameState';
import { ensureArray } from '@/rules/rpg/savedGame';
import { newEntryId } from '@/rules/rpg/setUp';

import { AddButton } from './AddButton';
import { CustomStatsEditor } from './CustomStatsEditor';
import { NumberField } from './NumberField';
import { lineStyles, RemoveButton, SetUpEntry, SetUpPart } from './SetUpPart';

interface InitialPartySectionProps {
  party: RPGInitialState['party'];
  onChange: (changes: RPGInitialState) => void;
  disabled: boolean;
}

/** Who travels with the player from the start. */
export function InitialPartySection({ party: kept, onChange, disabled }: InitialPartySectionProps) {
  const { t } = useTranslation();
  const party = ensureArray<RPGPartyMember>(kept);
  const change = (changed: RPGPartyMember) =>
    onChange({ party: party.map((member) => (member.id === changed.id ? changed : member)) });
  return (
    <SetUpPart title={t('character.rpgSettings.initialParty.title')}>
      {party.map((member) => (
        <SetUpEntry key={member.id}>
          <View style={lineStyles.line}>
            <View style={lineStyles.rest}>
              <TextField
                label={t('character.rpgSettings.initialParty.memberName')}
                value={member.name}
                editable={!disabled}
                onChangeText={(name) => change({ ...member, name })}
              />
            </View>
            <RemoveButton
              name={member.name}
              disabled={disabled}
              onPress={() => onChange({ party: party.filter(({ id }) => id !== member.id) })}
            />
          </View>
          <View style={lineStyles.line}>
            {(['hp', 'maxHp'] as const).map((name) => (
              <View key={name} style={lineStyles.rest}>
                <NumberField
                  label={t(`character.rpgSettings.initialParty.${name}`)}
                  placeholder="100"
                  value={member[name]}
                  disabled={disabled}
                  onChange={(value) => change({ ...member, [name]: value })}
                />
              </View>
            ))}
          </View>
          <CustomStatsEditor
            stats={member.customStats}
            disabled={disabled}
            onChange={(customStats) => change({ ...member, customStats })}
          />
        </SetUpEntry>
      ))}
      <AddButton
        title={t('character.rpgSettings.initialParty.addMember')}
        disabled={disabled}
        onPress={() =>
          onChange({
            party: [...party, { id: newEntryId('member'), name: '', hp: 100, maxHp: 100, customStats: {} }],
          })
        }
      />
    </SetUpPart>
  );
}
