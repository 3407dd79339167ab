/*
 * Renders tags within a theme and reads the resulting DOM: where a tag stands, how its properties
 * combine with a style record, what the icon-only form leaves out and which colours a content tag
 * gets.
 */
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import { KsThemeProvider } from '../../theme';
import KsResourceInfoTag from './KsResourceInfoTag';
import { KsTag, type KsTagProps } from './KsTag';

/**
 * Position and background sit on the element around the text, so another wrapper inside `KsTag`
 * would break these checks.
 */
const styleOf = (text: string) => getComputedStyle(screen.getByText(text).parentElement as HTMLElement);

// An empty `right` asserts that `xPosition` had no effect, as happens with `center` or outside
// absolute positioning.
it.each<[string, KsTagProps, Partial<CSSStyleDeclaration>]>([
  ['a corner', { position: 'absolute', xPosition: 'right', yPosition: 'bottom' }, { right: '0px', bottom: '0px' }],
  ['the top, in the middle', { position: 'absolute', xPosition: 'center' }, { left: '50%', top: '0px' }],
  ['no corner', { position: 'absolute', xPosition: 'right', center: true }, { position: 'absolute', right: '' }],
  ['the flow', { xPosition: 'right' }, { position: 'relative', right: '' }],
])('stands in %s', (_, place, style) => {
  renderThemed(<KsTag text="tag" {...place} />);
  expect(styleOf('tag')).toMatchObject(style);
});

// The explicit undefined matters: a plain spread would let it erase the record's position, while
// the given background must still win.
it('lays its properties over the record, but not those without a value', () => {
  renderThemed(<KsTag styleKey="runtimeTag" text="1 h" backgroundColor="primary" position={undefined} />);
  expect(styleOf('1 h')).toMatchObject({ position: 'absolute', backgroundColor: 'rgb(7, 120, 214)' });
});

it('draws the icon alone when told to', () => {
  renderThemed(<KsTag iconOnly enableIcon iconName="info" text="hidden" />);
  // The query throws when the icon is absent, so it is an assertion in itself.
  screen.getByTestId('icon:info');
  expect(screen.queryByText('hidden')).toBeNull();
});

it('colours a content tag by its text', async () => {
  // "new" lacks a background and must borrow the default's while keeping its own text colour;
  // "Live" has no entry and takes its text colour from the default.
  const dynamicTagColors = {
    new: { textColor: 'rgb(1, 1, 1)' },
    default: { backgroundColor: 'rgb(2, 2, 2)', textColor: 'rgb(3, 3, 3)' },
  };
  renderThemed(
    <KsThemeProvider theme={await themeOf('wexa')} icons={{}} dynamicTagColors={dynamicTagColors}>
      <KsResourceInfoTag tagText="New" />
      <KsResourceInfoTag tagText="Live" />
      <KsResourceInfoTag tagText="" />
    </KsThemeProvider>,
  );
  expect(getComputedStyle(screen.getByText('NEW')).color).toBe('rgb(1, 1, 1)');
  expect(styleOf('NEW').backgroundColor).toBe('rgb(2, 2, 2)');
  expect(getComputedStyle(screen.getByText('LIVE')).color).toBe('rgb(3, 3, 3)');
});
