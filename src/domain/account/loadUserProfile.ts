import type { UserProfile } from '@/rules/account/user';
import type { AccountScope } from '@/services/account/accountScope';
import { readProfile } from '@/services/account/profile';

export class LoadUserProfileUseCase {
  execute(account: AccountScope): Promise<UserProfile> {
    return readProfile(account);
  }
}

let loadProfile: LoadUserProfileUseCase | undefined;
export const getLoadUserProfileUseCase = () => (loadProfile ??= new LoadUserProfileUseCase());
