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
  const captured = owner.capture(userId, () => !scope || scope.isCurrent());
  assertCurrent(captured.isCurrent);
  return captured;
}
