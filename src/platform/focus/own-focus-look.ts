/** For pressables that show the focus themselves: all others get a line along their edge. */
export const ownFocusLook = { dataSet: { focusLook: 'own' } } as object;

/** For rows that bring whatever gets the focus to its place. They would run away from a mouse that gives it to them. */
export const turnsToFocus = { dataSet: { turnsToFocus: '' } } as object;

const DEFAULT_COLOR = '#fff';
let focusColor = DEFAULT_COLOR;
/** Gives the focus the edition's colour, from the next move on. */
export const setFocusColor = (color = DEFAULT_COLOR) => {
  focusColor = color;
};

/** It stands inside, where no list cuts it off. The dark line keeps the light one apart from a light page. */
export const focusLine = {
  outlineWidth: 4,
  outlineStyle: 'solid',
  get outlineColor() {
    return focusColor;
  },
  outlineOffset: -4,
  boxShadow: '0 0 0 3px #000',
} as const;

/**
 * The frame around whatever has a television's focus. It stands outside, and a dark line keeps it apart from light
 * pictures and fields.
 */
export const focusFrame = {
  get boxShadow() {
    return `0 0 0 3px #000, 0 0 0 8px ${focusColor}`;
  },
} as const;
/** The same inside, for a box whose parent cuts off what lies outside. Android 9 draws no shadow there, only the line. */
export const innerFocusFrame = {
  outlineWidth: 5,
  outlineStyle: 'solid',
  get outlineColor() {
    return focusColor;
  },
  outlineOffset: -5,
  boxShadow: 'inset 0 0 0 8px #000',
} as const;
/** A list cuts off what reaches beyond it: so much room the frame needs in it. */
export const FOCUS_FRAME_WIDTH = 8;
