import { fireEvent } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { BackHandler } from './BackHandler';

it('asks the latest listener first, and stops at the one who has dealt with it', () => {
  const asked: string[] = [];
  const listen = (name: string, answer: boolean) =>
    BackHandler.addEventListener('hardwareBackPress', () => {
      asked.push(name);
      return answer;
    });
  const back = () => {
    asked.length = 0;
    fireEvent.keyUp(document.body, { key: 'Escape' });
    return asked.join(' ');
  };
  const subscriptions = [listen('root', true), listen('page', true), listen('passes', false)];
  expect(back()).toBe('passes page');
  subscriptions[1].remove();
  expect(back()).toBe('passes root');
  document.addEventListener('keyup', (event) => event.stopPropagation(), { once: true }); // an open dialog
  expect(back()).toBe('');
});

it('leaves the page alone when Escape has ended full screen', () => {
  const onBack = vi.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', onBack);
  const exitFullscreen = vi.fn(async () => {});
  const setFullScreen = (fullscreenElement: Element | null) => {
    Object.assign(document, { fullscreenElement, exitFullscreen });
    fireEvent(document, new Event('fullscreenchange'));
  };
  const release = () => fireEvent.keyUp(document.body, { key: 'Escape' });
  setFullScreen(document.body);
  release();
  expect(exitFullscreen).toHaveBeenCalledOnce();
  setFullScreen(null);
  release();
  expect(onBack).not.toHaveBeenCalled();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  release();
  expect(onBack).toHaveBeenCalledOnce();
});
