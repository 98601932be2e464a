import type { AuthorizePreparedAuthMigrationUseCase } from './authorize';
import type { ReconcileAuthMigrationUseCase } from './reconcile';

/** How signing in and preparing an account reach the transfer. */
export interface AuthMigrationPort {
  prepare: AuthorizePreparedAuthMigrationUseCase['execute'];
  reconcile: ReconcileAuthMigrationUseCase['execute'];
}
