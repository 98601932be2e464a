import type { StyleProp, TextStyle } from 'react-native';

import { useCanSpeak } from '@/hooks/voices/useAudible';
import { useTranslation } from '@/i18n';

import { AppText } from './AppText';

/** Where voices are spoken of, and this device has none for the app's language. */
export function NoVoiceNote({ style }: { style?: StyleProp<TextStyle> }) {
  const { t, i18n } = useTranslation();
  return useCanSpeak(i18n.language) === false ? (
    <AppText preset="bodySmall" color="secondary" style={style}>
      {t('chat.voiceToggle.noVoice')}
    </AppText>
  ) : null;
}
