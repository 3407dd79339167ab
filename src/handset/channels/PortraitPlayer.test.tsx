import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it, vi } from 'vitest';
import type { HandsetPlayerHandle } from '../../player';
import { StoreInitializer, store } from '../../store';
import type { ResourceRecord } from '../../types';
import { PortraitPlayer } from './PortraitPlayer';

vi.mock('../player/PlayerTemplate', () => ({
  PlayerTemplate: ({ resource }: { resource: ResourceRecord }) => resource.id,
}));
StoreInitializer({}).init();

it('begins with the channel that was chosen last, and follows the player package once it plays', () => {
  const playerRef = { current: null as HandsetPlayerHandle | null };
  const draw = (id: string) => (
    <Provider store={store}>
      <PortraitPlayer resource={{ id } as ResourceRecord} playerRef={playerRef} />
    </Provider>
  );
  const { container, rerender } = render(draw('one'));
  rerender(draw('two'));
  expect(container.textContent).toBe('two');
  playerRef.current = { disposePlayerAndState: () => undefined };
  rerender(draw('three'));
  expect(container.textContent).toBe('two');
});
