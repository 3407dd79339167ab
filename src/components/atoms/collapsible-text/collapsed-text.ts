const ENDS_IN_WORD = /[\p{L}\p{M}\p{N}]$/u;

/** What is left of the first lines when a label of some characters follows them: it ends in a letter or a digit. */
export function collapsedText(lines: readonly string[], numberOfLines: number, labelLength: number): string {
  const shown = lines.slice(0, numberOfLines).join('');
  const characters = Array.from(shown);
  if (labelLength > 0) characters.splice(-labelLength);
  while (characters.length > 0 && !ENDS_IN_WORD.test(characters[characters.length - 1])) characters.pop();
  return characters.join('');
}
