import { fireEvent, render, screen } from '@testing-library/react';
import { Modal, Pressable, Text, TouchableOpacity } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';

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
  fireEvent.keyDown(button, { key: 'Enter' });
  fireEvent.keyUp(button, { key: 'Enter' });
  expect(play).toHaveBeenCalledOnce();
  expect(open).not.toHaveBeenCalled();
});

it('gives a television its focus back on a page that shows only after what covered it has gone', async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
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
  await new Promise((done) => setTimeout(done, 50));
  expect(document.activeElement).toBe(document.body);
  rerender(draw(false, false));
  await vi.waitFor(() => expect(document.activeElement?.getAttribute('aria-label')).toBe('Play'));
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
  expect(field.tabIndex).toBe(0);
});
