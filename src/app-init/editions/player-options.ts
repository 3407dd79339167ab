import type { AdPolicyConfig, PlayerAdditionalOptions } from '../../player';
import { ActiveScreen } from '../../types';

export const getPlayerAdditionalOptions = (): PlayerAdditionalOptions => ({
  enableHeroVideoPreview: [ActiveScreen.Home, ActiveScreen.Details],
  suggestedNextProps: { aspectRatio: '0-16x9' },
  episodesProps: { aspectRatio: '0-16x9' },
});

/** What the native player does with advertisements that the viewer jumps over or sees again. */
export const getAdPolicy = (): AdPolicyConfig => ({
  fastForwardRule: 'TRICK_FW_PLAY_LAST',
  rewindRule: 'TRICK_RW_SKIP_ALL',
  repeatRule: 'REPEAT_ONCE',
  interruptRule: 'INTERRUPT_RESUME',
  autoSeekRule: 'AUTO_SEEK_SKIP_ALL',
});
