import { Redirect, Stack, useLocalSearchParams } from 'expo-router';
import { Check } from 'phosphor-react-native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DraftGuard } from '@/components/shared/DraftField';
import { Loaded } from '@/components/shared/Loaded';
import { LoadingOverlay } from '@/components/shared/LoadingOverlay';
import { PressableScale } from '@/components/shared/PressableScale';
import { StepScreen } from '@/components/shared/StepScreen';
import type { EditedCharacter } from '@/domain/customization/sessionSettings';
import { useSettingsEditor, useStoredSettings } from '@/hooks/customization/useSettingsEditor';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { EDIT_STEPS, isEditStepComplete } from '@/rules/characters/editSteps';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { AIGenerateBanner } from './AIGenerateBanner';
import { AIGenerateSheet } from './AIGenerateSheet';
import { Step1Mode } from './Step1Mode';
import { Step2Character } from './Step2Character';
import { Step3Appearance } from './Step3Appearance';
import { Step4Voice } from './Step4Voice';
import { Step5PublishSettings } from './Step5PublishSettings';

const STEPS = {
  mode: Step1Mode,
  character: Step2Character,
  appearance: Step3Appearance,
  voice: Step4Voice,
  publish: Step5PublishSettings,
};

/** Where the user changes one of their own characters. */
export function CharacterEditScreen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return (
    <Loaded from={useStoredSettings(id)}>
      {(character) =>
        character.isSpeaker ? (
          <Redirect href={`/character/${id}/customize`} />
        ) : (
          <Editor key={id} sessionId={id} character={character} />
        )
      }
    </Loaded>
  );
}

function Editor({ sessionId, character }: { sessionId: string; character: EditedCharacter }) {
  const { t } = useTranslation();
  const editor = useSettingsEditor(sessionId, character);
  const { draft, step, setStep, isSaving, isGenerating } = editor;
  const [isSheetOpen, setSheetOpen] = useState(false);
  const name = EDIT_STEPS[step - 1] ?? 'mode';
  const isComplete = useDraftValue(draft, () => isEditStepComplete(name, draft.read()));
  const isLast = step === EDIT_STEPS.length;
  const Step = STEPS[name];
  const titleKey = `character.wizard.step${step as 1 | 2 | 3 | 4 | 5}` as const;
  return (
    <View style={styles.fill}>
      <DraftGuard of={draft} discard={editor.discard} />
      <SaveButton onPress={editor.save} disabled={isSaving || isGenerating} />
      <StepScreen
        step={step}
        steps={EDIT_STEPS.length}
        title={t(`${titleKey}.title`)}
        description={t(`${titleKey}.description`)}
        banner={
          <AIGenerateBanner
            onPress={() => setSheetOpen(true)}
            isGenerating={isGenerating}
            isDisabled={isSaving}
          />
        }
        next={{
          title: t(`character.wizard.navigation.${isLast ? 'save' : 'next'}`),
          onPress: isLast ? editor.save : () => setStep(step + 1),
          disabled: !isComplete || (isLast && isGenerating),
          loading: isSaving,
        }}
        other={
          step > 1
            ? {
                title: t('character.wizard.navigation.back'),
                onPress: () => setStep(step - 1),
                disabled: isSaving,
              }
            : undefined
        }
      >
        <Step editor={editor} isAdult={character.isAdult} disabled={isSaving || isGenerating} />
      </StepScreen>
      <AIGenerateSheet isVisible={isSheetOpen} onClose={() => setSheetOpen(false)} editor={editor} />
      {isSaving ? <LoadingOverlay /> : null}
    </View>
  );
}

interface SaveButtonProps {
  onPress: () => void;
  disabled: boolean;
}

/** In the header, from where every step can be saved. */
function SaveButton({ onPress, disabled }: SaveButtonProps) {
  const { t } = useTranslation();
  const { press } = useSteady({ press: onPress });
  // The navigator takes new options whenever they are another object.
  const options = useMemo(
    () => ({
      headerRight: () => <HeaderCheck label={t('common.save')} onPress={press} disabled={disabled} />,
    }),
    [t, press, disabled],
  );
  return <Stack.Screen options={options} />;
}

function HeaderCheck({ label, onPress, disabled }: SaveButtonProps & { label: string }) {
  const { nuvel, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.check, { backgroundColor: nuvel.lavender }]}
    >
      <Check size={IconSizes.lg} color={disabled ? ui.text.secondary : ui.text.primary} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  check: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginEnd: SPACING.sm,
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
});
