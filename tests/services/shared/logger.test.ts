import type * as Shared from '@/services/shared/logger';

test.each([
  ['development', ['LIKE_FAILED', 'no connection']],
  ['production', undefined],
])('what a %s build writes of a swallowed failure', (build, written) => {
  const write = jest.spyOn(console, 'warn').mockImplementation();
  jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: build as 'test' });
  jest.isolateModules(() => {
    const { logger } = require('@/services/shared/logger') as typeof Shared;
    logger.error('LIKE_FAILED', 'no connection');
  });
  expect(write.mock.calls[0]).toEqual(written);
  jest.restoreAllMocks();
});
