import { ArrowsClockwise } from 'phosphor-react-native';
import { View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { RPGInitialState, RPGItem } from '@/rules/rpg/gameState';
import { ensureArray } from '@/rules/rpg/savedGame';
import { newEntryId } from '@/rules/rpg/setUp';
import { IconSizes, useTheme } from '@/theme';

import { AddButton } from './AddButton';
import { NumberField } from './NumberField';
import { lineStyles, RemoveButton, SetUpEntry, SetUpPart } from './SetUpPart';

const TYPES = ['consumable', 'equipment', 'key'] as const;

interface InitialItemsSectionProps {
  items: RPGInitialState['items'];
  onChange: (changes: RPGInitialState) => void;
  disabled: boolean;
}

/** The things that the player begins with. */
export function InitialItemsSection({ items: kept, onChange, disabled }: InitialItemsSectionProps) {
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const items = ensureArray<RPGItem>(kept);
  const change = (changed: RPGItem) =>
    onChange({ items: items.map((item) => (item.id === changed.id ? changed : item)) });
  return (
    <SetUpPart title={t('character.rpgSettings.initialItems.title')}>
      {items.map((item) => {
        const { id, name, quantity, type } = item;
        const place = TYPES.indexOf(type);
        return (
          <SetUpEntry key={id}>
            <View style={lineStyles.line}>
              <View style={lineStyles.rest}>
                <TextField
                  label={t('character.rpgSettings.initialItems.itemName')}
                  value={name}
                  editable={!disabled}
                  onChangeText={(text) => change({ ...item, name: text })}
                />
              </View>
              <RemoveButton
                name={name}
                disabled={disabled}
                onPress={() => onChange({ items: items.filter((other) => other.id !== id) })}
              />
            </View>
            <View style={lineStyles.line}>
              <View style={lineStyles.number}>
                <NumberField
                  label={t('character.rpgSettings.initialItems.quantity')}
                  value={quantity}
                  least={1}
                  disabled={disabled}
                  onChange={(next) => change({ ...item, quantity: next })}
                />
              </View>
              <IconTextButton
                title={t(`character.rpgSettings.initialItems.types.${TYPES[place] ?? 'consumable'}`)}
                variant="outline"
                size="compact"
                haptic="selection"
                disabled={disabled}
                rightIcon={<ArrowsClockwise size={IconSizes.xs} color={secondary} />}
                style={lineStyles.rest}
                onPress={() => change({ ...item, type: TYPES[(place + 1) % TYPES.length]! })}
              />
            </View>
          </SetUpEntry>
        );
      })}
      <AddButton
        title={t('character.rpgSettings.initialItems.addItem')}
        disabled={disabled}
        onPress={() =>
          onChange({
            items: [...items, { id: newEntryId('item'), name: '', quantity: 1, type: 'consumable' }],
          })
        }
      />
    </SetUpPart>
  );
}
