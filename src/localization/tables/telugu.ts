export const telugu = {};
