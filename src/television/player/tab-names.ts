// What the player's panel draws by name.
export const EPISODES_TAB = 'EpisodeList';
export const CLIPS_TAB = 'PlayList';
export const CHANNEL_TAB = 'KsTabbedProgramGuide';
