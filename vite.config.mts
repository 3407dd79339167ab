import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { withSettings } from './tools/settings';
import { worklets } from './worklets-plugin.mjs';

// Build-time values of the client: a JSON text in APP_SETTINGS, see README.md.
const settings = {
  name: 'settings',
  transformIndexHtml: (html: string) => withSettings(html, JSON.parse(process.env.APP_SETTINGS || '{}')),
};

const ext = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.mjs', '.js', '.mts', '.ts', '.jsx', '.tsx', '.json'];
export default defineConfig(({ mode }) => ({
  plugins: [settings, worklets(), react()],
  resolve: {
    extensions: ext,
    alias: [
      {
        find: /^react-native$/,
        replacement: fileURLToPath(new URL('./src/platform/host/react-native.web.ts', import.meta.url)),
      },
    ],
  },
  define: { __DEV__: JSON.stringify(mode !== 'production'), global: 'globalThis' },
  build: { target: 'es2022', rolldownOptions: { moduleTypes: { '.js': 'jsx' } } },
  optimizeDeps: {
    entries: ['index.html'],
    rolldownOptions: { moduleTypes: { '.js': 'jsx' }, resolve: { extensions: ext }, plugins: [worklets()] },
  },
}));
