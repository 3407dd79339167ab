/** For pressables that show the focus themselves: televisions draw a frame around all others. */
export const ownFocusLook = { dataSet: { focusLook: 'own' } } as object;

/**
 * The frame around whatever has a television's focus. It stands outside, and a dark line keeps it apart from light
 * pictures and fields.
 */
export const focusFrame = { boxShadow: '0 0 0 3px #000, 0 0 0 8px #fff' } as const;
/** A list cuts off what reaches beyond it: so much room the frame needs in it. */
export const FOCUS_FRAME_WIDTH = 8;
