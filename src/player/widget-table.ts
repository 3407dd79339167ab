import type { ComponentType } from 'react';
import { later } from '../components';
import type { AirplayButtonProps, CastButtonProps } from './types';

/** The player's components, for screens that draw them themselves. */
export interface PlayerWidgets {
  PreviewPlayer?: ComponentType<Record<string, unknown>>;
  CastButton?: ComponentType<CastButtonProps>;
  AirplayButton?: ComponentType<AirplayButtonProps>;
}

/** Every start of the application needs this table, so that its components load when they're drawn. */
export const PlayerWidgets: PlayerWidgets = {
  AirplayButton: later(async () => (await import('./cast/AirplayControlButton')).AirplayControlButton),
  CastButton: later(async () => (await import('./cast/ChromeCastButton')).ChromeCastButton),
};
