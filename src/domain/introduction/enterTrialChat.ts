import { getStartTrialChatUseCase, type StartTrialChatResult } from '@/domain/chat/trialChat';
import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { deviceStorage } from '@/platform/deviceStorage';
import { beginAt } from '@/platform/firstAddress';
import { posthog } from '@/platform/productAnalytics';
import { showInfo } from '@/platform/toast';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { FirstLaunchService } from '@/services/shell/firstLaunch';

function report({ sessionId, audience, character }: StartTrialChatResult): void {
  posthog.capture('trial_chat_started', {
    sessionId,
    trial_audience: audience,
    ...(character && {
      trial_character_session_id: character.sessionId,
      trial_character_name: character.name,
      trial_selection_method: character.selectionMethod,
      trial_chosen_by: character.chosenBy,
      trial_matched_keywords: character.matchedKeywords,
    }),
  });
}

/** For whoever tests the choice. */
async function tellTester({ character }: StartTrialChatResult): Promise<void> {
  if ((await deviceStorage.getItem('debug_mode_enabled').catch(() => null)) !== 'true') return;
  const words = character?.matchedKeywords.length ? ` / 一致: ${character.matchedKeywords.join('・')}` : '';
  const choice = character?.chosenBy === 'user' ? 'ユーザー選択' : '自動';
  showInfo(
    'トライアルチャット',
    character ? `選定: ${character.name} (${choice}${words})` : '既存のトライアルセッションを再利用しました',
  );
}

/** Has the app begin with the first chat; with Home, as for somebody who knows it, when there can be none. */
export async function enterTrialChat(account: AccountScope, sourceSessionId?: string): Promise<void> {
  try {
    const trial = await getStartTrialChatUseCase().execute(account, { sourceSessionId });
    report(trial);
    await tellTester(trial);
    const address = `/chat/${trial.sessionId}?isTrial=1`;
    await FirstLaunchService.getInstance().markTrialBegun(address);
    beginAt(address);
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.error('Failed to start trial chat, falling back to home:', error);
    await completeOnboarding();
    beginAt('/');
  }
}
