import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsSelect } from './KsSelect';

const SEASONS = [
  { value: 1, displayTitle: 'Season 1' },
  { value: 2, displayTitle: 'Season 2', isSelected: true },
  { value: 3, displayTitle: 'Season 3' },
];
const box = () => screen.getByRole('button', { expanded: false });

it('shows the marked option, then a changed value, then what the viewer chooses', () => {
  const onOptionPress = vi.fn();
  const select = (props: object) => (
    <KsSelect mode="modal" options={SEASONS} onOptionPress={onOptionPress} {...props} />
  );
  const { rerender } = renderThemed(select({ value: 'Season 1' }));
  expect(box().textContent).toBe('Season 2');
  rerender(select({ value: 'Season 3' }));
  expect(box().textContent).toBe('Season 3');
  rerender(select({ value: '' }));
  expect(box().textContent).toBe('Season 3');

  fireEvent.click(box());
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('Season 3');
  fireEvent.click(screen.getByRole('radio', { name: 'Season 1' }));
  expect(onOptionPress).toHaveBeenCalledExactlyOnceWith(1);
  expect(screen.queryAllByRole('radio')).toEqual([]);

  // The same list built anew takes nothing back, another one does.
  rerender(select({ options: SEASONS.map((option) => ({ ...option })) }));
  expect(box().textContent).toBe('Season 1');
  rerender(select({ options: [{ value: 9, displayTitle: 'Specials' }] }));
  expect(box().textContent).toBe('Specials');
});

it('draws lines between its options, none below the last', () => {
  renderThemed(<KsSelect mode="modal" styleKey="selectStyle3" options={SEASONS} />);
  fireEvent.click(box());
  const lines = screen
    .getAllByRole('radio')
    .map((option) => Number.parseFloat(getComputedStyle(option).borderBottomWidth));
  expect(lines.map((width) => width > 0)).toEqual([true, true, false]);
});

it('shows a placeholder while nothing is marked, an empty one too', () => {
  const { rerender } = renderThemed(<KsSelect options={SEASONS.slice(0, 1)} placeholder="Choose" />);
  expect(box().textContent).toBe('Choose');
  rerender(<KsSelect options={[]} placeholder="" />);
  expect(box().textContent).toBe('');
});

it("opens its options in a sheet, clear of what the system has at the screen's lower edge", async () => {
  renderThemed(
    <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      <KsSelect mode="bottomsheet" bottomSheetStyleKey="bottomSheetStyle2" options={SEASONS} title="Seasons" />
    </SafeAreaInsetsContext.Provider>,
  );
  await act(async () => fireEvent.click(box()));
  await waitFor(() => expect(screen.getByText('Seasons')).toBeTruthy(), { timeout: 10_000 });
  expect(screen.getAllByRole('radio', { hidden: true })).toHaveLength(3);
  const content = screen.getByText('Seasons').parentElement?.parentElement as HTMLElement;
  expect(getComputedStyle(content).paddingBottom).toBe('34px');
});

it('closes a floating list by a press beside it, wherever on the screen', async () => {
  renderThemed(<KsSelect mode="floating" options={SEASONS} />);
  fireEvent.click(box());
  await screen.findAllByRole('radio', { hidden: true });
  const list = document.querySelector('[aria-modal]') as HTMLElement;
  const beside = [...list.querySelectorAll('div')].find((element) => getComputedStyle(element).position === 'absolute');
  // It's as large as what holds it.
  expect(getComputedStyle(beside?.parentElement as HTMLElement).flexGrow).toBe('1');
  fireEvent.click(beside as HTMLElement);
  expect(screen.queryAllByRole('radio')).toEqual([]);
});
