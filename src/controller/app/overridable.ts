/** The controllers that an edition may put its own in place of. */
export const AppOverrideEligibleControllers = Object.freeze({ BROWSE: 'browse', PLAYER: 'player' } as const);

export const NAVIGATE_TO_TAB_EVENT = 'navigateToTab';
