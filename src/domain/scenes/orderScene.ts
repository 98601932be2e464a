import { loadLanguage } from '@/i18n';
import { completeSettings } from '@/rules/characters/avatars';
import { describeCharacter } from '@/rules/characters/describeCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { CHAT_REFUSALS } from '@/rules/chat/functions';
import type { ChatMessage } from '@/rules/chat/messages';
import { InsufficientPoints } from '@/rules/points/insufficientPoints';
import { AgeRuleError, judgePicture, PICTURE_REFUSED } from '@/rules/safety/ageRule';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { NO_FILMS, PRICE_CHANGED } from '@/rules/scenes/functions';
import { judgeScene } from '@/rules/scenes/judgeScene';
import { extractLastTurns } from '@/rules/scenes/sceneMessage';
import {
  SCENE_INSTRUCTIONS_MAX_LENGTH,
  sanitizeSceneVideoMotionNote,
  type SceneVideoOptions,
} from '@/rules/scenes/video';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { ApiError } from '@/services/api';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { sceneMediaRepository } from '@/services/scenes/sceneMediaRepository';
import { writeScenePrompt } from '@/services/scenes/writeScenePrompt';
import { store } from '@/state/store';

const MOST_CONTEXT = 2000;

/** In words that the user is told. */
const REFUSALS: Record<string, string> = {
  [PRICE_CHANGED]: 'chat.sceneComposer.priceChanged',
  [NO_FILMS]: 'chat.sceneVideo.unavailable',
};

async function order<Answer>(asked: Promise<Answer>): Promise<Answer> {
  try {
    return await asked;
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
    if (error.code === CHAT_REFUSALS.ageRule) throw new AgeRuleError(error.about ?? '', PICTURE_REFUSED);
    const told = REFUSALS[error.code ?? ''];
    throw told ? new Error(told) : error;
  }
}

function requirePoints(price: number): void {
  const { points } = store.getState().points;
  if (points < price) throw new InsufficientPoints(price);
}

const readAge = async (account: AccountScope) =>
  (await whileCurrent(account, () => readStoredPolicyUser(account.userId))).profileAge;

export interface SceneImageOrder {
  messages: readonly ChatMessage[];
  /** The reply that the picture is for. */
  messageId: string;
  character: SessionCharacter;
  speaker: Speaker | null;
  verdict: ContentVerdict;
  /** What the user wishes to see. */
  instructions?: string;
  /** Where a game stands. */
  place?: string;
}

export class GenerateChatSceneImageUseCase {
  getCost = () => RemoteConfigService.getInstance().getSceneImageGenerationPointsCost();

  /** Has a moment of the talk drawn, and gives the task by which the picture can be followed. */
  async execute(account: AccountScope, wished: SceneImageOrder): Promise<string> {
    const { messages, messageId, character, speaker, verdict, place } = wished;
    const pointsCost = this.getCost();
    requirePoints(pointsCost);
    const target = messages.findIndex(({ id, role }) => id === messageId && role === 'assistant');
    if (target < 0) throw new Error('SCENE_MESSAGE_NOT_FOUND');
    const { settings, sessionId } = character;
    const known = completeSettings({
      baseSpeaker: speaker,
      customCharacter: character.customCharacter,
      sessionSettings: settings,
    });
    const { avatarImage: avatarUrl } = known;
    if (!avatarUrl) throw new Error('SCENE_REFERENCE_IMAGE_REQUIRED');
    const direction = wished.instructions?.trim().slice(0, SCENE_INSTRUCTIONS_MAX_LENGTH) ?? '';
    const told = { direction, place, lines: extractLastTurns(messages.slice(0, target + 1)) };
    // No price is asked for what would be refused.
    const { isOfFriends } = judgeScene(told, await readAge(account));
    const prompt = await writeScenePrompt(account, {
      ...told,
      basePrompt: describeCharacter(known, verdict, await loadLanguage('en')).slice(0, MOST_CONTEXT),
      gender: settings.gender,
      verdict: isOfFriends ? { romance: false, mature: false } : verdict,
    });
    assertCurrent(account);
    const { taskId } = await order(
      sceneMediaRepository.createSceneImageTask(account, {
        prompt,
        baseImageUrl: avatarUrl,
        messageId,
        sessionId,
        pointsCost,
        ...keyOf(messages[target]!),
      }),
    );
    return taskId;
  }
}

const keyOf = ({ interactionKey }: ChatMessage) => (interactionKey ? { interactionKey } : {});

let useCase: GenerateChatSceneImageUseCase | undefined;
export const getGenerateChatSceneImageUseCase = () => (useCase ??= new GenerateChatSceneImageUseCase());

export class GenerateSceneVideoUseCase {
  /** Has the picture of a reply brought to life. */
  async execute(
    account: AccountScope,
    sessionId: string,
    message: ChatMessage,
    options: SceneVideoOptions,
  ): Promise<void> {
    const { resolution, duration, motionPreset } = options;
    const pointsCost = RemoteConfigService.getInstance().getSceneVideoCost(resolution, duration);
    requirePoints(pointsCost);
    const motionNote = sanitizeSceneVideoMotionNote(options.motionNote);
    judgePicture({ motionNote }, await readAge(account));
    const { sceneImageUrl = '', sceneImagePrompt = '' } = message.metadata ?? {};
    const request = {
      sceneImageUrl,
      prompt: sceneImagePrompt,
      resolution,
      duration,
      motionPreset,
      motionNote,
    };
    await order(
      sceneMediaRepository.createSceneVideoTask(account, {
        ...request,
        messageId: message.id,
        sessionId,
        pointsCost,
        ...keyOf(message),
      }),
    );
  }
}

let videoUseCase: GenerateSceneVideoUseCase | undefined;
export const getGenerateSceneVideoUseCase = () => (videoUseCase ??= new GenerateSceneVideoUseCase());
