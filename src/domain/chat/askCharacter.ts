import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { holdPayment } from '@/domain/points/advancePayment';
import { getContentVerdict } from '@/domain/safety/contentVerdict';
import { completeSettings } from '@/rules/characters/avatars';
import { isExpressionModeExpired } from '@/rules/chat/expressionMode';
import type { ChatSendCompleteRequest } from '@/rules/chat/functions';
import { formatChatHistory } from '@/rules/chat/history';
import { resolveChatModel } from '@/rules/chat/models';
import { parseMessageWithPsychologicalDescriptions, toMessageSegments } from '@/rules/chat/replySegments';
import { normalizeStyleId } from '@/rules/chat/sessionSettings';
import { buildVoiceReference } from '@/rules/chat/voiceReference';
import { getTrialRemainingCount } from '@/rules/chat/trial';
import { cleanVoiceText } from '@/rules/chat/voiceText';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import type { AccountScope } from '@/services/account/accountScope';
import { trackVoiceGenerated, trackVoiceGenerationFailed } from '@/services/analytics/voiceEvents';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { sendComplete } from '@/services/chat/chatFunctions';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';
import { selectSafeFilterEnabled } from '@/state/slices/safeFilterSlice';
import { store } from '@/state/store';

import { VOICE_LIMIT, type ChatReply, type ChatTurn } from './chatTurn';
import { generateSystemInstruction } from './systemInstruction';

const DEFAULT_STYLE = 1;

/** Everything as it is now: a message that is sent again later is answered by what holds then. */
export async function buildRequest(account: AccountScope, turn: ChatTurn): Promise<ChatSendCompleteRequest> {
  const { character, message } = turn;
  const { sessionId } = character;
  const settings = getMergedSettings(character);
  const { speakerId, conversationMode, voiceEngine } = settings;
  if (!speakerId) throw new Error('speakerId is required for AI response generation');
  const speakerStyleId = normalizeStyleId(turn.speakerStyleId ?? settings.speakerStyleId) ?? DEFAULT_STYLE;

  const state = store.getState();
  const { aiModel, aiResponseLanguage, userProfile } = state.chatSettings.settings;
  const intimacyLevel = state.relationship.relationships[sessionId]?.level ?? 0;
  const attachedImageUrl = message.metadata?.attachedImageUrl;
  // Nobody has seen whom a picture shows.
  const verdict = attachedImageUrl ? { romance: false, mature: false } : getContentVerdict(settings);
  const { current } = state.expressionMode;
  const expressionMode =
    verdict.mature && current.isActive && !isExpressionModeExpired(current) ? current : undefined;
  const model = resolveChatModel(aiModel, verdict);

  const { isSpeakerDefault } = character.settings;
  const isOwnChat = isSpeakersOwnChat({ isSpeakerDefault, settings: character.settings });
  const [speaker, customCharacter] = await Promise.all([
    getSpeakerById(speakerId),
    isOwnChat ? customCharacterRepository.read(account, speakerId) : null,
  ]);
  const systemInstruction = await generateSystemInstruction({
    settings: completeSettings({
      baseSpeaker: speaker,
      customCharacter,
      sessionSettings: character.settings,
    }),
    intimacyLevel,
    verdict,
    userProfile,
    expressionEnhancement: expressionMode,
    aiModel: model,
    isParting: turn.isTrial && !getTrialRemainingCount([...turn.history, message]),
    aiResponseLanguage,
    currentTime: new Date(),
  });
  return {
    prompt: message.content.trim(),
    systemInstruction,
    history: formatChatHistory(turn.history),
    aiModel: model,
    chatType: settings.characterId ? 'character' : 'general',
    enableVoice: false,
    safeFilterEnabled: selectSafeFilterEnabled(state),
    speakerId,
    speakerStyleId,
    voiceReference: buildVoiceReference(voiceEngine, speakerId, speakerStyleId),
    ...(settings.characterId && { characterId: settings.characterId }),
    intimacyLevel,
    expressionEnhancementActive: expressionMode !== undefined,
    ...(expressionMode && { expressionLevel: expressionMode.level }),
    ...(model === 'qwen' && {
      qwenModel: aiResponseLanguage === 'ja' ? 'qwen-plus-character-ja' : 'qwen-flash-character',
    }),
    aiResponseLanguage,
    ...(attachedImageUrl && { attachedImageUrl }),
    isTrial: turn.isTrial,
    enableVoiceSynthesis: turn.enableVoiceSynthesis,
    enableMultiMessage: conversationMode === 'real-conversation',
    sessionId,
    userMessageId: message.id,
  };
}

/** A turn of an ordinary chat. The back end charges it together with its answer. */
export async function askCharacter(account: AccountScope, turn: ChatTurn): Promise<ChatReply> {
  const request = await buildRequest(account, turn);
  const { speakerId, speakerStyleId = DEFAULT_STYLE } = request;
  const reply = await sendComplete(account, request);
  const { pointsSpent, voicePaymentId: paymentId } = reply;
  const parts = reply.messages?.length ? reply.messages : [reply];

  const messages = parts.map(
    ({ text, audioStorageUrl, audioContent }, index): ChatReply['messages'][number] => {
      const audio = audioStorageUrl || audioContent;
      return {
        role: 'assistant',
        content: text,
        status: 'completed',
        messageSegments: toMessageSegments(text),
        metadata: {
          speakerId,
          speakerStyleId,
          pointsUsed: index ? 0 : pointsSpent,
          ...(audio && { audioStorageUrl: audio }),
        },
      };
    },
  );
  const hasVoice = (index: number) => !!messages[index]!.metadata!.audioStorageUrl;
  const isPaidForApp = paymentId && !messages.some((_, index) => hasVoice(index));
  const voices = isPaidForApp ? { amount: pointsSpent - CHAT_MESSAGE_COST, paymentId } : undefined;
  if (voices) await holdPayment(account, voices, VOICE_LIMIT);
  if (!turn.enableVoiceSynthesis) return { messages, spoken: [], voices };

  const voiced = parts.map(({ text }, index) => ({
    index,
    text: cleanVoiceText(parseMessageWithPsychologicalDescriptions(text).voiceText),
    speakerId,
    speakerStyleId,
  }));
  const event = {
    speakerId,
    speakerStyleId,
    conversationMode: getMergedSettings(turn.character).conversationMode,
    isTrial: turn.isTrial,
  };
  for (const { index } of voiced.filter(({ text }) => text)) {
    if (hasVoice(index)) trackVoiceGenerated(account, 'server', event);
    else trackVoiceGenerationFailed('server', event);
  }
  const spoken = voiced.filter(({ text, index }) => text && !hasVoice(index));
  // The reply to somebody in danger is free, and its voice is paid for afterwards.
  const isUnpaid = !turn.isTrial && !pointsSpent;
  const { voiceEngine } = getMergedSettings(turn.character);
  return {
    messages,
    spoken,
    voices: isUnpaid && spoken.length ? { amount: getVoiceEngineCost(voiceEngine) } : voices,
  };
}
