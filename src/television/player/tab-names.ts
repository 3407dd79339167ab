// What the player's panel draws by name.
export const EPISODES_TAB = 'EpisodeList';
export const CHANNEL_TAB = 'KsTabbedProgramGuide';
