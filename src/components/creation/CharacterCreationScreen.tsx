import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingOverlay } from '@/components/shared/LoadingOverlay';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { isVoiceEngine } from '@/constants/voiceEngines';
import { useCharacterMaking } from '@/hooks/creation/useCharacterMaking';
import { useNewCharacter } from '@/hooks/creation/useNewCharacter';
import { useDraftValue } from '@/hooks/shared/useDraft';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import { chooseEngine } from '@/rules/voices/voiceChoice';
import type { Draft } from '@/services/shared/draft';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import type { CreationProps } from './CreationProps';
import { DetailEditForm } from './DetailEditForm';
import { QuickCreateWizard } from './QuickCreateWizard';
import { QuickGeneratingScreen } from './QuickGeneratingScreen';
import { QuickResultPreview } from './QuickResultPreview';

/** Where somebody new is made. What was said of them stays until they exist. */
export function CharacterCreationScreen() {
  const { draft, id } = useNewCharacter();
  useLocalTabFlow(!!id);
  return id ? <Creation key={id} draft={draft} id={id} /> : <ScreenLoadingView />;
}

const VIEWS = {
  questions: QuickCreateWizard,
  generating: Generating,
  result: QuickResultPreview,
  details: DetailEditForm,
};

function Creation({ draft, id }: { draft: Draft<NewCharacter>; id: string }) {
  useChosenEngine(draft);
  const view = useDraftValue(draft, () => draft.read().view);
  const making = useCharacterMaking(draft, id);
  const voices = useCharacterSpeakers(draft);
  const romance = useAppSelector((state) => isAdultUser(selectPolicyUser(state)));
  const Shown = VIEWS[useBirth(view)];
  return (
    <View style={styles.fill}>
      <Shown draft={draft} making={making} voices={voices} romance={romance} />
      {making.isCreating ? <LoadingOverlay /> : null}
    </View>
  );
}

const BIRTH_MS = 1800;

/** However fast somebody is written, their birth is seen. */
function useBirth(view: keyof typeof VIEWS): keyof typeof VIEWS {
  const [isHeld, setHeld] = useState(view === 'generating');
  const [before, setBefore] = useState(view);
  if (view !== before) {
    setBefore(view);
    if (view === 'generating') setHeld(true);
  }
  useEffect(() => {
    if (!isHeld) return;
    const timer = setTimeout(setHeld, BIRTH_MS, false);
    return () => clearTimeout(timer);
  }, [isHeld]);
  return isHeld && view === 'result' ? 'generating' : view;
}

function Generating({ draft }: CreationProps) {
  const avatar = useDraftValue(draft, () => draft.read().avatarImage);
  return <QuickGeneratingScreen avatarUrl={avatar} />;
}

/** Whoever comes with an engine has just chosen it; the choice counts once. */
function useChosenEngine(draft: Draft<NewCharacter>): void {
  const router = useRouter();
  const { voiceEngine } = useLocalSearchParams();
  const choose = useEffectEvent(() => {
    if (isVoiceEngine(voiceEngine) && draft.read().conversationMode !== 'japanese-learning') {
      draft.write((now) => chooseEngine(voiceEngine, now));
    }
    router.setParams({ voiceEngine: undefined });
  });
  useEffect(() => {
    if (voiceEngine !== undefined) choose();
  }, [voiceEngine]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
