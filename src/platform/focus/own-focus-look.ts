/** For pressables that show the focus themselves: televisions draw a line around all others. */
export const ownFocusLook = { dataSet: { focusLook: 'own' } } as object;
