/** Opens the protected clip. Whoever plays it may have the key, so it guards nothing. */
export const CLEAR_KEY = { id: 'b3c1f0a24d5e4f7a9c8b7a6d5e4f3c2b', value: '4f1d8c7be2a95603d7c4b1a08f6e5d3c' };
