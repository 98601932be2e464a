import type { CharacterAnswers } from '@/rules/characters/functions';
import { composeAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import type { AccountScope } from '@/services/account/accountScope';
import { expandPrompt } from '@/services/pictures/expandPrompt';

export class ComposeImagePromptUseCase {
  /** The prompt for an avatar, as its field shows it; empty when the answers say nothing of one. */
  execute(account: AccountScope, answers: CharacterAnswers): Promise<string> {
    return expandPrompt(account, composeAvatarPrompt(answers));
  }
}

let useCase: ComposeImagePromptUseCase | undefined;
export const getComposeImagePromptUseCase = () => (useCase ??= new ComposeImagePromptUseCase());
