import type {
  AuthMigrationAuthorization,
  AuthMigrationCapability,
  AuthMigrationPrincipal,
  AuthMigrationRecoveryHint,
  AuthMigrationRecoveryReceipt,
  MigratedAccounts,
} from '@/rules/account/authMigration';

import { demand } from './failure';

/** What the device remembers of its transfer; it fills up on the way. */
export interface AuthMigrationJournal extends Partial<MigratedAccounts> {
  schemaVersion: 1;
  sourceUid: string;
  sourceAuthCreatedAt: number;
  principal: AuthMigrationPrincipal;
  proof?: AuthMigrationCapability;
  authorization?: AuthMigrationAuthorization;
  /** It was written from a recovery hint, so there is no ticket. */
  authorizationOnly?: true;
}

type Test = (value: unknown) => unknown;

/** The id of an account of ours. */
const validUid = (value: unknown): value is string =>
  typeof value === 'string' && /^[^/]{1,128}$/.test(value);

const isTime: Test = (value) => Number.isSafeInteger(value) && (value as number) > 0;
const isHex64: Test = (value) => typeof value === 'string' && /^[0-9a-f]{64}$/.test(value);
const isProviderUid: Test = (value) =>
  typeof value === 'string' &&
  value.length >= 1 &&
  value.length <= 256 &&
  [...value].every((letter) => letter >= ' ');
const isOneOf =
  (...values: unknown[]): Test =>
  (value) =>
    values.includes(value);
const isProvider = isOneOf('google.com', 'apple.com');
const optional =
  (test: Test): Test =>
  (value) =>
    value === undefined || test(value);

/** The value, when it is a record whose members pass and which has no other ones. */
function parse<T>(value: unknown, members: { [Name in keyof T]-?: Test }): T {
  demand(typeof value === 'object' && value !== null && !Array.isArray(value), 'CORRUPT');
  demand(
    Object.keys(value).every((name) => Object.hasOwn(members, name)),
    'CORRUPT',
  );
  const record = value as T;
  for (const name in members) demand(members[name](record[name]), 'CORRUPT');
  return record;
}

export const parseMigrationPrincipal = (value: unknown) =>
  parse<AuthMigrationPrincipal>(value, { providerId: isProvider, uid: isProviderUid });

export const parseMigrationCapability = (value: unknown) =>
  parse<AuthMigrationCapability>(value, {
    ticketId: isHex64,
    capability: isHex64,
    expiresAt: isTime,
    intendedTargetUid: validUid,
    intendedTargetAuthCreatedAt: isTime,
  });

export function parseMigrationAuthorization(value: unknown): AuthMigrationAuthorization {
  const authorization = parse<AuthMigrationAuthorization>(value, {
    schemaVersion: isOneOf(1),
    state: isOneOf('authorized', 'completed'),
    planId: isHex64,
    ticketId: isHex64,
    sourceUid: validUid,
    targetUid: validUid,
    sourceAuthCreatedAt: isTime,
    targetAuthCreatedAt: isTime,
    authorizedAt: isTime,
  });
  const { sourceUid, targetUid, sourceAuthCreatedAt, targetAuthCreatedAt, authorizedAt } = authorization;
  demand(sourceUid !== targetUid, 'CORRUPT');
  demand(Math.max(sourceAuthCreatedAt, targetAuthCreatedAt) <= authorizedAt, 'CORRUPT');
  return authorization;
}

export const parseMigrationRecoveryHint = (value: unknown) =>
  parse<AuthMigrationRecoveryHint>(value, {
    providerId: isProvider,
    authorization: parseMigrationAuthorization,
  });

export const parseMigrationRecoveryReceipt = (value: unknown) =>
  parse<AuthMigrationRecoveryReceipt>(value, {
    authorization: parseMigrationAuthorization,
    principal: parseMigrationPrincipal,
  });

export function parseMigrationJournal(value: unknown): AuthMigrationJournal {
  const journal = parse<AuthMigrationJournal>(value, {
    schemaVersion: isOneOf(1),
    sourceUid: validUid,
    sourceAuthCreatedAt: isTime,
    authorizationOnly: optional(isOneOf(true)),
    principal: parseMigrationPrincipal,
    proof: optional(parseMigrationCapability),
    authorization: optional(parseMigrationAuthorization),
    targetUid: optional(validUid),
    targetAuthCreatedAt: optional(isTime),
  });
  const { sourceUid, targetUid, targetAuthCreatedAt, proof, authorization, authorizationOnly } = journal;
  demand(proof?.intendedTargetUid !== sourceUid, 'CORRUPT');
  demand(!authorizationOnly || (authorization && !proof), 'CORRUPT');
  demand((targetUid === undefined) === (targetAuthCreatedAt === undefined), 'CORRUPT');
  if (targetUid !== undefined) {
    demand(targetUid !== sourceUid, 'CORRUPT');
    demand(authorizationOnly || (proof && isTargetOf(proof, targetUid, targetAuthCreatedAt)), 'CORRUPT');
  }
  if (authorization) {
    demand(targetUid !== undefined, 'CORRUPT');
    assertAuthorizationForJournal(journal, authorization);
  }
  return journal;
}

/** Whether the ticket was made for this account. */
export const isTargetOf = (
  proof: AuthMigrationCapability,
  uid: string | undefined,
  authCreatedAt: number | undefined,
) => proof.intendedTargetUid === uid && proof.intendedTargetAuthCreatedAt === authCreatedAt;

export const isSamePrincipal = (one: AuthMigrationPrincipal, other: AuthMigrationPrincipal) =>
  one.providerId === other.providerId && one.uid === other.uid;

/** Both tell of one transfer, which never goes back from its end. */
export function assertSameMigrationAuthorization(
  expected: AuthMigrationAuthorization,
  actual: AuthMigrationAuthorization,
): void {
  const { state, ...fixed } = expected;
  for (const [name, value] of Object.entries(fixed)) {
    demand(actual[name as keyof typeof fixed] === value, 'CORRUPT');
  }
  demand(state !== 'completed' || actual.state === 'completed', 'CORRUPT');
}

/** The back end speaks of the transfer that the device remembers. */
export function assertAuthorizationForJournal(
  journal: AuthMigrationJournal,
  authorization: AuthMigrationAuthorization,
): void {
  const { proof } = journal;
  for (const name of ['sourceUid', 'sourceAuthCreatedAt', 'targetUid', 'targetAuthCreatedAt'] as const) {
    demand(journal[name] === undefined || journal[name] === authorization[name], 'CORRUPT');
  }
  demand(
    proof
      ? proof.ticketId === authorization.ticketId &&
          isTargetOf(proof, authorization.targetUid, authorization.targetAuthCreatedAt)
      : journal.authorizationOnly && journal.authorization,
    'CORRUPT',
  );
  if (journal.authorization) assertSameMigrationAuthorization(journal.authorization, authorization);
}
