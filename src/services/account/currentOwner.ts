import {
  AccountInitializationOwnerRepository,
  assertAccountInitializationCurrent,
  assertCurrent,
  type AccountScope,
} from './accountOwner';

/** The services that guard their own work share it. Nobody follows it, so only the end of a session moves it. */
const owner = new AccountInitializationOwnerRepository();

/**
 * Binds the work of a service to the very user who is signed in now, besides the caller's own scope.
 * Throws when that is another user.
 */
export function captureOwner(userId: string, scope?: AccountScope): AccountScope {
  assertAccountInitializationCurrent(scope, userId);
  return current(owner.capture(userId, () => !scope || scope.isCurrent()));
}

/** The same for what goes on as long as the user is signed in, whose record is renewed every hour. */
export function captureSessionOwner(userId: string, scope?: AccountScope): AccountScope {
  assertAccountInitializationCurrent(scope, userId);
  return current(owner.captureSession(userId, () => !scope || scope.isCurrent()));
}

function current(scope: AccountScope): AccountScope {
  assertCurrent(scope.isCurrent);
  return scope;
}
