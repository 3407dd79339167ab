import { act, render, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';

beforeEach(() => history.replaceState(null, '', '/?device=tv&system=ios'));

it('tells a button that is switched off that it has lost the focus', () => {
  const onBlur = vi.fn();
  const button = (disabled: boolean) => <Pressable role="button" disabled={disabled} onBlur={onBlur} />;
  const { rerender } = render(button(false));
  act(() => screen.getByRole('button').focus());
  expect(onBlur).not.toHaveBeenCalled();
  rerender(button(true));
  expect(onBlur).toHaveBeenCalledOnce();
});
