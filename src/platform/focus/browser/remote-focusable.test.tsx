import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => history.replaceState(null, '', '/'));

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
