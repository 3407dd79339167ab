// The bundles as they ship, but for two libraries whose work is done outside the script engine: these have forms for tests.
const { mergeConfig } = require('@react-native/metro-config');
const path = require('node:path');

const animation = path.join(__dirname, 'animation.js');

module.exports = mergeConfig(require('../../metro.config.js'), {
  resolver: {
    resolveRequest: (context, name, platform) => {
      if (name === 'react-native-reanimated') return { type: 'sourceFile', filePath: animation };
      const form = name === 'react-native-worklets' ? 'react-native-worklets/src/mock' : name;
      return context.resolveRequest(context, form, platform);
    },
  },
});
