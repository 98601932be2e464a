import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { OpeningDialogueSection } from '@/components/character-form/OpeningDialogueSection';
import { PublishSettingsSection } from '@/components/character-form/PublishSettingsSection';
import { QuickStepProfile } from '@/components/character-form/QuickStepProfile';
import { QuickStepVoice } from '@/components/character-form/QuickStepVoice';
import { Step1ConversationMode } from '@/components/character-form/Step1ConversationMode';
import { TagsSection } from '@/components/character-form/TagsSection';
import { VisionField, VisionHint } from '@/components/character-form/VisionField';
import { useRPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useDraft, useDraftValue } from '@/hooks/shared/useDraft';
import { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { queryClient } from '@/state/queryClient';
import { SPACING } from '@/theme';

import { signIn } from './signIn';

interface FormGalleryProps {
  part: string;
  romance: boolean;
}

/** The sections of a character's forms, over one draft. */
export function FormGallery(props: FormGalleryProps) {
  useEffect(() => void signIn(), []);
  return (
    <QueryClientProvider client={queryClient}>
      <Form {...props} />
    </QueryClientProvider>
  );
}

const NEW: SessionSettings & { appearance: string; personalityType?: string; tone?: string } = {
  voiceEngine: 'elevenlabs',
  appearance: '',
};

function Form({ part, romance }: FormGalleryProps) {
  const draft = useDraft(NEW);
  const settings = useDraftValue(draft, () => draft.read());
  const { speakers } = useCharacterSpeakers(draft);
  const goalGeneration = useRPGGoalGeneration({
    name: ['gallery'],
    onGoals: (goals) =>
      draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, goals } })),
  });
  const parts: Record<string, () => ReactNode> = {
    mode: () => (
      <Step1ConversationMode
        settings={settings}
        onChange={draft.write}
        onSetUp={(changes) =>
          draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, ...changes } }))
        }
        goalGeneration={goalGeneration}
        romance={romance}
      />
    ),
    profile: () => (
      <QuickStepProfile
        gender={settings.gender}
        onGenderChange={(gender) => draft.write({ gender })}
        direction={settings}
        onChange={draft.write}
      />
    ),
    vision: () => (
      <>
        <VisionHint />
        <VisionField
          field="appearance"
          value={settings.appearance}
          onChangeText={(appearance) => draft.write({ appearance })}
        />
      </>
    ),
    voice: () => <QuickStepVoice settings={settings} onChange={draft.write} speakers={speakers} />,
    strip: () => (
      <QuickStepVoice variant="nuvel" settings={settings} onChange={draft.write} speakers={speakers} />
    ),
    rest: () => (
      <>
        <OpeningDialogueSection
          openingDialogue={settings.openingDialogue}
          conversationMode={settings.conversationMode}
          gender={settings.gender}
          onDialogueChange={(openingDialogue) => draft.write({ openingDialogue })}
        />
        <TagsSection
          selectedTags={settings.tags}
          onChange={(tags) => draft.write({ tags })}
          romance={romance}
        />
        <PublishSettingsSection
          isPublic={settings.isPublic}
          onPublicChange={(isPublic) => draft.write({ isPublic })}
        />
      </>
    ),
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: SPACING.md, gap: SPACING.md }}
    >
      {parts[part]?.()}
    </ScrollView>
  );
}
