import type { AuthMigrationAuthorization } from '@/rules/account/authMigration';
import {
  assertAuthorizationForJournal,
  assertSameMigrationAuthorization,
  parseMigrationAuthorization,
  parseMigrationCapability,
  parseMigrationJournal,
  parseMigrationPrincipal,
  parseMigrationRecoveryHint,
  parseMigrationRecoveryReceipt,
  type AuthMigrationJournal,
} from '@/services/account/transfer/records';

const principal = { providerId: 'google.com', uid: 'g/1' } as const;
const proof = {
  ticketId: 'a'.repeat(64),
  capability: 'b'.repeat(64),
  expiresAt: 9,
  intendedTargetUid: 'target',
  intendedTargetAuthCreatedAt: 2,
};
const target = { targetUid: 'target', targetAuthCreatedAt: 2 };
const source = { sourceUid: 'source', sourceAuthCreatedAt: 3 };
const authorization: AuthMigrationAuthorization = {
  schemaVersion: 1,
  state: 'authorized',
  planId: 'c'.repeat(64),
  ticketId: proof.ticketId,
  ...source,
  ...target,
  authorizedAt: 3,
};
const started: AuthMigrationJournal = { schemaVersion: 1, ...source, principal };
const prepared = { ...started, proof };
const authorized = { ...prepared, ...target, authorization };
const fromRecovery = { ...started, ...target, authorization, authorizationOnly: true as const };

const parsers = {
  principal: parseMigrationPrincipal,
  capability: parseMigrationCapability,
  authorization: parseMigrationAuthorization,
  hint: parseMigrationRecoveryHint,
  receipt: parseMigrationRecoveryReceipt,
  journal: parseMigrationJournal,
};

test.each<[keyof typeof parsers, string, object]>([
  ['principal', 'with the longest id', { ...principal, uid: 'x'.repeat(256) }],
  ['capability', 'as issued', proof],
  ['authorization', 'as issued', authorization],
  ['hint', 'as sent', { authorization, providerId: 'apple.com' }],
  ['receipt', 'as sent', { authorization, principal }],
  ['journal', 'started', started],
  ['journal', 'prepared', prepared],
  ['journal', 'bound to the target', { ...prepared, ...target }],
  ['journal', 'authorized', authorized],
  ['journal', 'from a recovery', fromRecovery],
])('a sound %s passes: %s', (kind, _case, record) => {
  expect(parsers[kind](record)).toEqual(record);
});

test.each<[keyof typeof parsers, string, unknown]>([
  ['principal', 'nothing', undefined],
  ['principal', 'a list', [principal]],
  ['principal', 'another provider', { ...principal, providerId: 'password' }],
  ['principal', 'an id that is too long', { ...principal, uid: 'x'.repeat(257) }],
  ['principal', 'a line feed in the id', { ...principal, uid: 'a\n' }],
  ['principal', 'another member', { ...principal, email: 'a' }],
  ['capability', 'capital letters', { ...proof, ticketId: 'A'.repeat(64) }],
  ['capability', 'a time of 0', { ...proof, expiresAt: 0 }],
  ['authorization', 'one account for both', { ...authorization, targetUid: 'source' }],
  ['authorization', 'an account from after it', { ...authorization, authorizedAt: 2 }],
  ['authorization', 'an unknown state', { ...authorization, state: 'done' }],
  ['authorization', 'a path as user', { ...authorization, sourceUid: 'a/b' }],
  ['hint', 'no authorization', { providerId: 'google.com' }],
  ['journal', 'another member', { ...started, note: 1 }],
  ['journal', 'a target without its time', { ...prepared, targetUid: 'target' }],
  ['journal', 'a target that nothing proves', { ...started, ...target }],
  ['journal', 'another target than the ticket', { ...prepared, ...target, targetUid: 'other' }],
  [
    'journal',
    'a ticket back to the source',
    { ...prepared, proof: { ...proof, intendedTargetUid: 'source' } },
  ],
  ['journal', 'an authorization without a target', { ...prepared, authorization }],
  ['journal', 'another ticket', { ...authorized, proof: { ...proof, ticketId: 'd'.repeat(64) } }],
  ['journal', 'a recovery with a ticket', { ...fromRecovery, proof }],
  ['journal', 'a recovery of nothing', { ...started, authorizationOnly: true }],
  ['journal', 'a recovery that is none', { ...authorized, authorizationOnly: false }],
])('a %s with a flaw is corrupt: %s', (kind, _case, record) => {
  expect(() => parsers[kind](record)).toThrow('AUTH_MIGRATION_CORRUPT');
});

test('a transfer goes on to its end, and never back or over to another one', () => {
  const completed = { ...authorization, state: 'completed' as const };
  const another = { ...authorization, planId: 'd'.repeat(64) };
  expect(() => assertSameMigrationAuthorization(authorization, completed)).not.toThrow();
  expect(() => assertSameMigrationAuthorization(completed, authorization)).toThrow('CORRUPT');
  expect(() => assertSameMigrationAuthorization(authorization, another)).toThrow('CORRUPT');

  expect(() => assertAuthorizationForJournal(prepared, completed)).not.toThrow();
  expect(() => assertAuthorizationForJournal(authorized, another)).toThrow('CORRUPT');
  expect(() => assertAuthorizationForJournal(started, authorization)).toThrow('CORRUPT');
});
