module.exports = {
  preset: 'jest-expo/web',
  setupFiles: ['./jest.setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(dist|server|e2e|studio|scripts)/'],
  // With lazy imports, the first test of a file on a fresh machine also waits for everything to be compiled.
  testTimeout: 60_000,
  // The bundler has the same rules built in; packages that ship compiled need them here too.
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    // No test has a loudspeaker.
    '^@corvane/platform/sound-player$': '<rootDir>/src/testing/sound-card',
  },
};
