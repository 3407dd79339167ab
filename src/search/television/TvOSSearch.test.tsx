import { fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, it, vi } from 'vitest';
import { connectContentPlatform } from '../../../test/content-platform';
import { fakeService } from '../../../test/fake-service';
import { layOut } from '../../../test/layout';
import { renderThemed } from '../../../test/themed';
import { tellSystemTexts } from '../../platform/system-texts';
import { store } from '../../store';
import { TvOSSearch } from './TvOSSearch';

beforeAll(connectContentPlatform);
afterEach(() => vi.unstubAllGlobals());

tellSystemTexts({ space: 'Space', delete: 'Delete', clear: 'Clear' });

it("shows what it has found while popular titles can't be had", async () => {
  layOut(1920);
  fakeService(({ path, params }) =>
    path.endsWith('/popular')
      ? new Promise(() => undefined)
      : { body: { header: { code: 0 }, data: [{ id: `found by ${params.term}`, cty: 'movie' }] } },
  );
  renderThemed(
    <Provider store={store}>
      <TvOSSearch
        searchMinLength={1}
        tvNoOfCardsVisible={{ grid: 4, linear: 4 }}
        CustomRenderItem={({ id }) => <span>{id}</span>}
        LoadingComponent={() => <span>Loading</span>}
      />
    </Provider>,
  );
  await screen.findByText('Loading');
  fireEvent.click(await screen.findByLabelText('f'));
  await screen.findByText('found by f');
});
