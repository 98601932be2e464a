import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { RPGModeSettings } from '@/components/rpg/setUp/RPGModeSettings';
import { DraftField } from '@/components/shared/DraftField';
import { useRPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { useDraft } from '@/hooks/shared/useDraft';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { queryClient } from '@/state/queryClient';
import { SPACING } from '@/theme';

import { signIn } from './signIn';

interface AdventureGalleryProps {
  romance: boolean;
}

/** How an adventure is set up; a visitor can really have its goals written. */
export function AdventureGallery(props: AdventureGalleryProps) {
  useEffect(() => void signIn(), []);
  return (
    <QueryClientProvider client={queryClient}>
      <SetUp {...props} />
    </QueryClientProvider>
  );
}

const NOTHING: { rpgInitialState: RPGInitialState } = { rpgInitialState: {} };

function SetUp({ romance }: AdventureGalleryProps) {
  const draft = useDraft(NOTHING);
  const change = (changes: RPGInitialState) =>
    draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, ...changes } }));
  const goalGeneration = useRPGGoalGeneration({
    name: ['gallery'],
    onGoals: (goals) => change({ goals }),
  });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: SPACING.md }}>
      <DraftField of={draft} name="rpgInitialState">
        {(setUp) => (
          <RPGModeSettings
            setUp={setUp}
            onChange={change}
            goalGeneration={goalGeneration}
            romance={romance}
          />
        )}
      </DraftField>
    </ScrollView>
  );
}
