module.exports = {
  preset: 'jest-expo',
  // A busy machine is no failure.
  testTimeout: 120_000,
  testMatch: ['<rootDir>/tests/**/*.test.ts?(x)'],
  resolver: 'react-native-worklets/jest/resolver',
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  // The painter's own: Node runs them too.
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@gorhom|@reduxjs|immer|react-redux|redux-persist|phosphor-react-native|pretendard|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
