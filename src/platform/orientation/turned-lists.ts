import { StyleSheet } from 'react-native-web';

/** The runtime gives everything that has the same style the same class. */
const classOf = (style: object) => {
  const [names] = (StyleSheet as unknown as (style: object) => [string])(StyleSheet.create({ style }).style);
  return `.${names}`;
};

/**
 * On a turned page Chrome lets a finger scroll only what could be scrolled in that direction if the page were upright.
 * So every list there may be scrolled in both.
 */
export const letTurnedListsScroll = () => {
  const style = document.createElement('style');
  const lists = [{ overflowX: 'auto' }, { overflowY: 'auto' }].map(classOf);
  style.textContent = `.is-turned :is(${lists}) { overflow: auto }`;
  document.head.append(style);
};
