/*
 * Draws the same alert element before and after a custom alert is registered for its style, and
 * checks that the registered one replaces the default.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsAlert } from './KsAlert';
import { registerCustomAlert } from './registry';

it('draws the default alert until the application registers its own', () => {
  const onPrimaryButtonPress = vi.fn();
  const alert = (
    <KsAlert
      alertStyle="farewell"
      modalProps={{ visible: true }}
      headline="Leave?"
      primaryButtonText="Leave"
      onPrimaryButtonPress={onPrimaryButtonPress}
    />
  );
  const { unmount } = renderThemed(alert);
  fireEvent.click(screen.getByText('Leave'));
  expect(onPrimaryButtonPress).toHaveBeenCalledOnce();
  // KsAlert keeps the alert it chose at its first draw, so it has to be mounted anew to pick up
  // the registration.
  unmount();
  registerCustomAlert('farewell', ({ headline }) => <h1>{headline}</h1>);
  renderThemed(alert);
  expect(screen.getByRole('heading').textContent).toBe('Leave?');
  expect(screen.queryByText('Leave')).toBeNull();
});
