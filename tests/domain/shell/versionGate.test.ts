import { compareVersions } from '@/domain/shell/versionGate';

test.each([
  ['1.10.0', '1.9.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.2.3-beta', '1.2.0', 0],
  ['0.9', '1.0.0', -1],
  ['', '1', -1],
] as const)('%s against %s is %i', (first, second, expected) => {
  expect(compareVersions(first, second)).toBe(expected);
  expect(compareVersions(second, first)).toBe(expected && -expected);
});
