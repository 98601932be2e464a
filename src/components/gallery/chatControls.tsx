import { Gift, Image as PictureIcon, Info, MusicNotes, SpeakerHigh } from 'phosphor-react-native';
import { useState } from 'react';

import { portraits } from '@/assets/characters';
import { ChatBgmBottomSheet } from '@/components/chat/ChatBgmBottomSheet';
import { ChatControl } from '@/components/chat/ChatControl';
import { ChatInput } from '@/components/chat/ChatInput';
import { ExpressionModeBottomSheet } from '@/components/chat/ExpressionModeBottomSheet';
import { ChatTitle, HeaderButton, ImmersiveChatHeader } from '@/components/chat/ImmersiveChatHeader';
import { RoundButton } from '@/components/chat/RoundButton';
import { SceneMediaActionBottomSheet } from '@/components/chat/SceneMediaActionBottomSheet';
import { SpeechRealtimeIndicator } from '@/components/chat/SpeechRealtimeIndicator';
import { VoiceOffSuggestionBottomSheet } from '@/components/chat/VoiceOffSuggestionBottomSheet';
import { useChatBgm } from '@/hooks/chat/useChatBgm';
import { useExpressionMode } from '@/hooks/chat/useExpressionMode';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { showInfo } from '@/platform/toast';
import { createDraft } from '@/services/chat/draft';
import { IconSizes, useTheme } from '@/theme';

const PICTURES = ['en-1', 'en-2', 'en-3'].map((name, index) => ({
  id: name,
  imageUrl: shippedPictureAddress(portraits[name]!),
  prompt: '',
  createdAt: index,
  isPersistent: index > 0,
}));

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

interface MadeUpChat {
  isLoading: boolean;
  onSend: (text: string, picture: string | null) => void;
}

/** What surrounds the messages of a made-up chat. "refuse" is put back into the composer once one writes on. */
export function useChatControls({ isLoading, onSend }: MadeUpChat) {
  const { text } = useTheme().colors.ui;
  const [draft] = useState(() => createDraft({ userId: 'gallery' }, 'gallery'));
  const [sheet, setSheet] = useState<'expression' | 'media' | 'music' | 'voice' | null>(null);
  const [hasVoice, setVoice] = useState(true);
  const [isRecognizing, setRecognizing] = useState(false);
  const [background, setBackground] = useState<string | null>(null);
  const [ownPictures, setOwnPictures] = useState<string[]>([]);
  const { state, durationMinutes, changeLevel, deactivateMode } = useExpressionMode({
    romance: true,
    mature: true,
  });
  const music = useChatBgm({
    scene: { conversationMode: 'real-conversation', isExpressionActive: state.isActive },
    isScreenFocused: true,
    isVoicePlaying: isLoading,
    isListening: isRecognizing,
  });
  const close = () => setSheet(null);

  function stopListening() {
    if (!isRecognizing) return;
    setRecognizing(false);
    draft.add('This was said.');
  }

  return {
    background,
    header: (
      <ImmersiveChatHeader
        title={
          <ChatTitle
            hasChoice
            name="Maximiliane"
            details={['Friend', 'Casual']}
            onPress={() => showInfo('Title')}
          />
        }
        onBack={() => showInfo('Back')}
      >
        {[
          { name: 'Voice', Icon: SpeakerHigh, open: () => (hasVoice ? setSheet('voice') : setVoice(true)) },
          { name: 'Music', Icon: MusicNotes, open: () => setSheet('music') },
          { name: 'Media', Icon: PictureIcon, open: () => setSheet('media') },
          { name: 'Character', Icon: Info, open: () => showInfo('Character') },
        ].map(({ name, Icon, open }) => (
          <HeaderButton key={name} accessibilityLabel={name} onPress={open}>
            <Icon size={IconSizes.sm} color={text.secondary} />
          </HeaderButton>
        ))}
      </ImmersiveChatHeader>
    ),
    speechLine: <SpeechRealtimeIndicator realtimeText={isRecognizing ? '🎤 …' : ''} remainingTime={12} />,
    composer: (
      <ChatInput
        enableImageSelection
        draft={draft}
        isLoading={isLoading}
        onSendMessage={async ({ text, picture }, listed) => {
          if (picture) await wait(1000);
          listed();
          if (text === 'refuse') {
            while (!draft.snapshot().text) await wait(100);
            return false;
          }
          onSend(text, picture);
          return true;
        }}
        dictation={{
          isRecognizing,
          remainingTime: isRecognizing ? 12 : 0,
          start: () => setRecognizing(true),
          stop: stopListening,
          cancel: () => setRecognizing(false),
        }}
      >
        <RoundButton accessibilityLabel="Gift" onPress={() => showInfo('Gift')}>
          <Gift size={IconSizes.lg} color={text.secondary} />
        </RoundButton>
      </ChatInput>
    ),
    floatingControl: (
      <ChatControl
        expressionModeState={state}
        isLoading={isLoading}
        onActivateExpressionMode={() => setSheet('expression')}
      />
    ),
    sheets: (
      <>
        <ExpressionModeBottomSheet
          isVisible={sheet === 'expression'}
          onClose={close}
          state={state}
          durationMinutes={durationMinutes}
          onChangeLevel={changeLevel}
          onDeactivateMode={deactivateMode}
        />
        <ChatBgmBottomSheet
          {...music}
          isVisible={sheet === 'music'}
          onClose={close}
          onToggleEnabled={music.setEnabled}
          onSelectVolume={music.setVolumeLevel}
          onSelect={music.setSelection}
        />
        <VoiceOffSuggestionBottomSheet
          isVisible={sheet === 'voice'}
          onClose={close}
          kind="low"
          points={42}
          voiceOnCost={14}
          voiceOffCost={6}
          onTurnOffVoice={() => {
            setVoice(false);
            close();
          }}
          onEarnPoints={close}
        />
        <SceneMediaActionBottomSheet
          isVisible={sheet === 'media'}
          onClose={close}
          images={PICTURES}
          currentImageUrl={background}
          onSelectImage={setBackground}
          onResetBackground={() => setBackground(null)}
          isSceneAvatarApplied={({ id }) => ownPictures.includes(id)}
          onToggleSceneAvatar={({ id }) =>
            setOwnPictures((all) => (all.includes(id) ? all.filter((one) => one !== id) : [...all, id]))
          }
        />
      </>
    ),
  };
}
