import { deepLinkTarget, sharedAddress } from '@/rules/shell/deepLink';

test.each([
  [
    { content_type: 'chat', content_id: 'a_B-9' },
    { pathname: '/chat/[id]', params: { id: 'a_B-9' } },
  ],
  [
    { content_type: 'points', content_id: '../x' },
    { pathname: '/points', params: {} },
  ],
  [{ content_type: 'profile' }, { pathname: '/profile', params: {} }],
  [{ content_type: 'chat' }, null],
  [{ content_type: 'chat', content_id: '' }, null],
  [{ content_type: 'chat', content_id: '../settings' }, null],
  [{ content_type: 'chat', content_id: 'a?initialMessage=hello' }, null],
  [{ content_type: 'chat', content_id: 'a%2Fb' }, null],
  [{ content_type: 'chat', content_id: 'a\n' }, null],
  [{ content_type: 'chat', content_id: ['a'] }, null],
  [{ content_type: 'voice', content_id: 'a' }, null],
  [{}, null],
  [null, null],
])('a link with %j leads to %j', (data, target) => {
  expect(deepLinkTarget({ deepLinkStatus: 'FOUND', data })).toEqual(target);
});

test('a link that was not found, or carries nothing under its data, leads nowhere', () => {
  const data = { content_type: 'points' };
  expect(deepLinkTarget({ deepLinkStatus: 'NOT_FOUND', data })).toBeNull();
  expect(deepLinkTarget({ deepLinkStatus: 'FOUND', ...data })).toBeNull();
});

test.each([
  ['/', null],
  ['/?utm_source=mail', null],
  ['/?content_type=chat&content_id=a_B-9', '/chat/a_B-9'],
  ['/?content_type=chat&content_id=../settings', null],
  ['/?content_type=points', '/points'],
  ['/chat/session_1', '/chat/session_1'],
  ['/character/session_1/customize?from=home', '/character/session_1/customize?from=home'],
  ['/character-section/trending', null],
  ['/talks', null],
])('somebody new who opens %s is led to %s', (address, target) => {
  expect(sharedAddress(address)).toBe(target);
});
