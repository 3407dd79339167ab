/*
 * Renders the card through its public entry, first as a form field, then as a television card. The
 * television tests set the device in the page's address before they render and take it back
 * afterwards, so that other tests don't inherit it.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import { KsProfileAttributeCard } from './KsProfileAttributeCard';

describe('the form field', () => {
  const field = { styleKey: 'profileAttributeCard4', title: 'Name', value: 'Ada' };

  it('shows an error at its border', () => {
    const { rerender } = renderThemed(<KsProfileAttributeCard {...field} />);
    // The bordered box is two levels above the labelled input. It's looked up anew at each call,
    // so the style read after the rerender is the current one.
    const border = () =>
      getComputedStyle(screen.getByLabelText('Name').parentElement?.parentElement as Element).borderTopColor;
    // This is how a transparent border computes.
    expect(border()).toBe('rgba(0, 0, 0, 0)');
    rerender(<KsProfileAttributeCard {...field} error="Too short" />);
    expect(border()).not.toBe('rgba(0, 0, 0, 0)');
  });

  it('is pressed as a whole in button mode', () => {
    const onPress = vi.fn();
    renderThemed(<KsProfileAttributeCard {...field} mode="button" onPress={onPress} />);
    // The input is still drawn in button mode, but hidden from the accessibility tree, so only the
    // button can be found by role.
    expect(screen.queryByRole('textbox')).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Name: Ada' }));
    expect(onPress).toHaveBeenCalledOnce();
  });
});

describe('on television', () => {
  beforeEach(() => history.replaceState(null, '', '/?device=tv&system=ios'));
  afterEach(() => history.replaceState(null, '', '/'));

  it('shows the title in place of a missing choice', () => {
    renderThemed(<KsProfileAttributeCard styleKey="profileAttributeCard6" title="Age group" subtitle="" />);
    // The title moves to the subtitle's line; a second match would mean that its own line was
    // drawn as well.
    expect(screen.getAllByText('Age group')).toHaveLength(1);
  });

  it('cuts a long value and tells the error once the card has focus', async () => {
    const card = { styleKey: 'profileAttributeCard3', maxCharacters: 10, error: 'Too long' };
    renderThemed(<KsProfileAttributeCard {...card} value="Katharina Magdalena" />);
    // The limit of 10 takes the nine letters of the first name and the space, then the dots
    // follow.
    expect(await screen.findByText('Katharina ...')).toBeTruthy();
    const input = screen.getByRole('textbox');
    // Blurring first makes sure that the check starts from a card without focus, where the error
    // is only an underline.
    fireEvent.blur(input);
    expect(screen.queryByText('Too long')).toBeNull();
    fireEvent.focus(input);
    expect(screen.getByText('Too long')).toBeTruthy();
  });

  it('draws in an edition that has no record for it', async () => {
    // With neither a record for the key nor a default, the card gets an empty record and has to
    // draw without any tokens.
    renderThemed(<KsProfileAttributeCard styleKey="profileAttributeCard2" title="Age group" caption="Adult" />, {
      theme: await themeOf('zirvo'),
    });
    expect(screen.getByText('Adult')).toBeTruthy();
  });
});
