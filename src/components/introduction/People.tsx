import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { rehearsals } from '@/domain/introduction/rehearse';
import { useTrialCandidates } from '@/hooks/introduction/useTrialCharacterSelection';
import { useVoicePreview } from '@/hooks/introduction/useVoicePreview';
import { useTranslation } from '@/i18n';
import { whenIdle } from '@/platform/idle';
import { Picture } from '@/platform/picture';

/** Has the people of the later pages there, with their portraits, before these are opened. */
export function People() {
  const { language } = useTranslation().i18n;
  useEffect(() => {
    let cancel = () => {};
    const goOn = ([next, ...rest]: (() => unknown)[]) => {
      if (!next) return;
      cancel = whenIdle(() => {
        next();
        goOn(rest);
      });
    };
    goOn(rehearsals(language));
    return () => cancel();
  }, [language]);

  const { data: voices = [] } = useVoicePreview();
  const { data: candidates = [] } = useTrialCandidates();
  const portraits = new Set([
    ...voices.map(({ avatarUrl }) => avatarUrl),
    ...candidates.map(({ avatarImage }) => avatarImage),
  ]);
  return (
    <View aria-hidden style={styles.unseen}>
      {[...portraits].map((address) => (address ? <Picture key={address} address={address} /> : null))}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
});
