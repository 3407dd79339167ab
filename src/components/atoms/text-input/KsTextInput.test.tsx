/*
 * Checks the themed text field in a simulated browser by its computed styles and by the order of
 * its calls. Colours are read from the drawn box, so the tests cover the path from state through
 * theme to style.
 */
import { fireEvent, screen } from '@testing-library/react';
import { Keyboard } from 'react-native';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsTextInput } from './KsTextInput';

const field = () => screen.getByRole('textbox');
/**
 * The field sits in the row and the row in the box, hence two steps up. Another wrapper around the
 * field would make this read the wrong element.
 */
const box = () => field().parentElement?.parentElement as HTMLElement;
const borderColor = () => getComputedStyle(box()).borderTopColor;

const TRANSPARENT = 'rgba(0, 0, 0, 0)';
const PRIMARY = 'rgb(7, 120, 214)';

it('shows focus and error by its border, the error first', () => {
  const onFocus = vi.fn();
  const { rerender } = renderThemed(<KsTextInput value="a" onFocus={onFocus} />);
  expect(borderColor()).toBe(TRANSPARENT);
  fireEvent.focus(field());
  expect(onFocus).toHaveBeenCalledExactlyOnceWith();
  const focusColor = borderColor();
  expect(focusColor).toBe(PRIMARY);
  // The same component is drawn again without a blur, so the field is still focused here and the
  // error has to win over the focus.
  rerender(<KsTextInput value="a" errorMessage="Wrong" />);
  const errorColor = borderColor();
  expect([TRANSPARENT, focusColor]).not.toContain(errorColor);
  fireEvent.blur(field());
  expect(borderColor()).toBe(errorColor);
  // Without the message the colour returns to the resting one, as the blur above has ended the
  // focus.
  rerender(<KsTextInput value="a" />);
  expect(borderColor()).toBe(TRANSPARENT);
});

it('has looks of its own where the theme has no record', () => {
  renderThemed(<KsTextInput variant="unknown" label="Name" placeholder="Yours" />);
  // These are the fallbacks in the component's styles, such as 12 above and 16 beside the text.
  expect(getComputedStyle(box())).toMatchObject({
    backgroundColor: 'rgb(255, 255, 255)',
    borderTopLeftRadius: '12px',
    borderTopWidth: '0px',
    paddingTop: '12px',
    paddingLeft: '16px',
  });
  expect(getComputedStyle(screen.getByText('Name')).color).toBe('rgb(136, 136, 136)');
  expect(getComputedStyle(field()).color).toBe('rgb(0, 0, 0)');
  expect(screen.getByLabelText('Name')).toBe(field());
});

it('puts the keyboard away before the form hears of the submit', () => {
  const calls: string[] = [];
  // Both calls go into one list, which shows their order; two separate spies would only show that
  // each was called.
  vi.spyOn(Keyboard, 'dismiss').mockImplementation(() => calls.push('dismiss'));
  renderThemed(<KsTextInput onSubmitEditing={() => calls.push('submit')} />);
  fireEvent.keyDown(field(), { key: 'Enter' });
  expect(calls).toEqual(['dismiss', 'submit']);
});
