/*
 * Renders the tab bar in a real theme whose bar style each test replaces, then checks the reported
 * presses and the computed text colours.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import type { BottomTabBarStyle } from '../../theme';
import { KsBottomTabBar } from './KsBottomTabBar';

/**
 * Puts its width and colour into the title, where a test can look them up.
 */
const Icon = ({ width, color }: { width?: number; color?: string }) => <i title={`${width} ${color}`} />;
const tabs = [
  { name: 'home', text: 'Home', defaultIcon: Icon },
  { name: 'more', text: 'More' },
];

/**
 * Swaps only the bar's record and returns the spy. Index 0 makes Home the selected tab by default.
 */
async function draw(look: BottomTabBarStyle, currentIndex = 0) {
  const onSelectTab = vi.fn();
  const theme = await themeOf('wexa');
  const organisms = { ...theme.organisms, bottomTabBar: look };
  renderThemed(<KsBottomTabBar tabs={tabs} currentIndex={currentIndex} onSelectTab={onSelectTab} />, {
    theme: { ...theme, organisms } as typeof theme,
  });
  return onSelectTab;
}
const colourOf = (text: string) => getComputedStyle(screen.getByText(text)).color;

it('reports every press with the tab and its place', async () => {
  const onSelectTab = await draw({ selectedColor: 'highlight4' });
  fireEvent.click(screen.getByText('Home'));
  fireEvent.click(screen.getByText('More'));
  expect(onSelectTab.mock.calls.map(([{ name }, index]) => [name, index])).toEqual([
    ['home', 0],
    ['more', 1],
  ]);
});

// More has no icon, so the title query, which fails on several matches, finds Home's icon alone.
it('dims the other tabs when the look has a colour for the selected one only', async () => {
  await draw({ selectedColor: 'highlight4' });
  expect([colourOf('Home'), colourOf('More')]).toEqual(['rgb(255, 255, 255)', 'rgba(255, 255, 255, 0.8)']);
  expect(screen.getByTitle(/32/)).toBeTruthy();
});
