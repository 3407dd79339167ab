/** For pressables that show the focus themselves: all others get a line along their edge. */
export const ownFocusLook = { dataSet: { focusLook: 'own' } } as object;

/** It stands inside, where no list cuts it off. The dark line keeps the light one apart from a light page. */
export const focusLine = {
  outlineWidth: 4,
  outlineStyle: 'solid',
  outlineColor: '#fff',
  outlineOffset: -4,
  boxShadow: '0 0 0 3px #000',
} as const;

/**
 * The frame around whatever has a television's focus. It stands outside, and a dark line keeps it apart from light
 * pictures and fields.
 */
export const focusFrame = { boxShadow: '0 0 0 3px #000, 0 0 0 8px #fff' } as const;
/** A list cuts off what reaches beyond it: so much room the frame needs in it. */
export const FOCUS_FRAME_WIDTH = 8;
