import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import type { RPGInitialState } from '@/rules/rpg/gameState';

import { SetUpPart } from './SetUpPart';

interface InitialLocationSectionProps {
  location: RPGInitialState['location'];
  onChange: (changes: RPGInitialState) => void;
  disabled: boolean;
}

/** Where the adventure starts. */
export function InitialLocationSection({ location, onChange, disabled }: InitialLocationSectionProps) {
  const { t } = useTranslation();
  const { name = '', description = '' } = location ?? {};
  // What kind of place it was said to be may no longer hold.
  const change = (changes: { name?: string; description?: string }) =>
    onChange({ location: { name, description, ...changes } });
  return (
    <SetUpPart title={t('character.rpgSettings.initialLocation.title')}>
      <TextField
        label={t('character.rpgSettings.initialLocation.name')}
        placeholder={t('character.rpgSettings.initialLocation.namePlaceholder')}
        value={name}
        editable={!disabled}
        onChangeText={(text) => change({ name: text })}
      />
      <TextField
        multiline
        label={t('character.rpgSettings.initialLocation.description')}
        placeholder={t('character.rpgSettings.initialLocation.descriptionPlaceholder')}
        value={description}
        editable={!disabled}
        onChangeText={(text) => change({ description: text })}
      />
    </SetUpPart>
  );
}
