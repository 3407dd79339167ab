import { fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { localizationSlice } from '../../../localization';
import { StoreInitializer, store } from '../../../store';
import { ConfirmationModal } from './ConfirmationModal';

StoreInitializer({ localization: localizationSlice.reducer }).init();

it('takes the cross, and a primary button without an action of its own, for the secondary answer', () => {
  const onCancel = vi.fn();
  const onSecondaryButtonPress = vi.fn();
  renderThemed(
    <Provider store={store}>
      <ConfirmationModal
        visible
        headline="Sure?"
        primaryButtonText="Yes"
        onCancel={onCancel}
        onSecondaryButtonPress={onSecondaryButtonPress}
      />
    </Provider>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.click(screen.getByText('Yes'));
  fireEvent.click(screen.getByLabelText('Close'));
  expect(onSecondaryButtonPress).toHaveBeenCalledTimes(2);
  expect(onCancel).not.toHaveBeenCalled();
});
