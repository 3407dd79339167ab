import { wordmark } from './wordmark';

export const BrelLogo = wordmark(
  [
    { d: 'M7 7V65M47 45A20 20 0 1 0 7 45A20 20 0 1 0 47 45', color: '#FFFFFF' },
    { d: 'M63 25V65M63 43C63 31 71 25 83 25', color: '#FFFFFF' },
    { d: 'M100 45H138A19.5 19.5 0 1 0 132 59.5', color: '#FFFFFF' },
    { d: 'M155 7V65', color: '#FF6D2E' },
  ],
  162,
  48,
);
