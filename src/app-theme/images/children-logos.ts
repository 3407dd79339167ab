import { wordmark } from './wordmark';

const COLORS = ['#FFC83D', '#FF7A9A', '#4CD7A5', '#7FB2FF'];
const coloured = (letters: readonly string[]) =>
  letters.map((d, index) => ({ d, color: COLORS[index % COLORS.length] }));

const ring = (x: number) => `M${x + 30} 47A15 17 0 1 0 ${x} 47A15 17 0 1 0 ${x + 30} 47`;

/** "kids" */
export const KidsLogo = wordmark(
  coloured([
    'M8 12V65M8 50L30 31M18 42L32 65',
    'M50 32V65M50 13V14',
    `${ring(68)}M98 12V65`,
    'M143 37C138 29 120 29 119 38C118 48 144 46 143 56C142 66 123 67 116 59',
  ]),
  152,
  20,
);

/** "preschool" */
export const PreschoolLogo = wordmark(
  coloured([
    `M8 31V66${ring(8)}`,
    'M55 31V65M55 43C57 34 64 31 71 32',
    'M82 47H112A15 17 0 1 0 107 59',
    'M151 37C146 29 128 29 127 38C126 48 152 46 151 56C150 66 131 67 124 59',
    'M191 37A15 17 0 1 0 191 57',
    'M207 12V65M207 45A13 14 0 0 1 233 45V65',
    ring(248),
    ring(292),
    'M340 12V65',
  ]),
  348,
  20,
);
