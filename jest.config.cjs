const { morning } = require('./test/own-day.ts');

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: './test/browser-environment.cjs',
  testMatch: ['<rootDir>/{src,design-system,backend}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    // For libraries that aren't compiled again.
    '^react-native$': 'react-native-web',
    // Its other copy is written for browsers alone.
    '^marked$': '<rootDir>/node_modules/marked/lib/marked.umd.js',
    '^~/(.*)$': '<rootDir>/src/$1',
    '^assets/(.*)$': '<rootDir>/assets/$1',
    '^test/(.*)$': '<rootDir>/test/$1',
    '^design-system$': '<rootDir>/design-system/index.ts',
    '^design-system/(.*)$': '<rootDir>/design-system/$1',
  },
  // A busy machine is no fault: a test that hangs is told from a slow one later.
  testTimeout: 60_000,
  // Otherwise what tests leave behind fills a laptop’s memory, and all of them wait for it.
  workerIdleMemoryLimit: '1GB',
  fakeTimers: { now: morning },
  setupFiles: ['./test/setup.ts'],
  setupFilesAfterEnv: ['./test/second-go.ts', './test/patience.ts', './test/updates-by-themselves.ts'],
};
