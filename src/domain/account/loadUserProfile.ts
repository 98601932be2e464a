import type { UserProfile } from '@/rules/account/user';
import { assertAccountInitializationCurrent, type AccountScope } from '@/services/account/accountOwner';
import type { ProfileRepository } from '@/services/account/profile';

export class LoadUserProfileUseCase {
  constructor(private readonly profiles: ProfileRepository) {}

  async execute(userId: string, scope?: AccountScope): Promise<UserProfile> {
    assertAccountInitializationCurrent(scope, userId);
    return this.profiles.getUserProfile(userId, scope);
  }
}
