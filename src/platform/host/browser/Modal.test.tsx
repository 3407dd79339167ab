import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { BackHandler } from './BackHandler';
import { Modal } from './Modal';
import { pageHistory } from './page-history';

const goBack = () =>
  act(
    () =>
      new Promise<void>((done) => {
        window.addEventListener('popstate', () => setTimeout(done), { once: true });
        history.back();
      }),
  );

it("closes with the browser's Back, which the page below hears only afterwards", async () => {
  pageHistory.follow({ getTrail: () => ['/Home', '/Player'], travel: () => undefined });
  pageHistory.settle();
  const heard: string[] = [];
  const hear = (name: string) => () => heard.push(name) > 0;
  BackHandler.addEventListener('hardwareBackPress', hear('page'));
  const draw = (isOpen: boolean) => <Modal visible={isOpen} onRequestClose={hear('dialog')} />;
  const { rerender } = render(draw(true));
  await goBack();
  expect(heard).toEqual(['dialog']);
  rerender(draw(false));
  await goBack();
  expect(heard).toEqual(['dialog', 'page']);
});

it('leaves presses to the page below while it goes', () => {
  const { rerender } = render(<Modal animationType="fade" />);
  const takesPresses = () => !document.querySelector('[aria-modal]')?.closest('[inert]');
  expect(takesPresses()).toBe(true);
  rerender(<Modal animationType="fade" visible={false} />);
  expect(takesPresses()).toBe(false);
  rerender(<Modal animationType="fade" />);
  expect(takesPresses()).toBe(true);
  rerender(<Modal animationType="fade" aria-hidden />);
  expect(takesPresses()).toBe(false);
});
