import type { AdminStatusRepository } from '@/services/account/adminStatus';

export class GetAdminStatusUseCase {
  constructor(private readonly repository: AdminStatusRepository) {}

  execute(uid: string): Promise<boolean> {
    return this.repository.isAdmin(uid);
  }
}
