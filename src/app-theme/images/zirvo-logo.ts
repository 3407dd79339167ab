import { wordmark } from './wordmark';

export const ZirvoLogo = wordmark(
  [
    { d: 'M7 25H41L7 65H41', color: '#FF6D2E' },
    { d: 'M57 25V65M57 11V11.1', color: '#FFFFFF' },
    { d: 'M73 25V65M73 43C73 31 81 25 93 25', color: '#FFFFFF' },
    { d: 'M109 25L128 65L147 25', color: '#FFFFFF' },
    { d: 'M203 45A20 20 0 1 0 163 45A20 20 0 1 0 203 45', color: '#FFFFFF' },
  ],
  210,
  48,
);
