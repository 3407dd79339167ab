import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsSettingsCard } from './KsSettingsCard';

afterEach(() => history.replaceState(null, '', '/'));

it('leads somewhere, with an arrow unless told otherwise', () => {
  const onPress = vi.fn();
  const Drawing = () => <i data-testid="drawing" />;
  const { rerender } = renderThemed(<KsSettingsCard title="Help" leftIconSvg={Drawing} onPress={onPress} />);
  expect(screen.getByTestId('icon:continue')).toBeTruthy();
  expect(screen.queryByTestId('drawing')).toBeNull();
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledOnce();
  rerender(<KsSettingsCard title="Help" rightIcon={null} rightIconSvg={Drawing} onPress={onPress} disabled />);
  expect(screen.queryByTestId('drawing')).toBeNull();
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledOnce();
});

it('tells the wanted state of its switch and shows the given one', () => {
  const onToggle = vi.fn();
  const card = { styleKey: 'settingsCard2', title: 'Mobile data', activeText: 'On', onToggle };
  const { rerender } = renderThemed(<KsSettingsCard {...card} toggle />);
  fireEvent.click(screen.getByRole('switch', { name: 'Mobile data' }));
  expect(onToggle).toHaveBeenCalledExactlyOnceWith(false);
  expect(screen.getByText('On')).toBeTruthy();
  rerender(<KsSettingsCard {...card} />);
  expect(screen.queryByText('On')).toBeNull();
});

it("draws the system's own switch where there is one", () => {
  const card = <KsSettingsCard styleKey="settingsCard2" title="Mobile data" useNativeSwitch />;
  const { unmount } = renderThemed(card);
  expect(screen.getByRole('switch').tagName).toBe('INPUT');
  unmount();
  history.replaceState(null, '', '/?device=tv&system=ios');
  renderThemed(card);
  expect(screen.getByRole('switch').tagName).not.toBe('INPUT');
});
