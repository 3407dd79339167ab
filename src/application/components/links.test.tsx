import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { store, updateAppConfig } from '../../store';
import { useWebsite } from './links';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it.each([
  ['https://one.test', 'https://one.test'],
  [['https://one.test', 'https://two.test'], 'https://one.test'],
  [undefined, undefined],
])('finds the website in %j', (webURL, website) => {
  store.dispatch(updateAppConfig({ configs: { webURL } }));
  expect(renderHook(useWebsite, { wrapper }).result.current).toBe(website);
});
