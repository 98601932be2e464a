/** Stands for the phone's notifications: what its user answers and its push service gives. */
export const phone = {
  canNotify: true,
  isAllowed: false,
  /** The answer to the system's question. */
  answer: true as boolean | Error,
  token: 'token-1' as string | null,
  badge: jest.fn(async (_count: number) => {}),
  /** Runs while the app waits for the phone. */
  meanwhile: async () => {},
};
const atFirst = { ...phone };

export const resetPhone = () => Object.assign(phone, atFirst, { badge: jest.fn(async () => {}) });

export const notifications: typeof import('@/platform/notifications') = {
  canNotify: () => phone.canNotify,
  mayNotify: async () => phone.isAllowed,
  async askToNotify() {
    await phone.meanwhile();
    if (phone.answer instanceof Error) throw phone.answer;
    return (phone.isAllowed = phone.answer);
  },
  async getPushAddress() {
    await phone.meanwhile();
    return phone.token === null ? null : { token: phone.token, deviceInfo: 'Android 16' };
  },
  setBadge: (count: number) => phone.badge(count),
};
