import type { AccountScope } from '@/services/account/accountScope';
import { readAdminStatus } from '@/services/account/adminStatus';

export class GetAdminStatusUseCase {
  execute(account: AccountScope): Promise<boolean> {
    return readAdminStatus(account);
  }
}

let getStatus: GetAdminStatusUseCase | undefined;
export const getGetAdminStatusUseCase = () => (getStatus ??= new GetAdminStatusUseCase());
