import type { BuildValues, ConfigKey } from './types';

export * from './types';

// The page carries its settings in <script type="application/json" id="settings">.
let settings: Record<string, unknown> | undefined;
const read = (): Record<string, unknown> => {
  const text = document.getElementById('settings')?.textContent;
  if (!text) return {};
  try {
    const parsed: unknown = JSON.parse(text);
    return parsed && typeof parsed === 'object' ? (parsed as Record<string, unknown>) : {};
  } catch {
    return {}; // a page with broken settings starts like one without any
  }
};
const get = (key: ConfigKey) => {
  settings ??= read();
  const value = settings[key];
  return value === undefined || value === null || value === '' ? undefined : String(value);
};

export const buildValues: BuildValues = { get, getSecure: get };
