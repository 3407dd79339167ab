import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { resetEnvironment, store } from '../../store';
import { environments } from '../environments/environments';
import { CustomerSelector } from './CustomerSelector';
import { CustomerTiles } from './CustomerTiles';

it('chooses the only edition of this build by itself', () => {
  render(
    <Provider store={store}>
      <CustomerSelector />
    </Provider>,
  );
  expect(store.getState().environment).toEqual({ ...environments.WEXAProduction, customerKey: 'wexa' });
  expect(store.getState().splash.showSplash).toBe(false);
  store.dispatch(resetEnvironment());
});

it('keeps the deployment whose button was pressed', () => {
  renderThemed(<CustomerTiles />);
  const [, , brel] = screen.getAllByText('STG');
  fireEvent.click(brel);
  expect(store.getState().environment).toEqual({ ...environments.BrelStaging, customerKey: 'brel' });
  store.dispatch(resetEnvironment());
});
