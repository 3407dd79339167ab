import { wordmark } from './wordmark';

export const VyLogo = wordmark(
  [
    { d: 'M7 11L30 65L53 11', color: '#FF5E00' },
    { d: 'M69 11L91 39L113 11M91 39V65', color: '#FFFFFF' },
  ],
  120,
  48,
);
