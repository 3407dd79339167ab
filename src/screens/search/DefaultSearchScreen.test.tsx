import { act, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { connectContentPlatform } from '../../../test/content-platform';
import { fakeService } from '../../../test/fake-service';
import { renderThemed } from '../../../test/themed';
import { store } from '../../store';
import { SearchTemplateLayoutComponent } from './SearchTemplateLayout';

beforeAll(connectContentPlatform);
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('keeps the last searches while what is popular is asked for once more', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const tries = () => to('/recommendation/gateway/popular').length;
  const { to } = fakeService(() => (tries() > 1 ? new Promise(() => undefined) : { status: 503 }));
  const nothing = () => undefined;
  renderThemed(
    <Provider store={store}>
      <SearchTemplateLayoutComponent
        debouncedSearchText=""
        searchText=""
        isListening={false}
        recentSearches={[{ text: 'ferry' }]}
        onScroll={nothing}
        onResourcePress={nothing}
        onStopVoiceSearch={nothing}
        onRetryVoiceSearch={nothing}
        onSearchSelect={nothing}
        onRemoveSearch={nothing}
        onClearAll={nothing}
      />
    </Provider>,
  );
  await screen.findByText('ferry');
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(tries()).toBe(2);
  screen.getByText('ferry');
});
