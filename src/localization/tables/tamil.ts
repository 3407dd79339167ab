export const tamil = {};
