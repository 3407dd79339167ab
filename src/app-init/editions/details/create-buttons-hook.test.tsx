/*
 * Renders a hook made by createButtonsHook against the real store and watches the identity of
 * getActionButtons. A plain rerender must keep the same function, and a dispatch of new strings
 * must replace it, so that whatever depends on the function makes its labels again.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import type { ResourceRecord } from '../../../api';
import { localizationSlice, updateAppStringsFromSever } from '../../../localization';
import { StoreInitializer, store } from '../../../store';
import { getDetailsActionButtonsWexa } from './action-buttons';
import { createButtonsHook } from './create-buttons-hook';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const film = { contentType: 'movie' } as ResourceRecord;
const always = () => true;
const useDetailsActionButtons = createButtonsHook(getDetailsActionButtonsWexa);

it('gives the screen another function for its buttons only when their labels change', () => {
  StoreInitializer({ localization: localizationSlice.reducer }).init();
  const { result, rerender } = renderHook(
    () => useDetailsActionButtons({ getisContentEntitledValue: always }).getActionButtons,
    { wrapper },
  );
  const before = result.current;
  // Reads result.current at each call, so after the dispatch it asks the new function and not the
  // one kept in before.
  const labels = () => result.current({ resource: film, percent: 10 }).map(({ text }) => text);
  expect(labels()).toEqual(['RESUME MOVIE', 'YOU MIGHT LIKE', 'MY LIST']);
  rerender();
  expect(result.current).toBe(before);

  act(() => void store.dispatch(updateAppStringsFromSever({ en: { details: { myList: 'MINE' } } })));
  expect(result.current).not.toBe(before);
  expect(labels()).toContain('MINE');
});
