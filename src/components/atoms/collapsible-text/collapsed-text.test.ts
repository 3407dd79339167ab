/*
 * Checks how lines are cut to make room for a label.
 */
import { expect, it } from 'vitest';
import { collapsedText } from './collapsed-text';

// In the first case 19 characters lose 5, and the space then left at the end goes too.
it.each([
  ['gives up room for the label', ['one two ', 'three four ', 'five'], 2, 5, 'one two three'],
  ['ends in a letter or digit', ['Born in 1984, (or so) ', 'they say'], 1, 1, 'Born in 1984, (or so'],
  ['keeps other scripts', ['காலை வணக்கம், ', 'மாலை'], 1, 2, 'காலை வணக்கம்'],
  ['may leave nothing', ['... ', 'more'], 1, 2, ''],
])('%s', (_, lines, numberOfLines, labelLength, shown) => {
  expect(collapsedText(lines, numberOfLines, labelLength)).toBe(shown);
});
