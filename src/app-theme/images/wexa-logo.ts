import { wordmark } from './wordmark';

const LETTERS = [
  { d: 'M7 25L19 65L31 35L43 65L55 25', color: '#FFFFFF' },
  { d: 'M72 45H110A19.5 19.5 0 1 0 104 59.5', color: '#FFFFFF' },
  { d: 'M219 45A20 20 0 1 0 179 45A20 20 0 1 0 219 45M219 25V65', color: '#FFFFFF' },
  { d: 'M127 25L163 65M163 25L127 65', color: '#01E2FF' },
];

export const WexaLogo = wordmark(LETTERS, 226, 48);
export const WexaSmallLogo = wordmark(LETTERS, 226, 32);
