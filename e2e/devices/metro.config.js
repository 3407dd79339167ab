// The bundles as they ship, but for two libraries whose work is done outside the script engine: these offer forms for tests.
const { mergeConfig } = require('@react-native/metro-config');

const FORMS = {
  'react-native-reanimated': 'react-native-reanimated/mock',
  'react-native-worklets': 'react-native-worklets/src/mock',
};

module.exports = mergeConfig(require('../../metro.config.js'), {
  resolver: {
    resolveRequest: (context, name, platform) => context.resolveRequest(context, FORMS[name] ?? name, platform),
  },
});
