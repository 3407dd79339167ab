import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { buildValues } from '../../platform/build-values';
import { resetEnvironment, setEnvironment, store } from '../../store';
import { environments } from '../environments/environments';
import { CustomerSelector } from './CustomerSelector';
import { CustomerTiles } from './CustomerTiles';
import { chooseDeployment, chooseFirstDeployment, recallDeployment } from './choose-deployment';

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

it('is always the edition that it was built for, whatever was chosen before', () => {
  const own = vi.spyOn(buildValues, 'get').mockImplementation((key) => (key === 'CUSTOMER_KEY' ? 'vy' : undefined));
  chooseFirstDeployment();
  expect(store.getState().environment).toEqual({ ...environments.VYProduction, customerKey: 'vy' });
  chooseDeployment('brel', environments.BrelStaging);
  recallDeployment();
  expect(store.getState().environment).toEqual({ ...environments.VYProduction, customerKey: 'vy' });
  own.mockRestore();
  store.dispatch(resetEnvironment());
});

it('keeps the deployment whose button was pressed', () => {
  renderThemed(<CustomerTiles />);
  const [, , brel] = screen.getAllByText('STG');
  fireEvent.click(brel);
  expect(store.getState().environment).toEqual({ ...environments.BrelStaging, customerKey: 'brel' });
  store.dispatch(resetEnvironment());
});

it.each([
  ['the chosen stage', 'wexa', environments.WEXAStaging.name, environments.WEXAStaging],
  ['the edition’s own service for a stage that is gone', 'brel', 'Brel - Preview', environments.BrelProduction],
  ['nothing for an edition that is gone', 'toString', environments.WEXAStaging.name, undefined],
])('finds %s in the running build', (_, customerKey, name, deployment) => {
  store.dispatch(setEnvironment({ customerKey, name }));
  expect(recallDeployment()).toBe(deployment !== undefined);
  expect(store.getState().environment).toEqual(deployment ? { ...deployment, customerKey } : {});
  store.dispatch(resetEnvironment());
});
