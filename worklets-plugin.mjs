// Runs react-native-worklets' Babel plugin, but only over files that can hold worklets; everything else stays with Oxc.
import { transformAsync } from '@babel/core';

/**
 * Matched against raw source text, and the closing quote must follow the package name: an import
 * from 'react-native-reanimated' counts, one from a subpath of it does not.
 */
const hint = /["']worklet["']|from\s*["']react-native-(reanimated|gesture-handler|worklets)["']/;
const skip =
  /[\\/]\.vite[^\\/]*[\\/]|node_modules[\\/](react|react-dom|react-native-web|react-native-worklets|react-native-reanimated|react-native-gesture-handler|@react-navigation)[\\/]/; // .vite: already done while pre-bundling
export const worklets = () => ({
  name: 'worklets',
  enforce: 'pre',
  transform: {
    filter: { id: /\.[cm]?[jt]sx?(\?.*)?$/, code: hint },
    async handler(code, id) {
      // An id such as a.ts?v=1 would otherwise miss the end-anchored extension tests below.
      const filename = id.split('?')[0];
      if (skip.test(filename)) return null;
      // Plain .ts goes without jsx, because an angle-bracket cast like <T>x would be read as a
      // tag.
      const parser = /\.[cm]?ts$/.test(filename)
        ? ['typescript']
        : /\.tsx$/.test(filename)
          ? ['typescript', 'jsx']
          : ['jsx'];
      // The parser plugins only let Babel read types and JSX; both stay in the output for later
      // transforms, which is why this plugin runs as 'pre'.
      const r = await transformAsync(code, {
        filename,
        babelrc: false,
        configFile: false,
        sourceMaps: true,
        compact: false,
        parserOpts: { plugins: parser },
        plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]],
      });
      return r?.code == null ? null : { code: r.code, map: r.map };
    },
  },
});
