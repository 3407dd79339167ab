import { StyleSheet } from 'react-native-web';

/** The runtime gives everything that has the same style the same class. */
const classOf = (style: object) => {
  const [names] = (StyleSheet as unknown as (style: object) => [string])(StyleSheet.create({ style }).style);
  return `.${names}`;
};
const LIST = classOf({ WebkitOverflowScrolling: 'touch' });
const KEEPS_FINGERS = classOf({ touchAction: 'none' });
const SCROLLING = [{ overflowX: 'auto' }, { overflowY: 'auto' }].map(classOf);

const RULES = `
/* The runtime keeps fingers from a list that may not scroll, and so from the page in which it stands. */
${LIST} ${LIST}${KEEPS_FINGERS} { touch-action: auto }
/* On a turned page Chrome lets a finger scroll only what could be scrolled in that direction if the page were upright. */
.is-turned :is(${SCROLLING}) { overflow: auto }
`;

/** Lets fingers scroll what the runtime's own styles keep them from. */
export const freeFingers = () => {
  document.head.appendChild(document.createElement('style')).textContent = RULES;
};
