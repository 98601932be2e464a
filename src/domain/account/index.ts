import {
  getManageNotificationPermissionUseCase,
  getUnregisterPushTokensUseCase,
} from '@/domain/notifications';
import { getInitializePointsUseCase, getRefreshPointsAfterAuthChangeUseCase } from '@/domain/points';
import { AccountInitializationOwnerRepository } from '@/services/account/accountOwner';
import { AdminStatusRepository } from '@/services/account/adminStatus';
import { ProfileRepository } from '@/services/account/profile';
import { ProviderAuthenticationRepository } from '@/services/account/providerAuthentication';
import { UserSessionResetRepository } from '@/services/account/sessionReset';
import { SignInBonusRepository } from '@/services/account/signInBonus';
import { SignInBonusJournalRepository } from '@/services/account/signInBonusJournal';
import { AuthMigrationSecureJournalRepository } from '@/services/account/transfer/journal';
import { AuthMigrationProtocolRepository, AuthMigrationQueue } from '@/services/account/transfer/protocol';
import { UserLanguageService } from '@/services/account/userLanguage';
import { UserRepository } from '@/services/account/userRepository';
import { AccountAnalyticsRepository } from '@/services/analytics/accountAnalytics';

import { InitializeAlgoliaInsightsUseCase, SetupAnalyticsPropertiesUseCase } from './accountAnalytics';
import { GetAdminStatusUseCase } from './adminStatus';
import { AuthenticateWithProviderUseCase } from './authenticateWithProvider';
import { CaptureAccountInitializationOwnerUseCase } from './captureOwner';
import { EnsureUserDocumentUseCase } from './ensureUserDocument';
import { LeaveAccountUseCase } from './leaveAccount';
import { LoadUserProfileUseCase } from './loadUserProfile';
import { PrepareAccountUseCase } from './prepareAccount';
import { ResetUserSessionUseCase } from './resetUserSession';
import { PrepareSignInBonusUseCase, RecoverSignInBonusUseCase } from './signInBonus';
import { AuthorizePreparedAuthMigrationUseCase } from './transfer/authorize';
import type { AuthMigrationPort } from './transfer/port';
import { ReconcileAuthMigrationUseCase } from './transfer/reconcile';
import { SelectAuthMigrationResumeProviderUseCase } from './transfer/resumeProvider';

/** The one owner by which the whole app tells whether an account is still the signed-in one. */
const owners = new AccountInitializationOwnerRepository();
const captureOwner = new CaptureAccountInitializationOwnerUseCase(owners);
export const getCaptureAccountInitializationOwnerUseCase = () => captureOwner;

const protocol = new AuthMigrationProtocolRepository();
const transfer = [new AuthMigrationSecureJournalRepository(), protocol, new AuthMigrationQueue()] as const;
const authorizeTransfer = new AuthorizePreparedAuthMigrationUseCase(...transfer);
const reconcileTransfer = new ReconcileAuthMigrationUseCase(...transfer);
const migration: AuthMigrationPort = {
  prepare: (...request) => authorizeTransfer.execute(...request),
  reconcile: (...request) => reconcileTransfer.execute(...request),
};
const selectResumeProvider = new SelectAuthMigrationResumeProviderUseCase(...transfer);
export const getSelectAuthMigrationResumeProviderUseCase = () => selectResumeProvider;

const bonusJournal = new SignInBonusJournalRepository();
const prepareBonus = new PrepareSignInBonusUseCase(bonusJournal);
const recoverBonus = new RecoverSignInBonusUseCase(bonusJournal, new SignInBonusRepository());
export const getPrepareSignInBonusUseCase = () => prepareBonus;
export const getRecoverSignInBonusUseCase = () => recoverBonus;

const providers = new ProviderAuthenticationRepository(owners, protocol);
const authenticate = new AuthenticateWithProviderUseCase(providers, migration);
const resetSession = new ResetUserSessionUseCase(
  new UserSessionResetRepository(() => getInitializePointsUseCase().dispose()),
);
const leave = new LeaveAccountUseCase(resetSession, getUnregisterPushTokensUseCase(), providers);
export const getAuthenticateWithProviderUseCase = () => authenticate;
export const getResetUserSessionUseCase = () => resetSession;
export const getLeaveAccountUseCase = () => leave;

const ensureDocument = new EnsureUserDocumentUseCase(
  UserRepository.getInstance(),
  UserLanguageService.getInstance(),
  migration,
);
const accountAnalytics = new AccountAnalyticsRepository();
const setupAnalytics = new SetupAnalyticsPropertiesUseCase(accountAnalytics);
const initializeInsights = new InitializeAlgoliaInsightsUseCase(accountAnalytics);
const loadProfile = new LoadUserProfileUseCase(ProfileRepository.getInstance());
const adminStatus = new GetAdminStatusUseCase(new AdminStatusRepository());
export const getEnsureUserDocumentUseCase = () => ensureDocument;
export const getSetupAnalyticsPropertiesUseCase = () => setupAnalytics;
export const getInitializeAlgoliaInsightsUseCase = () => initializeInsights;
export const getLoadUserProfileUseCase = () => loadProfile;
export const getGetAdminStatusUseCase = () => adminStatus;

const prepareAccount = new PrepareAccountUseCase({
  analytics: setupAnalytics,
  insights: initializeInsights,
  ensureDocument,
  points: getRefreshPointsAfterAuthChangeUseCase(),
  profile: loadProfile,
  notifications: getManageNotificationPermissionUseCase(),
});
export const getPrepareAccountUseCase = () => prepareAccount;
