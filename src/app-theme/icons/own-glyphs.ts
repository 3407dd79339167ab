// Our own drawings, as path data like the other glyphs.

/** The premium mark. */
export const crown = 'M3 18L1.5 7L7.5 11.5L12 4L16.5 11.5L22.5 7L21 18ZM3.3 19.5H20.7V21.5H3.3Z';

/** "AD" and sound waves, in a box of 22 by 10. */
export const audioDescription =
  'M0 9L3.4 1H5L8.4 9H6.6L5.9 7.2H2.5L1.8 9ZM3.1 5.8H5.3L4.2 3ZM9.4 1H12.4A4 4 0 0 1 12.4 9H9.4ZM11.1 2.5V7.5H12.3A2.5 2.5 0 0 0 12.3 2.5ZM17.2 2A4.6 4.6 0 0 1 17.2 8L18.1 8.7A5.8 5.8 0 0 0 18.1 1.3ZM19.5 0.6A7 7 0 0 1 19.5 9.4L20.4 10A8.2 8.2 0 0 0 20.4 0Z';

/** Four empty boxes for a code to come. */
export const codeBoxes =
  'M1 8H5.5V16H1ZM2.2 9.2V14.8H4.3V9.2ZM6.8 8H11.3V16H6.8ZM8 9.2V14.8H10.1V9.2ZM12.7 8H17.2V16H12.7ZM13.9 9.2V14.8H16V9.2ZM18.5 8H23V16H18.5ZM19.7 9.2V14.8H21.8V9.2Z';

/** The edges of pictures that lie behind another one. */
export const stack = 'M5 0.4H19V1.4H5ZM2.5 2.2H21.5V3.2H2.5Z';

/** A thin plus for large places. */
export const thinPlus = 'M11.4 4H12.6V11.4H20V12.6H12.6V20H11.4V12.6H4V11.4H11.4Z';

/** Flat arrows for a line of text, in a box of 12 by 7. */
export const opens = 'M1.4 0L6 4.6L10.6 0L12 1.4L6 7L0 1.4Z';
export const closes = 'M1.4 7L6 2.4L10.6 7L12 5.6L6 0L0 5.6Z';
