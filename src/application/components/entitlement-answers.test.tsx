import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import type { ResourceRecord } from '../../api';
import { type ResourceEntitlementStatus, RNComponentsEvents, RNComponentsGlobalEventsType } from '../../components';
import { setUserEntitlements, store } from '../../store';
import { usePremiumContentsEvents, useResourceEntitled } from './entitlement-answers';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const event = { entitlements: ['sport', 'film'] } as ResourceRecord;

it('answers at once, by the passes that the viewer has now', () => {
  const ask = () => {
    const answers: ResourceEntitlementStatus[] = [];
    RNComponentsEvents.emit(RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS, event, (answer) =>
      answers.push(answer),
    );
    return answers;
  };
  const watcher = renderHook(usePremiumContentsEvents, { wrapper });
  const hook = renderHook(() => useResourceEntitled(event), { wrapper });
  const expectAnswer = (isEntitled: boolean) => {
    expect(ask()).toEqual([{ isPremium: true, isEntitled }]);
    expect(hook.result.current.isEntitled).toBe(isEntitled);
  };
  act(() => void store.dispatch(setUserEntitlements([{ ovpSKU: 'film' }])));
  expectAnswer(false);
  act(() => void store.dispatch(setUserEntitlements([{ ovpSKU: 'sport' }])));
  expectAnswer(true);
  watcher.unmount();
  expect(ask()).toEqual([]);
});
