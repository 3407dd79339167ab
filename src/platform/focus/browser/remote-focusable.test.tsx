/*
 * Checks in a rendered page which keys press a component and where the focus goes on a television.
 * The query string picks the device, so a test that depends on one sets it before it renders, and
 * the plain address comes back after each test. Focus moves some time after a render: an expected
 * move is polled for with waitFor, while the absence of a move needs a fixed wait first.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Modal, Pressable, Text, TouchableOpacity } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FocusPage } from '../FocusPage';

afterEach(() => {
  history.replaceState(null, '', '/');
  vi.restoreAllMocks();
});

it.each(['phone', 'tv'])('presses a link without an address once by Enter on a %s', (device) => {
  history.replaceState(null, '', `/?device=${device}&system=ios`);
  const onPress = vi.fn();
  render(
    <Pressable role="link" onPress={onPress}>
      <Text>Open</Text>
    </Pressable>,
  );
  const link = screen.getByRole('link');
  link.focus();
  // Key down only records the link; the click follows on key up, if both hit the same element.
  // Exactly one call also rules out a second press by the runtime.
  fireEvent.keyDown(link, { key: 'Enter' });
  fireEvent.keyUp(link, { key: 'Enter' });
  expect(onPress).toHaveBeenCalledOnce();
});

it('leaves a card alone when Enter is pressed on a button in it', () => {
  const [open, play] = [vi.fn(), vi.fn()];
  render(
    <Pressable role="link" onPress={open}>
      <Pressable role="button" onPress={play}>
        <Text>Play</Text>
      </Pressable>
    </Pressable>,
  );
  const button = screen.getByRole('button');
  button.focus();
  // The events bubble from the button through the card, whose handlers ignore a key whose target
  // isn't the card itself.
  fireEvent.keyDown(button, { key: 'Enter' });
  fireEvent.keyUp(button, { key: 'Enter' });
  expect(play).toHaveBeenCalledOnce();
  expect(open).not.toHaveBeenCalled();
});

it('gives a television its focus back on a page that shows only after what covered it has gone', async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  // An element without an area counts as not shown and could never take the focus, so each one
  // gets a box of 10 by 10.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 10, 10));
  const draw = (isFilmOpen: boolean, isPageHidden: boolean) => (
    <>
      <div aria-hidden={isPageHidden}>
        <Pressable role="button" aria-label="Play" />
      </div>
      {isFilmOpen && <Pressable role="button" aria-label="Film" />}
    </>
  );
  const { rerender } = render(draw(true, true));
  await vi.waitFor(() => expect(document.activeElement?.getAttribute('aria-label')).toBe('Film'));
  rerender(draw(false, true));
  // The film has gone but the page is still hidden, so no stop is usable. The pause gives a wrong
  // move time to happen before the focus is found on the body.
  await new Promise((done) => setTimeout(done, 50));
  expect(document.activeElement).toBe(document.body);
  // Only aria-hidden changes here. No component mounts or unmounts, so the effect that asks for
  // the focus to settle on mounting doesn't help.
  rerender(draw(false, false));
  await vi.waitFor(() => expect(document.activeElement?.getAttribute('aria-label')).toBe('Play'));
});

/**
 * Ignores what it's given and returns a function that does nothing, so the pages never hear from
 * it.
 */
const never = () => () => {};

describe('on a television', () => {
  beforeEach(() => {
    history.replaceState(null, '', '/?device=tv&system=ios');
    vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 10, 10));
  });
  const focuses = (name: string) =>
    vi.waitFor(() => expect(document.activeElement?.getAttribute('aria-label')).toBe(name));

  it('comes back to its place on each page, however many stops lie between', async () => {
    // Each of the thirty rows takes the focus in turn, so a short common history of stops would
    // have lost the card by the end.
    const rows = Array.from({ length: 30 }, (_, index) => `Row ${index}`);
    const draw = (isListOpen: boolean) => (
      <>
        <div aria-hidden={isListOpen}>
          <FocusPage onAppear={never}>
            <Pressable role="button" aria-label="First card" />
            <Pressable role="button" aria-label="Card" />
          </FocusPage>
          <Pressable role="button" aria-label="Menu" />
        </div>
        {isListOpen && (
          <FocusPage onAppear={never}>
            {rows.map((row) => (
              <Pressable key={row} role="button" aria-label={row} />
            ))}
          </FocusPage>
        )}
      </>
    );
    const { rerender } = render(draw(false));
    // Card isn't the first stop of its page, and Menu, outside the FocusPage, has the focus after
    // it. Coming back to Card therefore proves that the page's own memory counts, not its start or
    // the latest stop overall.
    screen.getByLabelText('Card').focus();
    screen.getByLabelText('Menu').focus();
    rerender(draw(true));
    for (const row of rows) screen.getByLabelText(row).focus();
    rerender(draw(false));
    await focuses('Card');
  });

  it('leaves it to the browser to scroll a text, but no rail whose next card isn’t there yet', async () => {
    render(<Pressable role="button" aria-label="Last card" />);
    await focuses('Last card');
    const scrolls = (key: string) => fireEvent.keyDown(screen.getByRole('button'), { key });
    // fireEvent returns false when a handler has prevented the default. Left and right are held
    // back though no other card exists, while down stays with the browser.
    expect(['ArrowLeft', 'ArrowRight', 'ArrowDown'].map(scrolls)).toEqual([false, false, true]);
  });

  it('hears a key that is pressed while the page opens, before anything has a size', async () => {
    // An empty DOMRect is 0 by 0, so no stop is usable yet and the key finds no target at the time
    // it's pressed.
    const box = vi.mocked(Element.prototype.getBoundingClientRect).mockReturnValue(new DOMRect());
    render(
      <>
        <Pressable role="button" aria-label="Play" hasTVPreferredFocus />
        <Pressable role="button" aria-label="Episodes" />
      </>,
    );
    await focuses('Play');
    fireEvent.keyDown(screen.getByLabelText('Play'), { key: 'ArrowDown' });
    // Now Play spans 0 to 10 and Episodes 20 to 30 from the top, so Episodes lies below. The
    // earlier key must take effect without a second press. A plain function is needed because the
    // box depends on the element in "this".
    box.mockImplementation(function (this: Element) {
      return new DOMRect(0, this.getAttribute('aria-label') === 'Episodes' ? 20 : 0, 10, 10);
    });
    await focuses('Episodes');
  });

  it('stays on a control that waits, which takes no further press', async () => {
    const save = vi.fn();
    const draw = (isSaving: boolean) => (
      <>
        <Pressable role="button" aria-label="Save" disabled={isSaving} onPress={save} />
        <Pressable role="button" aria-label="Cancel" />
      </>
    );
    const { rerender } = render(draw(false));
    const button = screen.getByLabelText('Save');
    button.focus();
    rerender(draw(true));
    // The element itself isn't disabled in the browser, which would take its focus away, so the
    // click does arrive and the press handler has to drop it.
    fireEvent.click(button);
    // Without this pause the next check would pass at once, before a wrong move to Cancel could
    // happen.
    await new Promise((done) => setTimeout(done, 50));
    await focuses('Save');
    expect(save).not.toHaveBeenCalled();
  });
});

it('can be reached again once the dialog that it opened has closed', async () => {
  const draw = (isOpen: boolean) => (
    <>
      <TouchableOpacity role="button" aria-label="Gender" />
      <Modal visible={isOpen}>
        <Pressable role="button" aria-label="Female" />
      </Modal>
    </>
  );
  const { rerender } = render(draw(false));
  const field = screen.getByRole('button');
  field.focus();
  rerender(draw(true));
  await vi.waitFor(() => expect(document.activeElement).not.toBe(field));
  rerender(draw(false));
  await vi.waitFor(() => expect(document.activeElement).toBe(field));
  // With any other tabindex the selector for focusable elements might pass the field by.
  expect(field.tabIndex).toBe(0);
});

it.each(['checkbox', 'radio', 'switch', 'tab'] as const)('presses a %s by Space and by Enter', (role) => {
  const onPress = vi.fn();
  render(<Pressable role={role} onPress={onPress} />);
  const choice = screen.getByRole(role);
  // Space comes from the key handlers added for these roles and Enter from the runtime. Two calls
  // in all mean that neither key is handled twice.
  for (const key of [' ', 'Enter']) {
    fireEvent.keyDown(choice, { key });
    fireEvent.keyUp(choice, { key });
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('leaves a link alone on which Enter only comes up, because it has just got the focus back', () => {
  const onPress = vi.fn();
  render(<Pressable role="link" onPress={onPress} />);
  const link = screen.getByRole('link');
  // The first down and up press once and clear the recorded element. The second up finds nothing
  // recorded, as when Enter went down elsewhere, and presses nothing.
  for (const key of ['keyDown', 'keyUp', 'keyUp'] as const) fireEvent[key](link, { key: 'Enter' });
  expect(onPress).toHaveBeenCalledOnce();
});
